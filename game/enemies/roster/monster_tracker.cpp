// Where the monsters of the haunted level are while nobody sees them: a grid of rooms, four on each of four
// floors

#include <algorithm>
#include <cmath>
#include <utility>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/roster/hunters.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/progression/doors.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/log.h"
#include "runtime/random.h"

namespace {

// Moves monsters over a grid of rooms by timers and creates the real ones only where the players
// are. step restarts the timers and has listen note noises; a timer that runs out moves one
// monster, or wakes one in the escape. let_in then puts it at a doorway, as it also does from
// room_start for those already there. All of this turns on three things: monster_pos, player_pos
// and sound_pos, the last two being nowhere when there is nothing to compare.
ROOM(kidsparty_entrance1);
ROOM(kidsparty_entrance2);

SPRITE(spr_monsterdoorway);

using Cell = obj_monstertrackingrooms::Cell;

// Both coordinates are -1, which no cell of the grid has, so comparing with it is the test for no
// room and no noise.
constexpr Cell nowhere;
constexpr int rooms_a_floor = 4, floors = 4;

// In the order of monster_kind, because the same index is used for monster_pos and monster_dir.
// The pineapple, index 4, has no entry in any of the three.
const Kind kinds[] = {kind_of<obj_robotmonster>, kind_of<obj_blobmonster>, kind_of<obj_puppetmonster>,
                      kind_of<obj_hillbillymonster>};
constexpr int robot = int(monster_kind::robot), blob = int(monster_kind::blob),
              puppet = int(monster_kind::puppet), hillbilly = int(monster_kind::hillbilly),
              pineapple = int(monster_kind::pineapple);

constexpr int walks_every[] = {300, 300, 10, 300, 360};   // frames; the puppet only listens
constexpr int hurries_every[] = {100, 100, 1, 100, 120};  // after a noise

// From a marker to where they stand
constexpr double across = 32, head_room = 32, above_door = 14, above_floor = 51;

constexpr double behind_all = 105;  // a depth

constexpr double grid_x = 300, grid_y = 104, grid_step = 16;  // below the banner and what the TV says
constexpr double text_x = grid_x + (rooms_a_floor + 1) * grid_step;
constexpr double panel_alpha = 0.6, panel_margin = 6, empty_alpha = 0.3;
constexpr Color here_green = rgb(96, 255, 96);

std::string room_at(const Cell& cell) {
    // Cells count from 0 and rooms from 1, floor first: Cell{3, 0} is kidsparty_floor1_4.
    return concat("kidsparty_floor", std::to_string(cell.y + 1), "_", std::to_string(cell.x + 1));
}

template <class Do>
void with_cells(Do act) {
    for (int y = 0; y < floors; ++y)
        for (int x = 0; x < rooms_a_floor; ++x) act(Cell{x, y});
}

Cell cell_of(Room room) {
    Cell found;
    with_cells([&](const Cell& cell) {
        if (room_at(cell) == room.name()) found = cell;
    });
    return found;
}

// Not counting who is about to fall asleep until the escape
bool is_met(Kind kind) {
    bool met = false;
    with(kind, [&](const Instance& monster) {
        // Outside the escape a monster whose escape flag is set doesn't count; during it any
        // instance of the kind does.
        met = met || global.panic || !static_cast<const obj_monster&>(monster).escape;
    });
    return met;
}

// The last of those that count

const Instance* way_in_from_hallway(int direction) {  // from the side that it comes from
    const Instance* found = nullptr;
    with<obj_hallwaymonster>([&](const obj_hallwaymonster& marker) {
        // Whoever moves right (1) comes in on the left: in a room 960 wide a marker at x 100 gives
        // 380 * 1, which counts, and one at 800 gives -320, which doesn't. A direction of 0 finds
        // none.
        if ((room::width() / 2.0 - marker.x) * direction > 0) found = &marker;
    });
    return found;
}

const Instance* way_in_by_door(bool stands_up) {
    // The door player 1 comes through is the fallback, for when no marker has enough head room
    // above it.
    const Instance* found = marker_of(player1().journey.targetDoor);
    with<obj_doorMonster>([&](const obj_doorMonster& marker) {
        if (!stands_up || !place_meeting<obj_solid>(marker, marker.x, marker.y - head_room)) found = &marker;
    });
    return found;
}

}  // namespace

obj_monstertrackingrooms::obj_monstertrackingrooms() { persistent = true; }

void obj_monstertrackingrooms::create() {
    // It persists from room to room, so a newcomer gives way before it can reset the lives and the
    // speed.
    if (instance_number<obj_monstertrackingrooms>() > 1) return instance_destroy(*this);
    global.monsterlives = 3;
    global.monsterspeed = 0;
}

void obj_monstertrackingrooms::room_start() {
    visible = !is_between_levels();
    // Must come before is_here, which compares with it.
    player_pos = cell_of(room::current());
    if (player_pos == nowhere) return;
    // The puppet is left out: it comes in after a noise, through jump_to_noise, or when the escape
    // picks it.
    for (const int which : {robot, blob, hillbilly})
        if (is_here(which)) let_in(which, false);
    if (global.panic) show_pineapple();
}

// Who is with the players stays there.
void obj_monstertrackingrooms::step() {
    for (int which = robot; which <= pineapple; ++which) {
        if (which == pineapple && (!global.panic || effect_buffer > 0)) continue;
        const bool stays = which == pineapple ? instance_exists<obj_jumpscare>() : is_here(which);
        // Whoever is with the players gets a full timer every step, so it starts counting only
        // once they have parted.
        if (stays || std::as_const(alarm)[which] < 0) alarm[which] = walks_every[which];
    }
    if (player_pos == nowhere) effect_buffer = 0;
    if (effect_buffer > 0)
        --effect_buffer;
    else if (pineapple_effect != 0)
        end_spell();
    listen();
}

void obj_monstertrackingrooms::end_spell() {
    pineapple_effect = 0;
    with<obj_monster>([](obj_monster& monster) {
        if (monster.fake) instance_destroy_quietly(monster);
    });
}

void obj_monstertrackingrooms::listen() {
    if (player_pos != nowhere && scr_monster_audio_check()) sound_pos = player_pos;
    if (sound_pos == nowhere) return;
    // Timers are cut before the noise may be forgotten below. So a puppet that is already in the
    // players' room, whose noise is dropped at once, still has its timer cut from 10 to 1 and can
    // come in when it rings.
    for (int which = robot; which <= pineapple; ++which)
        if (std::as_const(alarm)[which] > hurries_every[which]) alarm[which] = hurries_every[which];
    if (std::ranges::find(monster_pos, sound_pos) != monster_pos.end()) sound_pos = nowhere;
}

void obj_monstertrackingrooms::alarm_rings(int which) {
    // Sorted out first, as it has no cell or direction that the other branches could use.
    if (which == pineapple)
        wake_somebody();
    else if (which == puppet)
        jump_to_noise();
    else
        walk(which);
}

void obj_monstertrackingrooms::walk(int which) {
    if (is_here(which)) return;
    Cell& cell = monster_pos[std::size_t(which)];
    int& direction = monster_dir[std::size_t(which)];
    if (direction == 0) direction = choose(-1, 1);
    if (sound_pos.y == cell.y) direction = sound_pos.x > cell.x ? 1 : -1;
    // Turning at the end of a floor uses up the whole turn: from x 3 with direction 1 it stays at
    // 3 and faces -1, and goes to 2 the next time.
    if (cell.x + direction < 0 || cell.x + direction >= rooms_a_floor) {
        direction = -direction;
        return;
    }
    cell.x += direction;
    // direction is a reference into monster_dir, so let_in already sees the way it has just gone.
    if (is_here(which)) let_in(which, true);
    if (cell != sound_pos) return;
    sound_pos = nowhere;
    with(kinds[which], [](Instance& monster) { static_cast<obj_robotmonster&>(monster).come_to_noise(); });
}

void obj_monstertrackingrooms::jump_to_noise() {
    Cell& cell = monster_pos[puppet];
    // It needs the players on its own floor, and jumps to where they are now, which may no longer
    // be where the noise was. The cell it leaves is kept for send_puppet_back.
    if (sound_pos != nowhere && player_pos.y == cell.y) {
        last_puppet_pos = cell;
        cell = player_pos;
        sound_pos = nowhere;
    }
    if (is_here(puppet)) let_in(puppet, true);
}

void obj_monstertrackingrooms::send_puppet_back() {
    monster_pos[puppet] = last_puppet_pos;
    // Otherwise the next ring could bring it straight back.
    sound_pos = nowhere;
}

void obj_monstertrackingrooms::show_pineapple() {
    const auto& player = player1();
    instance_create_unique<obj_pineapplemonster>(player.x, player.y);
}

// In the escape any of them may turn up anywhere.
void obj_monstertrackingrooms::wake_somebody() {
    if (!global.panic || is_any(room::current(), kidsparty_entrance1, kidsparty_entrance2)) return;
    show_pineapple();
    with<obj_pineapplemonster>([](obj_pineapplemonster& passer_by) { passer_by.show_another(); });
    const int which = irandom_range(robot, hillbilly);
    // Picks the side it comes in from; monster_pos stays as it was. Nobody comes if one of that
    // kind is already in the room.
    if (which != puppet) monster_dir[std::size_t(which)] = choose(-1, 1);
    let_in(which, true);
}

void obj_monstertrackingrooms::let_in(int which, bool from_hallway) {
    if (is_met(kinds[which])) return;
    if (which == puppet) {
        instance_create(0, 0, kinds[puppet]);
        return;
    }
    const int direction = monster_dir[std::size_t(which)];
    const Instance* way_in = from_hallway ? way_in_from_hallway(direction) : way_in_by_door(which != blob);
    // Without a doorway nobody appears, though the grid may still count it as here.
    if (!way_in) return;
    const double y = from_hallway ? way_in->bbox().bottom - above_floor : way_in->y - above_door;
    Instance& monster = instance_create(way_in->x + across, y, kinds[which]);
    // 0 means it has not moved yet, and it keeps the facing it was created with.
    if (direction != 0) monster.image_xscale = direction;
}

MonsterDoorway::MonsterDoorway() {
    visible = true;
    depth = behind_all;
}

void MonsterDoorway::draw() { draw::sprite(spr_monsterdoorway, 0, x + across, bbox().bottom); }

// A map of the floors: how many are in each room

void obj_monstertrackingrooms::draw_gui() {
    const std::string text = concat("LIVES ", std::to_string(int(global.monsterlives)), "\nMONSTER SPEED ",
                                    std::to_string(std::lround(global.monsterspeed)));  // it hovers below 2
    const auto darken = [](double left, double right, double height) {
        draw::rectangle(left, grid_y - panel_margin, right, grid_y + height + panel_margin, c_black,
                        panel_alpha);
    };
    // The two panels meet at x 364 without overlapping, as an overlap would come out darker.
    constexpr double grid_right = grid_x + rooms_a_floor * grid_step;
    darken(grid_x - panel_margin, grid_right, floors * grid_step);
    darken(grid_right, text_x + global.smallfont.width(text) + panel_margin, global.smallfont.height(text));

    with_cells([&](const Cell& cell) {
        const auto monsters = std::ranges::count(monster_pos, cell);
        // A noise outranks the players' own room. Coloured cells are drawn in full even with a
        // count of 0; other empty ones are faint.
        const Color color = cell == sound_pos ? c_red : cell == player_pos ? here_green : c_white;
        draw::text(global.smallfont, grid_x + cell.x * grid_step, grid_y + cell.y * grid_step,
                   std::to_string(monsters),
                   {.color = color, .alpha = monsters > 0 || color != c_white ? 1 : empty_alpha});
    });
    draw::text(global.smallfont, text_x, grid_y, text);
}
