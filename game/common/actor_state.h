#pragma once

// What an actor is doing. One list for players, enemies, bosses and whatever else behaves, since they read
// and write each other's. The numbers are gameplay: some are stored, and their gaps are never used.
//
// Six old names mislead, and have a second one, which the code uses. Others to know:
//   tumble         also the roll out of a run
//   bump           what a wall does to a runner
//   freefallland   the landing of a body slam; sjump is the super jump
//   finishingblow  also any throw of what is carried
//   hit            an enemy's hit-stop; stun is the flight and the daze after it
// clang-format off
enum class actor_state {
    normal = 0, revolver, dynamite, boots, grabbed, tumble, finishingblow, ejected, transitioncutscene,
    fireass, firemouth, mort, mortjump, mortattack, morthook, hook, ghost, ghostpossess, titlescreen,
    hookshot,

    tacklecharge = 20, cheeseball, cheeseballclimbwall, slap, cheesepep, cheesepepstick, cheesepepjump,
    cheesepepfling, cheesepeplaunch, cheesepepstickside, cheesepepstickup, rideweenie, motorcycle,
    boxxedpep, boxxedpepspin, boxxedpepjump, pistolaim, climbwall, knightpepslopes, portal,

    secondjump = 40, chainsawbump, handstandjump, lungeattack, lungegrab, dashtumble, gottreasure,
    knightpep, knightpepattack, knightpepbump, meteorpep, bombpep, bombgrab, bombpepside, bombpepup,
    grabbing, chainsawpogo, shotgunjump, pogo, stunned,

    highjump = 60, chainsaw, facestomp, reserved63, timesup, machroll, shotgun, shotguncrouch,
    shotguncrouchjump, shotgunshoot, shotgundash, shotgunfreefall, pistol, machfreefall, throwing, slam,
    superslam, skateboard, grind, grab,

    punch = 80, backkick, uppunch, shoulder, backbreaker, graffiti, bossdefeat, pizzathrow, bossintro,
    gameover, keyget, tackle, jump, ladder, slipnslide, comingoutdoor, smirk, sjump, victory, sjumpprep,

    crouch = 100, crouchjump, crouchslide, mach1, mach2, machslide, bump, hurt, freefall, hang,
    freefallland = 111, door, barrel, barreljump, barrelclimbwall, barrelslide, current, boulder, taxi,

    runonball = 120, mach3, freefallprep, sjumpland, faceplant, rage, idle, charge = 128, throw_, turn,
    walk = 134, fall, land, hit, stun,

    chase = 141, spawnwave, waitwave, arenaintro, arenaround, actor, parry, golf, float_, tube,
    policecar = 152, shoulderbash, pummel, staggered, thrown, supershoulderbash, superattackstart,
    superattackcharge,

    superattack = 160, shoulderturn, fistmatch, fistmatchend, groundpunchstart, slipbanan, millionpunch,
    skateboardturn, bombkick, bombpogo, jetpackstart, jetpack, jetpackcancel, jetpackspin, shield,
    helicopterhat, panicjump, smokebombstart, smokebombcrawl, springshoes,

    cardboard = 180, cardboardend, mockery, bombdelete, rocket, rocketslide, gotoplayer, trickjump, totem,
    underground, ridecow, ratmount, ratmountjump, ratmountattack, ratmountspit, ratmountclimbwall,
    ratmounthurt, ratmountgroundpound, ratmountbounce,

    ratmountballoon = 200, ratmounttumble, ratmountgrind, ratmounttrickjump, ratmountskid, ratgrabbed,
    blockstance, balloon, debugstate, trashstart, trashjump, trashroll, stringfling, stringjump,
    stringfall, noisejetpack, spiderweb, introidle, intro, patrol,

    monsterchase = 220, investigate, monsterrun, flushready, flushing, animatronic, moustache, mouth, eyes,
    nose, ram, phase2transition, look, fishing, bombrun = 235, npcthrow, portraitthrow, enguarde,
    sexypicture,

    pullinglevel = 240, eat, surprisebox, spinningrun, spinningkick, spinningpunch, groundpunch, bigkick,
    slamhead, slamhead2, tvexpression, tvexpressionshow, playersuperattack, jetpackjump = 254, bee = 257,
    ratmountpunch = 259,

    hitstop = chainsaw,  // frozen for some frames after a hit
    taunting = backbreaker,
    grabdash = handstandjump,
    bodyslam = freefall,
    piledriver = superslam,
    skid = machslide,

    ratmountcrouch = 260, ratmountladder, magnet = 264, antigrav, secret,

    count_,  // stays last: a new state stands before it
};
// clang-format on

// Is the value one of those listed? Reads well with states and with sprites.
template <class T, class... More>
constexpr bool is_any(const T& value, const More&... of) {
    return ((value == of) || ...);
}
