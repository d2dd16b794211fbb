// What each beaten level changes in the hub, shown once to who comes back from it

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/explosives.h"
#include "game/hub/cutscenes/return_scene.h"
#include "game/hub/dialog/dialog.h"
#include "game/hub/sprites.h"
#include "game/hub/story_pieces.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/platforms.h"
#include "game/level_objects/queueing_bird.h"
#include "game/level_objects/themed_blocks.h"
#include "game/player/coop.h"
#include "game/player/player_sounds.h"
#include "runtime/collision.h"

namespace {

// Rooms
ROOM(hub_pubentrance);
ROOM(hub_pub);
ROOM(hub_vornhaldlobby);
ROOM(hub_entrancelobby);
ROOM(hub_camp);
ROOM(hub_medievallobby);
ROOM(hub_dungeonlobby);
ROOM(hub_port);
ROOM(hub_island);
ROOM(hub_ruinlobby);
ROOM(hub_plains);
ROOM(hub_vornhaldcomplex);
ROOM(hub_grandpizzardkeep);
ROOM(hub_wasteland);
ROOM(hub_farmland);
ROOM(hub_hole);
ROOM(hub_warpath);
ROOM(hub_superpinball);
ROOM(hub_superpinball2);
ROOM(hub_superpinball3);
ROOM(hub_pizzaboypizzpizza);
ROOM(hub_vodiruvuhall);
ROOM(hub_laundryroom);
ROOM(hub_topentrance);
ROOM(hub_golf);
ROOM(hub_freezerlobby);
ROOM(hub_industrialhall);
ROOM(hub_sewer);
ROOM(war_12b);

// The hub used to begin in these.
ROOM(hub_room1);
ROOM(hub_room2);
ROOM(hub_reception);
const room::Code go_on(hub_room1, [] { room::go_to(hub_reception); }),
    go_on_too(hub_room2, [] { room::go_to(hub_reception); });

// Props, each known by what it looks like

SPRITE(spr_videzedad_idle);
SPRITE(spr_cheesedragon_idle);
SPRITE(spr_cheesedragon_goingup);
SPRITE(spr_cheesedragon_stomp);
SPRITE(spr_crashingplane);
SPRITE(spr_bomb);
SPRITE(spr_superpinballmachine);

// A prop is a plain obj_actor with nothing but its sprite to tell it from the next one. Two props
// that have to be moved separately in one room therefore need different sprites.
void add_prop(Sprite who, double x, double y) {
    auto& prop = instance_create<obj_actor>(x, y);
    prop.sprite_index = who;
    prop.image_speed = 0.35;
}
// Sprite and position are captured by value, because the entry runs long after this call has
// returned.
scene_entry enters(Sprite who, double x, double y) {
    return [=] { add_prop(who, x, y); };
}

// Gives null if nobody wears the sprite, and the last one found if several do. A step that changes
// a prop's sprite also changes the name by which later steps must ask for it.
obj_actor* prop(Sprite who) {
    obj_actor* found = nullptr;
    with<obj_actor>([&](obj_actor& each) {
        if (each.sprite_index == who) found = &each;
    });
    return found;
}

// Moves a prop once a frame, until the function says that it is there.
template <class Move>
scene_entry moves(Sprite who, Move move) {
    // The prop is looked up again in each frame, so no pointer outlives an actor that was
    // destroyed in between. A missing prop counts as having arrived; otherwise the scene would
    // wait for it forever.
    return [=] {
        obj_actor* const actor = prop(who);
        return !actor || move(*actor);
    };
}

scene_entry lands_hard(double magnitude = 5) {
    return in_turn({cutscene_soundeffect(sfx_groundpound), cutscene_camera_shake(magnitude, 3)});
}

// The old kingdom

const room::Code after_entrance(hub_entrancelobby, [] {
    return_scene("entrance", "entrance",
                 {visit(hub_vornhaldlobby, 396, 750,
                        {cutscene_wait(100), break_all<obj_solidpillar>, cutscene_wait(100)})});
});

// Without a knight, down starts out true and the step ends at once. Otherwise he moves by at most
// 5 a frame, and the comparison with == relies on Approach stopping exactly at y_to.
bool lower_knight() {
    bool down = !instance_exists<obj_knightplatform>();
    with<obj_knightplatform>([&](obj_knightplatform& knight) {
        knight.y = Approach(knight.y, knight.y_to, 5);
        down |= knight.y == knight.y_to;
    });
    camera_shake(5, 10);
    return down;
}

// Nobody leaves the room meanwhile, so what was said about him would still hang there.
void take_down_his_words() {
    // Only the horizontal position is compared: any text that starts strictly between his left and
    // right edge goes, however high above him it hangs.
    with<obj_knightplatform>([](const obj_knightplatform& knight) {
        with<obj_text>([&](obj_text& words) {
            if (words.x > knight.bbox_left() && words.x < knight.bbox_right()) instance_destroy(words);
        });
    });
}

// In the chateau scene the flag is set before the visit, so that whatever asks for it while
// hub_warpath is being set up already finds it. The ruin and forest scenes keep the same order.
const room::Code after_medieval_and_chateau(hub_medievallobby, [] {
    return_scene("medieval", "medieval",
                 {look_over(1173, 997, {cutscene_wait(40), take_down_his_words, lower_knight})});
    // The soldier is there for who looks.
    return_scene("chateau", "chateau",
                 {cutscene_set_flag("chateau"), visit(hub_warpath, 528, 274, {cutscene_wait(100)})});
});

const room::Code after_ruin(hub_ruinlobby, [] {
    return_scene("ruin", "ruin",
                 {cutscene_set_flag("ruin"), visit(hub_medievallobby, 764, 946, {cutscene_wait(100)})});
});

const room::Code after_dungeon(hub_dungeonlobby, [] {
    return_scene("dungeon", "dungeon",
                 {visit(hub_vornhaldcomplex, 1696, 1660,
                        {cutscene_wait(40), break_all<obj_lavapot>, cutscene_wait(200)})});
});

// An empty list means that this level has no steps of its own to show; what remains is what
// return_scene does by itself.
const room::Code after_mansion(hub_plains, [] { return_scene("mansion", "mansion", {}); });

// The coast

bool boat_falls(obj_actor& boat) {
    // The fall gains 0.5 a frame up to 20, and std::min sets the boat exactly on 466, which is why
    // == is enough to end it. From y 32 at rest it reaches 32.5, 33.5, 35 and so on, 442 after 40
    // frames, then 462, and in the 42nd frame 482 is cut to 466.
    constexpr double floats_at = 466;
    boat.vsp = std::min(boat.vsp + 0.5, 20.0);
    boat.y = std::min(boat.y + boat.vsp, floats_at);
    return boat.y == floats_at;
}

// The speed has no upper limit, so the boat goes pixel by pixel and asks for a wall before each
// one; a single long move could jump through it. A fraction counts as a whole pixel: from rest the
// frames move it by 1, 1, 2, 2, 3, 3. Nothing but a solid on its right ends the step.
bool boat_slides(obj_actor& boat) {
    boat.hsp += 0.5;
    for (double left = boat.hsp; left > 0; --left) {
        if (scr_solid(boat, boat.x + 1, boat.y)) return true;
        boat.x += 1;
    }
    return false;
}

// He stands in it, wherever it goes.
template <class Move>
scene_entry boat_with_videzedad(Move move) {
    return moves(spr_cheeseboat, [=](obj_actor& boat) {
        const bool there = move(boat);
        // He is placed after the boat has moved, or he would trail it by a frame. The 48 agrees
        // with where the two enter: boat at 32, captain at -16.
        if (obj_actor* captain = prop(spr_videzedad_idle)) {
            captain->x = double(boat.x);
            captain->y = boat.y - 48;
        }
        return there;
    });
}

const room::Code after_forest_and_beach(hub_island, [] {
    return_scene("forest", "forest",
                 {cutscene_set_flag("forest"), visit(hub_camp, 836, 434, {cutscene_wait(150)})});
    return_scene("beach", "beach",
                 {visit(hub_sewer, 923, 281,
                        {
                            cutscene_wait(60),
                            enters(spr_cheeseboat, 632, 32),
                            enters(spr_videzedad_idle, 632, -16),
                            boat_with_videzedad(boat_falls),
                            boat_with_videzedad(boat_slides),
                            cutscene_camera_shake(4, 3),
                            cutscene_soundeffect(sfx_bump),
                            cutscene_wait(60),
                        })});
});

// The waste

const room::Code after_desert(hub_wasteland, [] {
    return_scene("desert", "desert",
                 {visit(hub_farmland, 1152, 384,
                        {cutscene_wait(100), break_all<obj_solidpillar>, cutscene_wait(100)})});
});

// The first bird outside the view ends the step, even if others are still walking. With no bird in
// the room it ends at once. The sign of dir decides which way each one walks.
bool birds_walk_off() {
    bool gone = !instance_exists<obj_mort_inline>();
    with<obj_mort_inline>([&](obj_mort_inline& bird) {
        bird.sprite_index = spr_mortwalk;
        bird.x += 5 * bird.dir;
        gone |= !bbox_in_camera(bird, view());
    });
    return gone;
}

const room::Code after_space_and_farm(hub_farmland, [] {
    return_scene("space", "space",
                 {visit(hub_port, 1152, 238,
                        {cutscene_wait(39), [] { instance_create<obj_cheeseboat>(1024, -128); },
                         cutscene_wait(150)})});
    return_scene("farm", "farm",
                 {visit(hub_superpinball, 966, 274, {cutscene_wait(10), birds_walk_off}),
                  visit(hub_golf, 555, 370, {cutscene_wait(10), birds_walk_off})});
});

const room::Code after_graveyard(hub_hole, [] { return_scene("graveyard", "graveyard", {}); });

// The floor has to be passed, not just reached: from -60 with a floor of 390 the 45th frame gives
// exactly 390 and goes on, the 46th gives 400 and ends it. The bomb is destroyed then, so callers
// must not touch it after true comes back.
bool bomb_falls_to(obj_actor& bomb, double floor) {
    bomb.y += 10;
    if (bomb.y <= floor) return false;
    instance_destroy(bomb);
    return true;
}

// Builds one entry out of pairs, an explosion and a short wait, in the order of the heights. Three
// heights make six steps, so there is also a wait behind the last bang.
scene_entry explosions(double x, std::initializer_list<double> heights) {
    std::vector<scene_entry> bangs;
    for (double y : heights) {
        bangs.push_back([=] { instance_create<obj_canonexplosion>(x, y); });
        bangs.push_back(cutscene_wait(3));
    }
    return in_turn(std::move(bangs));
}

// Shared by the two steps that move the plane, so that it doesn't change its pace when the bomb
// drops.
constexpr double plane_speed = 8;

bool plane_flies_to(obj_actor& plane, double to_x) {
    plane.x -= plane_speed;
    return plane.x < to_x;
}

// A plane that has had enough of the war drops what it has left.
const room::Code after_war(hub_warpath, [] {
    // Each visit makes its own props. The bomb that leaves the first room at the bottom is
    // destroyed there, and a new one enters the next room above its top edge, which looks like one
    // long fall.
    return_scene("war", "war",
                 {
                     visit(war_12b, 100, 100,
                           {
                               cutscene_wait(20),
                               enters(spr_crashingplane, 1056, 128),
                               moves(spr_crashingplane,
                                     [](obj_actor& plane) {
                                         // The middle is worked out from the view in each frame,
                                         // and the bomb is created at the same x, so it appears
                                         // where the plane has just passed.
                                         return plane_flies_to(plane, view().x + view().width / 2);
                                     }),
                               [] { add_prop(spr_bomb, view().x + view().width / 2, 128); },
                               moves(spr_bomb,
                                     [](obj_actor& bomb) {
                                         // Steps run one after another, so the plane's own step is
                                         // over by now. Without this line it would hang still in
                                         // the air while the bomb falls.
                                         if (obj_actor* plane = prop(spr_crashingplane))
                                             plane->x -= plane_speed;
                                         // The extra 50 lets the bomb get well below the edge of
                                         // the view before it is destroyed.
                                         return bomb_falls_to(bomb, view().y + view().height + 50);
                                     }),
                           }),
                     visit(hub_topentrance, 1350, 200,
                           {
                               enters(spr_bomb, 1344, -60),
                               moves(spr_bomb, [](obj_actor& bomb) { return bomb_falls_to(bomb, 390); }),
                               explosions(1342, {385, 477, 531}),
                               cutscene_wait(40),
                           }),
                     visit(hub_laundryroom, 300, 300,
                           {cutscene_wait(50), explosions(267, {4, 63, 125}), cutscene_wait(100)}),
                 });
});

// The fair

SPRITE(spr_pizzamech);
const room::Code after_kidsparty(hub_pizzaboypizzpizza, [] {
    return_scene("kidsparty", "kidsparty",
                 {visit(hub_warpath, 832, 400,
                        {
                            cutscene_wait(50),
                            enters(spr_pizzamech, 736, 620),
                            moves(spr_pizzamech,
                                  [](obj_actor& mech) {
                                      // Asked for again in each frame, so the shaking lasts as
                                      // long as the climb: from 620 to 320 at 2 a frame, 150
                                      // frames. std::max stops it at exactly 320, which the
                                      // comparison below needs.
                                      camera_shake(3, 3);
                                      mech.y = std::max(mech.y - 2, 320.0);
                                      return mech.y == 320;
                                  }),
                            cutscene_wait(100),
                        })});
});

// For pinball and golf the two names differ, unlike in the other scenes here, so one can't be
// derived from the other.
const room::Code after_pinball(hub_pub, [] { return_scene("pinball", "ufo", {}); });
const room::Code after_golf(hub_golf, [] { return_scene("golf", "minigolf", {}); });

// The town behind it

const room::Code after_street(hub_vodiruvuhall, [] { return_scene("street", "street", {}); });

const room::Code after_factory(hub_industrialhall, [] {
    // Here the flag is set in the middle of the visit, between two waits, so the room is first
    // seen as it was before.
    return_scene("factory", "factory",
                 {visit(hub_laundryroom, 428, 296,
                        {cutscene_wait(50), cutscene_set_flag("factory"), cutscene_wait(50)}),
                  visit(hub_pizzaboypizzpizza, 684, 506, {cutscene_wait(100)})});
});

const room::Code after_sewer(hub_sewer, [] {
    return_scene("sewer", "sewer",
                 {visit(hub_laundryroom, 320, 288,
                        {
                            cutscene_wait(39),
                            [] {
                                // The step is repeated until no water is left, so sink() is called
                                // again on whatever remains. A room without water ends it at once.
                                with<obj_hubwater>([](obj_hubwater& water) { water.sink(); });
                                return !instance_exists<obj_hubwater>();
                            },
                            cutscene_wait(90),
                        })});
});

// The dragon has a job again: it stamps on ice.

bool dragon_lands(obj_actor& dragon) {
    // The stomp begins as soon as there is ground within 128 below, before the landing itself. The
    // test of the sprite keeps image_index from being set back to 0 in each later frame.
    if (dragon.sprite_index != spr_cheesedragon_stomp && scr_solid(dragon, dragon.x, dragon.y + 128)) {
        dragon.sprite_index = spr_cheesedragon_stomp;
        dragon.image_index = 0;
    }
    // Falls up to 5 a frame, one pixel at a time, so that the dragon stops right on the ground
    // instead of inside it.
    for (int left = 5; left > 0; --left) {
        if (scr_solid(dragon, dragon.x, dragon.y + 1)) return true;
        dragon.y += 1;
    }
    return false;
}

// It wouldn't start again in the cold.
const room::Code leave_jetpack(hub_freezerlobby, [] { global.noisejetpack = false; });

const room::Code after_freezer(hub_freezerlobby, [] {
    const auto ice_breaks = in_turn({cutscene_wait(50), break_all<obj_freezerblock>, cutscene_wait(50)});
    return_scene("freezer", "freezer",
                 {
                     look_over(832, 288,
                               {
                                   cutscene_wait(40),
                                   [] {
                                       obj_actor* dragon = prop(spr_cheesedragon_idle);
                                       if (!dragon) return;
                                       // The new sprite hands the dragon over to the next step,
                                       // which looks for spr_cheesedragon_goingup. If there was no
                                       // dragon, that step finds none either and the scene goes
                                       // on.
                                       dragon->sprite_index = spr_cheesedragon_goingup;
                                       dragon->image_speed = 0.35;
                                       throw_debris(*dragon, {spr_icedebris, 3});
                                   },
                                   moves(spr_cheesedragon_goingup,
                                         [](obj_actor& dragon) { return (dragon.y -= 5) < -100; }),
                               }),
                     visit(hub_grandpizzardkeep, 1407, 415,
                           {
                               cutscene_wait(20),
                               enters(spr_cheesedragon_idle, 1407, -125),
                               [] {
                                   obj_actor* dragon = prop(spr_cheesedragon_idle);
                                   // dragon_lands changes the sprite on the way down, so from then
                                   // on the dragon can only be found as the stomping one. This is
                                   // why moves(), which knows a single sprite, isn't used here.
                                   if (!dragon) dragon = prop(spr_cheesedragon_stomp);
                                   return !dragon || dragon_lands(*dragon);
                               },
                               lands_hard(),
                               moves(spr_cheesedragon_stomp,
                                     [](obj_actor& dragon) {
                                         // The sprite may change only in the call that returns
                                         // true. Any earlier, the next lookup would miss the
                                         // dragon and take the step for finished.
                                         if (!hold_at_end(dragon)) return false;
                                         dragon.sprite_index = spr_cheesedragon_idle;
                                         return true;
                                     }),
                               ice_breaks,
                           }),
                     visit(hub_plains, 190, 600, {lands_hard(), ice_breaks}),
                     cutscene_set_flag("freezer"),  // or it would sit at home again
                 });
});

// The machine of the pinball hall throws whoever comes to it over the wall and through a roof, into the pub.

void fly_side_by_side() {
    // Places everybody but the first player at a fixed distance to the left of that player. Only x
    // is set, and it is read from player1(), so the first player has to be in place before this is
    // called.
    with_players([](obj_player& player) {
        if (!is_a<obj_player1>(player)) player.x = player1().x - side_by_side;
    });
}

// Carries the players in two stages that the scene calls once a frame: take_up until all are at
// the seat, then carry_off until the machine is far enough left. movespeed lives in the instance
// because it grows from one frame to the next.
struct obj_superpinballmachine : Instance {
    OBJECT(obj_superpinballmachine, Instance)
    obj_superpinballmachine() { drawn_as(*this, spr_superpinballmachine, 10); }
    bool take_up();
    bool carry_off();

    double movespeed = 3;

  private:
    // Worked out anew from the machine's position, so the seat moves along with it.
    double seat_x() const { return x + sprite_width() / 2.0; }
    double seat_y() const { return bbox_top() - 46; }
};

// Whoever was suddenly up there would take the view along in one leap.
bool obj_superpinballmachine::take_up() {
    constexpr double fraction = 0.12, near_enough = 4;
    bool all_up = true;
    with_players([&](obj_player& player) {
        const double beside = is_a<obj_player1>(player) ? 0 : side_by_side;
        // Cleared in each frame, so that no falling speed builds up against the glide.
        player.vsp = 0;
        // &= doesn't stop at the first false, so everybody keeps gliding even while somebody else
        // is still on the way.
        all_up &= glide(player, seat_x() - beside, seat_y(), fraction, near_enough);
    });
    return all_up;
}

// Moves by 3, 3.25, 3.5, 3.75 and so on, 13.5 after four frames. Everybody is put on the seat
// first and the partner is then moved aside; the other way round the seat would undo it.
bool obj_superpinballmachine::carry_off() {
    x -= movespeed;
    movespeed += 0.25;
    with_players([&](obj_player& player) {
        player.x = seat_x();
        player.y = seat_y();
    });
    fly_side_by_side();
    return x < 96;
}

void throw_players() {
    with_players([](obj_player& player) {
        player.vsp = -12;
        player.hsp = -10;
    });
}

// As soon as one player no longer rises, all are thrown again, so they leave in one or more hops
// and stay together. Only the first player's x decides when they are out.
bool players_fly_out() {
    with_players([](const obj_player& player) {
        if (player.vsp >= 0) throw_players();
    });
    return player1().x < 0;
}

const room::Code ride_the_machine(hub_superpinball2, [] {
    play_scene({
        // In one frame, or whoever presses up in between leaves by the door, and the scene never ends.
        [](obj_cutscene_handler& ride) {
            // Destroying the handler doesn't leave this function, hence the question for alive()
            // in the next line.
            if (room::current() != hub_superpinball2) instance_destroy(ride);  // he has left before it began
            // The order of the conditions matters: control is taken only when the scene is alive
            // and the players have arrived. Until then the entry gives false and is tried again.
            return ride.alive() && players_have_arrived() && cutscene_set_player_actor().run(ride);
        },
        cutscene_player_idleanim(),
        [] {
            // If the machine is gone, this step and the next count as done, and the players still
            // fly out.
            auto* machine = first<obj_superpinballmachine>();
            return !machine || machine->take_up();
        },
        [] {
            auto* machine = first<obj_superpinballmachine>();
            return !machine || machine->carry_off();
        },
        players_fly_out,
        cutscene_change_room(hub_superpinball3, {cutscene_set_player_pos(1060, 270), fly_side_by_side}),
        throw_players,
        [] { return player1().y > 540; },
        cutscene_change_room(hub_pubentrance, {cutscene_set_player_pos(576, -10), fly_side_by_side}),
        [] {
            // hsp is cleared because the last throw set it to -10; they have to drop straight down
            // from where they were placed.
            with_players([](obj_player& player) {
                player.vsp = 20;
                player.hsp = 0;
            });
        },
        cutscene_player_check_ground<obj_player1>(),
        lands_hard(4),
        cutscene_wait(100),
        cutscene_change_room(
            hub_pub, {cutscene_set_player_pos(700, 562), [] { with_players(make_room_for_partner); }}),
        cutscene_set_flag("pub"),
        cutscene_set_player_normal(),
    });
});

}  // namespace
