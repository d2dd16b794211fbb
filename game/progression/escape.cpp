#include "game/progression/escape.h"

#include "game/enemies/framework/baddie.h"

// Each enemy knows in its room_start whether it has to wait, and makes its companions anew when it needs
// them.
void scr_deactivate_escape() {
    with<obj_baddie>([](obj_baddie& enemy) {
        enemy.hitboxcreate = enemy.boundbox = false;
        enemy.room_start();
    });
}
