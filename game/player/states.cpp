#include "game/player/states.h"

#include <algorithm>
#include <array>
#include <string_view>

#include "game/player/obj_player.h"
#include "runtime/log.h"

namespace {

struct Named {
    actor_state state;
    std::string_view name;
};

#define state(name) \
    Named { actor_state::name, #name }

// Every state that a player can be in and that has a handler
// clang-format off
constexpr Named player_states[] = {
    state(normal), state(revolver), state(dynamite), state(boots), state(grabbed), state(tumble),
    state(finishingblow), state(ejected), state(transitioncutscene), state(fireass), state(firemouth),
    state(mort), state(mortjump), state(mortattack), state(morthook), state(hook), state(ghost),
    state(ghostpossess), state(titlescreen), state(hookshot), state(tacklecharge), state(cheeseball),
    state(cheeseballclimbwall), state(slap), state(cheesepep), state(cheesepepstick), state(cheesepepjump),
    state(cheesepepfling), state(cheesepeplaunch), state(cheesepepstickside), state(cheesepepstickup),
    state(rideweenie), state(motorcycle), state(boxxedpep), state(boxxedpepspin), state(boxxedpepjump),
    state(pistolaim), state(climbwall), state(knightpepslopes), state(portal), state(secondjump),
    state(chainsawbump), state(handstandjump), state(lungeattack), state(lungegrab), state(dashtumble),
    state(gottreasure), state(knightpep), state(knightpepattack), state(knightpepbump), state(meteorpep),
    state(bombpep), state(bombgrab), state(bombpepside), state(bombpepup), state(grabbing),
    state(chainsawpogo), state(shotgunjump), state(pogo), state(stunned), state(highjump), state(chainsaw),
    state(facestomp), state(timesup), state(machroll), state(shotgun), state(shotguncrouch),
    state(shotguncrouchjump), state(shotgunshoot), state(shotgundash), state(shotgunfreefall), state(pistol),
    state(machfreefall), state(throwing), state(slam), state(superslam), state(skateboard), state(grind),
    state(grab), state(punch), state(backkick), state(uppunch), state(shoulder), state(backbreaker),
    state(graffiti), state(bossdefeat), state(pizzathrow), state(bossintro), state(gameover), state(keyget),
    state(tackle), state(jump), state(ladder), state(slipnslide), state(comingoutdoor), state(smirk),
    state(sjump), state(victory), state(sjumpprep), state(crouch), state(crouchjump), state(crouchslide),
    state(mach1), state(mach2), state(machslide), state(bump), state(hurt), state(freefall), state(hang),
    state(freefallland), state(door), state(barrel), state(barreljump), state(barrelclimbwall),
    state(barrelslide), state(current), state(boulder), state(taxi), state(runonball), state(mach3),
    state(freefallprep), state(sjumpland), state(faceplant), state(hit), state(arenaintro), state(actor),
    state(parry), state(golf), state(tube), state(policecar), state(shoulderbash), state(pummel),
    state(thrown), state(slipbanan), state(bombdelete), state(rocket), state(rocketslide), state(gotoplayer),
    state(trickjump), state(ridecow), state(ratmount), state(ratmountjump), state(ratmountattack),
    state(ratmountspit), state(ratmountclimbwall), state(ratmounthurt), state(ratmountgroundpound),
    state(ratmountbounce), state(ratmountballoon), state(ratmounttumble), state(ratmountgrind),
    state(ratmounttrickjump), state(ratmountskid), state(blockstance), state(balloon), state(debugstate),
    state(trashjump), state(trashroll), state(stringfling), state(stringjump), state(stringfall),
    state(noisejetpack), state(spiderweb), state(animatronic), state(playersuperattack), state(jetpackjump),
    state(bee), state(ratmountpunch), state(ratmountcrouch), state(ratmountladder), state(antigrav),
};
// clang-format on

#undef state

static_assert(std::size(player_states) == 171);

constexpr std::size_t state_count = static_cast<std::size_t>(actor_state::secret) + 1;
constinit std::array<StateHandler, state_count> written{};  // states enter themselves before main

void not_written_yet(obj_player& player) {
    const auto* state = std::ranges::find(player_states, player.state, &Named::state);
    log_once(concat("nobody has written the player's state ", state->name, " yet"));
    player.state = player.grounded ? actor_state::normal : actor_state::jump;
}

}  // namespace

PlayerState::PlayerState(actor_state state, StateHandler handler) {
    written[static_cast<std::size_t>(state)] = handler;
}

StateHandler handler_of(actor_state state) {
    const auto place = static_cast<std::size_t>(state);
    if (place >= state_count) return nullptr;
    if (written[place]) return written[place];
    return std::ranges::find(player_states, state, &Named::state) == std::end(player_states)
               ? nullptr
               : not_written_yet;
}
