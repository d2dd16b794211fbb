#pragma once

#include <future>

#include "runtime/picture.h"

// Makes a sprite's frame on another thread, which also finishes it. Empty: it can't
std::future<Picture> make_picture_aside(Sprite sprite, int frame, void (*finish)(Picture&));
