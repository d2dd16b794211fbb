#pragma once

#include "game/hub/cutscenes/actions.h"

// What a beaten level changes in the hub. The room at its gate shows it once, when the players come back:
//
//     const room::Code after_dungeon(hub_dungeonlobby, [] {
//         return_scene("dungeon", "dungeon", {
//             visit(hub_vornhaldcomplex, 1696, 1600, {
//                 cutscene_wait(40),
//                 break_all<obj_lavapot>,
//                 cutscene_wait(200),
//             }),
//         });
//     });
//
// It plays when the level has a rank and the flag isn't set. After it the flag is set and saved, and the
// players stand where it found them. With nothing to show, nobody is kept.
void return_scene(std::string_view flag, std::string_view level, std::vector<scene_entry> shows);

// Looks at another room from a place in it, with nobody there. A room that isn't drawn yet is left out.
scene_entry visit(Room room, double x, double y, std::vector<scene_entry> what_happens);

// Looks at another place in the same room, and back. Copies of the players stand where they are.
scene_entry look_over(double x, double y, std::vector<scene_entry> what_happens);

bool players_have_arrived();  // they have walked out of their door, or landed

// For what the visited room has to know already: sets the flag before the scene is over.
scene_entry cutscene_set_flag(std::string_view flag);

// Breaks every piece of a kind, with all that there is to see and hear.
template <class Piece>
void break_all() {
    with<Piece>([](Piece& piece) { piece.break_in_scene(); });
}
