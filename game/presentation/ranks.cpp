#include "game/presentation/ranks.h"

#include <cmath>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/devtools/editor.h"
#include "game/progression/level_end.h"

namespace {

struct LevelEntry {
    Room room;
    double srank;
};

constexpr LevelEntry entries[] = {
    {Room("entrance_1"), 19800},     {Room("medieval_1"), 25100},
    {Room("ruin_1"), 23800},         {Room("dungeon_1"), 12200},
    {Room("badland_1"), 29300},      {Room("graveyard_1"), 16000},
    {Room("farm_2"), 23200},         {Room("saloon_1"), 26200},
    {Room("plage_entrance"), 29300}, {Room("forest_1"), 27450},
    {Room("space_1"), 25300},        {Room("minigolf_1"), 20100},
    {Room("street_intro"), 24000},   {Room("sewer_1"), 22900},
    {Room("industrial_1"), 20500},   {Room("freezer_1"), 19700},
    {Room("chateau_1"), 14200},      {Room("kidsparty_1"), 27300},
    {Room("war_1"), 15500},          {Room("grassymountains_1"), 30000},
    {Room("temple1"), 42000},        {Room("autumn1"), 38500},
    {Room("plaza1"), 44300},         {Room("train_1"), 29000},
    {Room("snowland1"), 50000},      {Room("crossover1"), 47300},
    {Room("palace_1"), 44300},       {Room("rupturefarms_1"), 25000},
    {Room("terraria_1"), 46000},     {Room("strongcold_10"), 9000},
    {Room("dragonlair_1"), 4500},    {playground, 10000},
};

}  // namespace

void set_rank_thresholds() {
    for (const LevelEntry& entry : entries)
        if (entry.room == room::current()) global.srank = entry.srank;
    global.arank = std::floor(global.srank / 2);
    global.brank = std::floor(global.arank / 2);
    global.crank = std::floor(global.brank / 2);
}

void set_custom_rank_thresholds() {
    const obj_score_set* marker = first<obj_score_set>();
    if (!marker) return;
    global.srank = marker->x;
    global.arank = global.srank * 0.75;
    global.brank = global.srank * 0.5;
    global.crank = global.srank * 0.25;
}

RankReached rank_reached(double points) {
    const auto between = [&](double from, double to) { return (points - from) / (to - from); };
    if (points >= global.srank) return {scr_is_p_rank() ? Rank::P : Rank::S, 1};
    if (points >= global.arank) return {Rank::A, between(global.arank, global.srank)};
    if (points >= global.brank) return {Rank::B, between(global.brank, global.arank)};
    if (points >= global.crank) return {Rank::C, between(global.crank, global.brank)};
    return {Rank::D, between(0, global.crank)};
}
