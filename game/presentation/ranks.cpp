/*
 * Keeps the points that each rank takes in globals and turns a score into a rank with its progress
 * toward the next. One of the two setters has to run first, as rank_reached only reads what they
 * stored.
 */
#include "game/presentation/ranks.h"

#include <cmath>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/devtools/custom_level.h"
#include "game/progression/level_end.h"

void set_rank_thresholds() {
    // An S of 1000 gives 500, 250 and 125. Where a room's facts hold 0, the earlier S stays in
    // force.
    if (const double srank = facts_of(room::current()).srank; srank > 0) global.srank = srank;
    global.arank = std::floor(global.srank / 2);
    global.brank = std::floor(global.arank / 2);
    global.crank = std::floor(global.brank / 2);
}

void set_custom_rank_thresholds() {
    const obj_score_set* marker = first<obj_score_set>();
    if (!marker) return;
    // The marker's x in the room is itself the S score.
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
