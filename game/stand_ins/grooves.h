#pragma once

#include <string_view>

// What plays below a tune, in the words of a recipe: in its first part, and in those that contrast
struct Groove {
    std::string_view name;
    const char *first, *other;
};

const Groove* groove_named(std::string_view name);  // nullptr, if there is none
