/*
 * Keeps a drawing target whose storage is made at the first begin(), and made again there after a
 * loss. Size and target live in data_, so the size is known even while there is nothing to draw
 * on.
 */
#include "runtime/gl_canvas.h"

#include <algorithm>

Surface::Surface(int width, int height) : data_(new Data{std::max(1, width), std::max(1, height), {}}) {}
Surface::~Surface() {
    if (data_) canvas::free(data_->target);
}
Surface::Surface(Surface&&) noexcept = default;
// The swap hands the old target to the other surface, whose destructor frees it.
Surface& Surface::operator=(Surface&& other) noexcept {
    std::swap(data_, other.data_);
    return *this;
}

bool Surface::lost() const { return data_->target.lost(); }
int Surface::width() const { return data_->width; }
int Surface::height() const { return data_->height; }

void Surface::resize(int width, int height) {
    width = std::max(1, width), height = std::max(1, height);
    if (width == data_->width && height == data_->height) return;
    data_->width = width, data_->height = height;
    // A lost surface just notes the new size; begin() makes it that large.
    if (!lost()) canvas::make(data_->target, width, height);
}

void Surface::begin() {
    if (lost()) canvas::make(data_->target, data_->width, data_->height);
    if (!lost()) canvas::begin(data_->target);
}

void Surface::end() { canvas::end(data_->target); }

void Surface::draw(double x, double y, const Look& look) const {
    // Drawing a texture onto itself is undefined in OpenGL, so that is left out.
    if (lost() || !canvas::drawing() || canvas::draws_on(data_->target.texture)) return;
    const Box all{0, 0, data_->width, data_->height};
    canvas::quad({&data_->target.texture, all}, all,
                 canvas::Pivot(x, y, look).box(0, 0, all.right, all.bottom),
                 canvas::tint(look.color, look.alpha));
}

Picture Surface::pixels() const {
    return lost() ? Picture(data_->width, data_->height) : canvas::pixels(data_->target);
}
