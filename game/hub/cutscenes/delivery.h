#pragma once

#include "runtime/instance.h"

// Who has had a pizza
struct obj_gnome_checklist : Instance {
    OBJECT(obj_gnome_checklist, Instance)
};
