#pragma once

#include "runtime/instance.h"
#include "runtime/log.h"

// The parent of kinds that others know by name already, though nobody has written what they do. Who writes
// one gives it its own parent, and a file.
template <class Parent>
struct NotWritten : Parent {
    void create() override {
        Parent::create();
        log_once(concat(this->kind()->name, " is not written yet"));
    }
};
