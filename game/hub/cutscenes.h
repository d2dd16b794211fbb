#pragma once

#include "runtime/instance.h"

// Runs a scene: a list of actions, one after the other, also through several rooms
struct obj_cutscene_handler : Instance {
    OBJECT(obj_cutscene_handler, Instance)
    obj_cutscene_handler() {
        persistent = true;
        visible = false;
    }
};

// Who has had a pizza
struct obj_gnome_checklist : Instance {
    OBJECT(obj_gnome_checklist, Instance)
};
