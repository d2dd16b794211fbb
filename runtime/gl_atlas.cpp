#include "runtime/gl_atlas.h"

#include <algorithm>
#include <unordered_map>

#include "runtime/gl_letters.h"

namespace atlas {

namespace {

constexpr int page_size = 2048;  // every device can do that
constexpr int white_size = 4;
constexpr std::size_t most_bytes = std::size_t{256} << 20;

// Pictures stand on a page in rows, like books on shelves.
struct Shelf {
    int top, height, used;
};

struct Page {
    Texture texture;
    std::vector<Shelf> shelves;
    int free_from = 0;
    std::size_t bytes() const {
        return std::size_t{4} * std::size_t(texture.width) * std::size_t(texture.height);
    }
};

std::vector<std::unique_ptr<Page>> pages;
std::unordered_map<std::uint64_t, std::vector<Patch>> sprites;  // by the sprite's key
std::unordered_map<std::uint64_t, std::vector<Texture>> lone;
Patch letters;
unsigned edition = 0;  // of the pictures

// Many of the same are drawn one after another.
std::uint64_t last_key = 0;
std::vector<Patch>* last_frames = nullptr;

void drop(const Page& page) {
    for (auto& [key, frames] : sprites)
        for (Patch& patch : frames)
            if (patch.texture == &page.texture) patch = {};
    if (letters.texture == &page.texture) letters = {};
}

void make_room(std::size_t bytes) {
    std::size_t taken = bytes;
    for (const auto& page : pages) taken += page->bytes();
    while (taken > most_bytes) {
        const auto oldest = std::min_element(pages.begin(), pages.end(), [](const auto& a, const auto& b) {
            return a->texture.last_used < b->texture.last_used;
        });
        if (oldest == pages.end() || (*oldest)->texture.last_used == canvas::frames()) return;
        taken -= (*oldest)->bytes();
        drop(**oldest);
        canvas::free_texture((*oldest)->texture);
        pages.erase(oldest);
    }
}

Page& add_page(int width, int height) {
    make_room(std::size_t{4} * std::size_t(width) * std::size_t(height));
    pages.push_back(std::make_unique<Page>());
    Page& page = *pages.back();
    page.texture = canvas::make_texture(width, height, nullptr);
    page.texture.last_used = canvas::frames();
    return page;
}

Page& add_shared_page() {
    Page& page = add_page(page_size, page_size);
    const std::vector<std::uint32_t> white(white_size * white_size, 0xffffffff);
    page.texture.white = {0, 0, white_size, white_size};
    canvas::fill_texture(page.texture, page.texture.white, white.data());
    page.free_from = white_size;
    return page;
}

bool find_place(Page& page, int width, int height, int& x, int& y) {
    if (page.texture.white.empty()) return false;
    Shelf* best = nullptr;
    for (Shelf& shelf : page.shelves)
        if (shelf.height >= height && shelf.height <= height + height / 4 + 4 &&
            shelf.used + width <= page.texture.width && (!best || shelf.height < best->height))
            best = &shelf;
    if (!best) {
        if (page.free_from + height > page.texture.height) return false;
        page.shelves.push_back({page.free_from, height, 0});
        page.free_from += height;
        best = &page.shelves.back();
    }
    x = best->used;
    y = best->top;
    best->used += width;
    return true;
}

// With its edge pixels doubled: what looks a hair too far when it is scaled or turned finds the same colour.
std::vector<std::uint32_t> with_rim(const Picture& picture) {
    std::vector<std::uint32_t> pixels;
    pixels.reserve(std::size_t(picture.width + 2) * std::size_t(picture.height + 2));
    for (int y = -1; y <= picture.height; ++y)
        for (int x = -1; x <= picture.width; ++x)
            pixels.push_back(
                picture.at(std::clamp(x, 0, picture.width - 1), std::clamp(y, 0, picture.height - 1)));
    return pixels;
}

void multiply_by_opacity(Picture& picture) {
    for (std::uint32_t& pixel : picture.pixels) {
        const std::uint32_t alpha = pixel >> 24;
        if (alpha == 255) continue;
        const auto share = [&](int shift) { return ((pixel >> shift & 255u) * alpha + 127) / 255 << shift; };
        pixel = share(0) | share(8) | share(16) | alpha << 24;
    }
}

Patch put(Picture picture) {
    multiply_by_opacity(picture);
    const int width = picture.width + 2, height = picture.height + 2;
    if (width > page_size || height > page_size - white_size) {
        Page& own = add_page(picture.width, picture.height);
        const Box all{0, 0, picture.width, picture.height};
        canvas::fill_texture(own.texture, all, picture.pixels.data());
        return {&own.texture, all};
    }
    int x = 0, y = 0;
    Page* page = nullptr;
    for (const auto& candidate : pages)
        if (!page && find_place(*candidate, width, height, x, y)) page = candidate.get();
    if (!page) find_place(*(page = &add_shared_page()), width, height, x, y);
    canvas::fill_texture(page->texture, {x, y, x + width, y + height}, with_rim(picture).data());
    return {&page->texture, {x + 1, y + 1, x + 1 + picture.width, y + 1 + picture.height}};
}

}  // namespace

const Patch& frame(Sprite sprite, int frame) {
    if (sprite.key() != last_key || !last_frames) {
        last_frames = &sprites[sprite.key()];
        last_key = sprite.key();
    }
    std::vector<Patch>& frames = *last_frames;
    const auto number = static_cast<std::size_t>(frame);
    if (number >= frames.size()) frames.resize(number + 1);
    if (!frames[number].texture) frames[number] = put(make_picture(sprite, frame));
    return frames[number];
}

const Texture& alone(Sprite sprite, int frame) {
    std::vector<Texture>& frames = lone[sprite.key()];
    const auto number = static_cast<std::size_t>(frame);
    if (number >= frames.size()) frames.resize(number + 1);
    if (!frames[number].id) {
        const Picture picture = make_picture(sprite, frame);
        frames[number] = canvas::make_texture(picture.width, picture.height, picture.pixels.data());
    }
    return frames[number];
}

Patch letter(char letter) {
    if (!letters.texture) letters = put(letters_picture());
    return {letters.texture, letter_area(letter).moved(letters.area.left, letters.area.top)};
}

bool holds(Sprite sprite) {
    const auto found = sprites.find(sprite.key());
    if (found == sprites.end()) return false;
    const auto& frames = found->second;
    return frames.size() >= static_cast<std::size_t>(frame_count(sprite)) &&
           std::all_of(frames.begin(), frames.end(),
                       [](const Patch& patch) { return patch.texture != nullptr; });
}

Texture& page() {
    for (const auto& page : pages)
        if (!page->texture.white.empty()) return page->texture;
    return add_shared_page().texture;
}

void begin_frame() {
    if (edition == picture_edition()) return;
    edition = picture_edition();
    for (const auto& page : pages) canvas::free_texture(page->texture);
    for (auto& [key, frames] : lone)
        for (Texture& texture : frames) canvas::free_texture(texture);
    forget();
}

void forget() {
    last_frames = nullptr;
    letters = {};
    sprites.clear();
    lone.clear();
    pages.clear();
}

}  // namespace atlas
