/*
 * Runs the hub's level gates and what stands around them. When the room starts, a gate reads its
 * level's record from the save slot and creates the freed toppings and the eyes; each frame it
 * then scrolls its window and works out how far that is covered. Touching it leads to meet, which
 * acts in two stages: enter strikes the pose and starts the run, and a later touch, once the pose
 * has played out, sends the players off through a fade. The dresser, the walking toppings and the
 * rank signs work independently of the gates.
 */
#include "game/hub/gates.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <string_view>

#include "game/bosses/minibosses/satellite.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/attack.h"
#include "game/front_end/menus.h"
#include "game/hub/elevator.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/reset.h"
#include "game/player/used_with_up.h"
#include "game/presentation/backgrounds.h"
#include "game/presentation/camera.h"
#include "game/presentation/sprites.h"
#include "game/progression/fade.h"
#include "game/progression/level_clock.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

const UsedWithUp dresser(kind_of<obj_dresser>,
                         [](const obj_player& player) { return is_a<obj_player1>(player); });

constexpr std::string_view no_title = "FUCK OFF";

// Falls back to no_title both for a key without facts and for a level whose title is empty.
std::string title_of(std::string_view key) {
    const LevelFacts* level = level_named(key);
    return std::string(level && !level->title.empty() ? level->title : no_title);
}

// What the window shows: three layers, the farther the slower, in pixels a frame
constexpr double scroll_speeds[] = {0.6, 0.4, 0.2}, wrap = 192;
constexpr double covered_beyond = 200;  // pixels from the gate's width

constexpr double eye_periods[] = {2.5, 3, 4.5}, eye_period_down = 7, eye_reach = 100, eye_behind = 90;

struct ToppinLooks {
    Sprite idle, walk;
};
constexpr ToppinLooks toppins[] = {
    {spr_toppinshroom, spr_toppinshroom_run},       {spr_toppincheese, spr_toppincheese_run},
    {spr_toppintomato, spr_toppintomato_run},       {spr_toppinsausage, spr_toppinsausage_run},
    {spr_toppinpineapple, spr_toppinpineapple_run},
};
constexpr int toppin_spread = 112;

// How the score moves with the pizza that turns below it, by the pizza's frame
double wobble(double frame) {
    constexpr double heights[] = {0, 1, 1, 1, 0, -1, -2, -3, -5, -2, -1};
    // The fraction is cut off: frame 8.4 reads entry 8, which is -5. Frames past the end of the
    // table don't move the score.
    const auto index = std::size_t(frame);
    return index < std::size(heights) ? heights[index] : 0;
}

// Doubling at random widens the spread: 100 to 250 becomes anything from 100 to 250, or an even
// number from 200 to 500.
int some_time(int least, int most) { return irandom_range(least, most) * choose(1, 2); }

void start_challenge() {
    global.wave = 0;
    global.maxwave = (global.minutes * 60 + global.seconds) * 60;
    if (global.panicbg) scr_panicbg_init();
    global.varnchallenge = true;
    global.collect = 10000;
    start_clock(9, 59);
}

}  // namespace

Sprite gate_of(std::string_view level) {
    // The sprite is looked up by name, so a level gets its own gate as soon as a sprite called
    // spr_gate_ plus its key exists.
    const Sprite own = find_sprite(concat("spr_gate_", level));
    return own == Sprite{} ? spr_gate : own;
}

void obj_startgate::settings(Settings& with) {
    parent::settings(with);
    with.field("level", level);
    // The room's "spr_gate" setting goes straight into sprite_index. room_start replaces the
    // picture only while it is still the plain gate, so a picture set here wins.
    with.field("spr_gate", sprite_index);
    with.field("spr_gateBG", spr_gateBG);
}

bool obj_startgate::counts_secrets() const {
    // A level without facts counts as having secrets; only one known to have none goes without
    // eyes and without the lines about them.
    const LevelFacts* facts = level_named(level);
    return !facts || facts->secrets > 0;
}

void obj_startgate::room_start() {
    if (sprite_index == spr_gate) sprite_index = gate_of(level);
    const Ini record = slot_ini();
    highscore = record.real("Highscore", level, 0);
    // Added, not assigned, so that the total covers all the gates in the room.
    global.snorvtotal += highscore;
    secret_count = record.text("Secret", level, "0");
    laps = record.text("Laps", level, "0");

    for (std::size_t i = 0; i < std::size(toppins); ++i) {
        // Toppings are saved under the level's key with a number from 1 to 5 behind it, in the
        // order of the toppins table.
        if (record.real("Toppin", concat(level, i + 1), 0) == 0) continue;
        auto& toppin = instance_create<obj_hubtoppin>(x + irandom_range(-toppin_spread, toppin_spread), y);
        toppin.idlespr = toppin.sprite_index = toppins[i].idle;
        toppin.walkspr = toppins[i].walk;
        // Moves it by the difference between the two lower edges, so its feet are level with the
        // gate's whatever the heights and origins of the sprites.
        toppin.y += bbox_bottom() - toppin.bbox_bottom();                 // onto the gate's floor
        if (scr_solid(toppin, toppin.x, toppin.y)) toppin.x = double(x);  // not into a hill beside it
    }
    step();  // or whoever comes back would see it shut for a moment
    if (!counts_secrets()) return;
    // The first eyes are the open ones, whichever secrets were found: with 2 found, eyes 0 and 1
    // are open and eye 2 is closed.
    const double found = record.real("Secret", level, 0);
    for (std::size_t i = 0; i < std::size(eye_periods); ++i) {
        auto& eye = instance_create<obj_startgate_eye>(x, y);
        // Has to be set before eye.step() below, which does nothing without a gate.
        eye.startgateID = *this;
        eye.spd = eye_periods[i];
        eye.depth = depth - 1;
        if (double(i) < found) eye.sprite_index = spr_eye_opened;
        eye.step();  // to its place beside the gate
    }
}

void obj_startgate::step() {
    double* const scrolled[] = {&xx, &xx2, &xx3};
    for (std::size_t i = 0; i < std::size(scrolled); ++i) {
        *scrolled[i] += scroll_speeds[i];
        // draw_window lays each layer down three times, 192 pixels apart, so the jump back to 0
        // doesn't show as long as the picture repeats at that distance.
        if (*scrolled[i] > wrap) *scrolled[i] = 0;
    }
    drawing = touches<obj_player>(*this) && !global.panic;
    // The cover thins out as the nearest player approaches: for a gate 100 pixels wide it is full
    // from 300 pixels on and half at 150. While somebody touches the gate it is gone altogether.
    const obj_player& player = nearest_player(*this);
    // The last escape leads through the hub: its windows are shut, and no other level begins.
    alpha = drawing ? 0
            : global.panic
                ? 1
                : std::min(1.0, point_distance(x, y, player.x, player.y) / (sprite_width() + covered_beyond));
    highscore_index += 0.35;
    // Taking off only the whole part keeps the animation even: with 11 frames, 10.15 goes on at
    // 0.15.
    if (std::floor(highscore_index) >= frame_count(spr_pizzascore) - 1)
        highscore_index -= std::floor(highscore_index);
}

// Into the level

void obj_startgate::meet(obj_player& by) {
    // This stands before both stages, so during the escape nobody can start the pose and a pose
    // already struck sends nobody off.
    if (!is_open() || global.panic) return;
    // With up held, a run at full speed has just become a super jump.
    if (can_turn_to_door(by) && !anybody_is(actor) && !instance_exists<obj_noisesatellite>()) enter(by);

    // Any player who has finished the pose counts, not just the one touching. enter resets
    // image_index, so the pose plays from its start before this comes true.
    bool posed = false;
    with<obj_player>(
        [&](const obj_player& player) { posed |= player.state == victory && player.on_last_frame(); });
    if (posed) send_players();
}

void obj_startgate::enter(obj_player& player) {
    audio::stop_all();
    begin_run(level, targetRoom);
    // Taken before the loop, which writes to the positions of the players, this one among them.
    const double at_x = player.x, at_y = player.y;
    with<obj_player>([&](obj_player& each) {
        each.journey.backtohubstartx = at_x;
        each.journey.backtohubstarty = at_y;
        each.journey.backtohubroom = room::current();
        // Everybody remembers the way back to the hub, but without coop only the player who
        // entered is moved and posed.
        if (&each != &player && !global.coop) return;
        each.x = at_x;
        each.y = at_y;
        each.mach2 = each.image_index = 0;
        each.sprite_index = each.spr_entergate;  // up held has made him dance
        each.state = victory;
    });
    if (auto* camera = first<obj_camera>()) camera->chargecamera = 0;
}

void obj_startgate::send_players() {
    if (level == "varnchallenge") start_challenge();
    // Set before set_target, so that it already finds door A.
    targetDoor = "A";
    set_target();
    instance_create<obj_fadeout>(x, y);
}

const OnTouch<obj_startgate, obj_player> at_gate([](obj_startgate& gate, obj_player& player) {
    gate.meet(player);
});

// What there is to see

void obj_startgate::draw() {
    // The order makes the layers: the picture in the window, then the cover (frame 1) with its
    // alpha, then the frame around it (frame 0), and the record over everything.
    draw_window();
    draw::sprite(sprite_index, 1, x, y, {.alpha = alpha});
    draw::sprite(sprite_index, 0, x, y);
    if (drawing) draw_record();
}

// The picture fills the shape of the window: it is drawn only where the window is.
void obj_startgate::draw_window() {
    // The surface is as large as the gate's sprite and is drawn back by the sprite's origin, so
    // the window lands exactly on the gate.
    const SpriteFacts& gate = facts(sprite_index);
    bg_surf.resize(gate.width, gate.height);
    bg_surf.begin();
    draw::clear(c_black, 0);
    // Frame 1, the shape of the window, goes down first as the stencil. The blend set next keeps
    // the layers inside it and must be put back to normal before anything else is drawn.
    draw::sprite(sprite_index, 1, gate.origin_x, gate.origin_y);
    draw::set_blend(Blend::inside);
    const double scrolled[] = {xx, xx2, xx3};
    for (int layer = 0; layer < 3; ++layer)
        for (double tile : {-wrap, 0.0, wrap})
            draw::sprite(spr_gateBG, layer, scrolled[layer] + tile, gate.height);
    draw::set_blend(Blend::normal);
    bg_surf.end();
    bg_surf.draw(x - gate.origin_x, y - gate.origin_y);
}

void obj_startgate::draw_record() const {
    draw::sprite(spr_pizzascore, highscore_index, x, y - 150);
    draw::text(global.collectfont, x, y - 180 + wobble(highscore_index), concat(highscore),
               {.align = Align::center, .valign = Valign::middle});  // above the pizza's face
    constexpr double widest = 210;
    const SpriteFacts& gate = facts(sprite_index);
    // Text needs 210 pixels beside the gate. At x 800, with an origin of 100 in a room 1000 wide,
    // it would reach 1110, so it goes to the left and is aligned right.
    const bool has_room = x + gate.origin_x + widest < room::width();  // on its right
    const double beside = x + (has_room ? gate.origin_x : -gate.origin_x), top = y - gate.origin_y;
    const TextLook look{.align = has_room ? Align::left : Align::right};
    draw::text(global.smallfont, beside, top + 85, concat("HIGHSCORE ", highscore), look);
    // Without secrets the laps are left out too.
    if (!counts_secrets()) return;
    draw::text(global.smallfont, beside, top + 117, secret_count + " OF 3 SECRETS", look);
    draw::text(global.smallfont, beside, top + 149, laps + " LAPS", look);
}

// Two titles would cover each other: player 2 reads his while player 1 stands at no gate.
bool obj_startgate::shows_title() const {
    if (global.panic) return false;  // it is shut, and the clock hangs there
    const obj_player1& leader = player1();
    if (overlap(leader.bbox(), bbox())) return true;
    const auto* partner = first<obj_player2>();
    return partner && is_present(*partner) && overlap(partner->bbox(), bbox()) &&
           !touches<obj_startgate>(leader);
}

void obj_startgate::draw_gui() {
    if (!shows_title()) return;
    // New offsets of up to one pixel each time it is drawn make the title tremble.
    draw::text(global.bigfont, 480 + chance_looks.whole(-1, 1), 500 + chance_looks.whole(-1, 1),
               title_of(level), {.align = Align::center});
    // Or whoever presses up there wonders why nothing happens.
    if (!room::exists(targetRoom))
        draw::text(global.smallfont, 480, 470, "STILL BEING BUILT", {.align = Align::center});
}

// The eyes

void obj_startgate_eye::create() {
    // Random directions for both axes keep the eyes from all circling alike.
    dir = choose(-1, 1);
    dir_y = choose(-1, 1);
}

void obj_startgate_eye::step() {
    const obj_startgate* gate = startgateID.get();
    if (!gate) return;
    // Multiplying by dir cancels out in the test below: at 95 pixels to the right of the gate the
    // eye goes behind it, at 95 to the left it comes in front. Within 90 pixels it keeps the depth
    // it had, so it doesn't switch while crossing.
    const double across = Wave(-eye_reach, eye_reach, spd, 0);
    x = gate->x + across * dir;
    y = gate->y + Wave(-eye_reach, eye_reach, eye_period_down, 0) * dir_y;
    // At one end of its way it goes behind the gate, at the other it comes out again.
    if (std::abs(across) > eye_behind) depth = gate->depth + (across * dir > 0 ? 1 : -1);
}

// The dresser

const OnTouch<obj_dresser, obj_player1> dressed([](obj_dresser& self, obj_player1& player) {
    if (!player.key_up2 || !player.grounded || player.state != normal || choosing_floor()) return;
    instance_create_unique<obj_palettechoice>(self.x, self.y);
    stand_behind_page();  // until he has chosen
    player.sprite_index = player.spr_idle;
});

// The toppings

obj_hubtoppin::obj_hubtoppin() {
    drawn_as(*this, idlespr, -3);
    state = idle;
    movespeed = 2;
}

void obj_hubtoppin::create() { idleanim = some_time(100, 250); }

void obj_hubtoppin::step() {
    // Runs before the state is handled, so it works with the hsp that the previous frame left.
    scr_collide(*this);
    if (state == walk)
        walk_about();
    else
        rest();
}

void obj_hubtoppin::walk_about() {
    const bool wall = scr_solid(*this, x + image_xscale, y);
    // Looks for ground 16 pixels ahead and 31 further down. A slope right below counts as ground,
    // or the topping would turn round on every descent.
    const bool ledge =
        !scr_solid(*this, x + 16 * image_xscale, y + 31) && !place_meeting<obj_slope>(*this, x, y + 4);
    if (wall || ledge) image_xscale *= -1;
    if (--walkanim <= 0) {
        state = idle;
        idleanim = some_time(100, 150);
    }
    sprite_index = walkspr;
    hsp = movespeed * image_xscale;
}

void obj_hubtoppin::rest() {
    if (--idleanim <= 0) {
        state = walk;
        // Facing a wall it turns away from it; otherwise it picks a side at random.
        image_xscale = scr_solid(*this, x + image_xscale, y) ? -image_xscale : choose(-1.0, 1.0);
        walkanim = some_time(100, 250);
    }
    sprite_index = idlespr;
    hsp = 0;
}

// The signs

void obj_ranksign::show_rank(std::string_view section) {
    constexpr std::string_view ranks = "psabcd";  // by frame
    const std::string rank = slot_ini().text(section, levelsign, "none");
    // The position in the list is the frame: "a" gives 2. The length has to be tested because find
    // would also accept an empty text, at 0, or "ab", at 2. "none" hides the sign.
    const std::size_t frame = rank.size() == 1 ? ranks.find(rank) : std::string_view::npos;
    visible = frame != std::string_view::npos;
    if (visible) image_index = double(frame);
}
