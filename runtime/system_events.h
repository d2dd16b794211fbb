/*
 * Passes SDL events to the game's input without including SDL.h.
 */
#pragma once
union SDL_Event;
namespace input {
void take(const SDL_Event& event);
}
