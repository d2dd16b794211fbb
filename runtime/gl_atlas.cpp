#include "runtime/gl_atlas.h"

#include <algorithm>
#include <chrono>
#include <future>
#include <unordered_map>
#include <unordered_set>
#include <utility>

#include "runtime/gl_letters.h"
#include "runtime/picture_aside.h"

namespace atlas {

namespace {

constexpr int page_size = 1024;  // a larger one would be felt when it is added
constexpr int white_size = 4;
constexpr std::size_t most_bytes = std::size_t{96} << 20;     // of all pages
constexpr std::size_t worth_keeping = std::size_t{24} << 20;  // of pictures, when a room begins
constexpr std::size_t most_coming = std::size_t{16} << 20;    // of pictures on their way
constexpr std::size_t most_wanted = 32;                       // pictures
constexpr int large = 512 * 256;                              // pixels, as many as come in a frame

// Pictures stand on a page in rows, like books on shelves.
struct Shelf {
    int top, height, used;
};

struct Page {
    Texture texture;
    std::vector<Shelf> shelves;
    int free_from = 0;
    bool is_shared() const { return !texture.white.empty(); }
    std::size_t bytes() const {
        return std::size_t{4} * std::size_t(texture.width) * std::size_t(texture.height);
    }
};

struct Placed {
    Patch patch;
    std::uint64_t last_used = 0;  // canvas::frames() when it was last drawn
};

std::vector<std::unique_ptr<Page>> pages;
std::unordered_map<std::uint64_t, std::vector<Placed>> sprites;  // by the sprite's key
std::unordered_map<std::uint64_t, std::vector<Texture>> lone;
Patch letters;
unsigned edition = 0;  // of the pictures

struct Coming {
    Sprite sprite;
    int frame;
    bool begun = false;  // by another thread
    std::future<Picture> picture = {};
    Picture made = {};  // while it comes in
    Patch patch = {};
    int rows = 0;  // of it that are there
};
std::vector<Coming> coming;
bool hurried = false;

// Many of the same are drawn one after another.
std::uint64_t last_key = 0;
std::vector<Placed>* last_frames = nullptr;

Page& add_page(int width, int height) {
    pages.push_back(std::make_unique<Page>());
    Page& page = *pages.back();
    page.texture = canvas::make_texture(width, height, nullptr);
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

bool find_place_on(Page& page, int width, int height, int& x, int& y) {
    if (!page.is_shared()) return false;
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

Patch find_place(int width, int height) {
    int x = 0, y = 0;
    Page* page = nullptr;
    for (const auto& candidate : pages)
        if (!page && find_place_on(*candidate, width, height, x, y)) page = candidate.get();
    if (!page) find_place_on(*(page = &add_shared_page()), width, height, x, y);
    return {&page->texture, {x, y, x + width, y + height}};
}

Patch without_rim(const Patch& patch) {
    const Box& all = patch.area;
    return {patch.texture, {all.left + 1, all.top + 1, all.right - 1, all.bottom - 1}};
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

bool has_own_page(const Picture& picture) {
    const int width = picture.width + 2, height = picture.height + 2;
    return picture.width * picture.height > large || width > page_size || height > page_size - white_size;
}

Patch put(const Picture& picture) {
    if (has_own_page(picture)) {
        Page& own = add_page(picture.width, picture.height);
        const Box all{0, 0, picture.width, picture.height};
        canvas::fill_texture(own.texture, all, picture.pixels.data());
        return {&own.texture, all};
    }
    const Patch place = find_place(picture.width + 2, picture.height + 2);
    canvas::fill_texture(*place.texture, place.area, with_rim(picture).data());
    return without_rim(place);
}

// Letting go. Large pictures have pages of their own, which go when they weren't drawn for long. Pages of
// small ones go between two rooms, when less than half of them was drawn lately: the rest is quickly made
// again.

template <class Visit>
void each_picture(Visit visit) {
    for (auto& [key, frames] : sprites)
        for (Placed& placed : frames)
            if (placed.patch.texture) visit(placed);
}

std::size_t bytes_of(const Box& area) {
    return std::size_t{4} * std::size_t(area.width()) * std::size_t(area.height());
}

std::size_t bytes_of(Sprite sprite) { return bytes_of({0, 0, facts(sprite).width, facts(sprite).height}); }

// Pictures that were last drawn then, or before, can go.
std::uint64_t end_of_the_past(std::size_t most_kept) {
    std::vector<std::pair<std::uint64_t, std::size_t>> drawn;
    each_picture(
        [&](const Placed& placed) { drawn.emplace_back(placed.last_used, bytes_of(placed.patch.area)); });
    std::sort(drawn.begin(), drawn.end(), std::greater());
    std::size_t bytes = 0;
    for (const auto& [when, more] : drawn)
        if ((bytes += more) > most_kept) return std::min(when, canvas::frames() - 2);
    return 0;
}

void tidy_up(std::size_t most_kept, bool between_rooms) {
    const std::uint64_t past = end_of_the_past(most_kept);
    std::unordered_map<const Texture*, std::size_t> kept;
    each_picture([&](const Placed& placed) {
        if (placed.last_used > past) kept[placed.patch.texture] += bytes_of(placed.patch.area);
    });
    for (const Coming& one : coming) kept[one.patch.texture] += bytes_of(one.patch.area);
    const auto can_go = [&](const Page& page) {
        return page.is_shared() ? between_rooms && kept[&page.texture] < page.bytes() / 2
                                : kept[&page.texture] == 0;
    };
    std::unordered_set<const Texture*> gone;
    for (const auto& page : pages)
        if (can_go(*page)) gone.insert(&page->texture);
    each_picture([&](Placed& placed) {
        if (gone.contains(placed.patch.texture)) placed.patch = {};
    });
    if (gone.contains(letters.texture)) letters = {};
    std::size_t spare = 0;
    std::erase_if(pages, [&](const auto& page) {
        if (!gone.contains(&page->texture)) return false;
        // The next room needs some, too, and to add one is felt.
        if (page->is_shared() && (spare += page->bytes()) <= worth_keeping) {
            page->shelves.clear();
            page->free_from = white_size;
            return false;
        }
        canvas::free_texture(page->texture);
        return true;
    });
}

Placed& place_of(Sprite sprite, int frame) {
    if (sprite.key() != last_key || !last_frames) {
        last_frames = &sprites[sprite.key()];
        last_key = sprite.key();
    }
    std::vector<Placed>& frames = *last_frames;
    const auto number = static_cast<std::size_t>(frame);
    if (number >= frames.size()) frames.resize(number + 1);
    frames[number].last_used = canvas::frames();
    return frames[number];
}

auto find_coming(Sprite sprite, int frame) {
    return std::find_if(coming.begin(), coming.end(),
                        [&](const Coming& one) { return one.sprite == sprite && one.frame == frame; });
}

Picture make_here(Sprite sprite, int frame) {
    Picture made = make_picture(sprite, frame);
    multiply_by_opacity(made);
    return made;
}

// A large picture would be felt, so it comes in by strips, one a frame. True once all of it is there
bool come_in(Coming& one) {
    if (one.rows == 0) {
        if (one.begun) one.made = one.picture.get();
        const SpriteFacts& its = facts(one.sprite);
        if (one.made.width != its.width || one.made.height != its.height)
            one.made = make_here(one.sprite, one.frame);
    }
    const Picture& made = one.made;
    if (!has_own_page(made)) {
        one.patch = put(made);
        return true;
    }
    if (!one.patch.texture)
        one.patch = {&add_page(made.width, made.height).texture, {0, 0, made.width, made.height}};
    const int next = std::min(one.rows + std::max(1, large / made.width), made.height);
    canvas::fill_texture(*one.patch.texture, {0, one.rows, made.width, next},
                         &made.pixels[std::size_t(one.rows) * std::size_t(made.width)]);
    one.rows = next;
    return next == made.height;
}

const Patch& placed(Sprite sprite, int frame) {
    Placed& place = place_of(sprite, frame);
    if (place.patch.texture) return place.patch;
    const auto found = find_coming(sprite, frame);
    if (found == coming.end()) {
        place.patch = put(make_here(sprite, frame));
    } else {
        while (!come_in(*found)) {
        }
        place.patch = found->patch;
        coming.erase(found);
    }
    return place.patch;
}

// As many at once as there is memory for. The others wait.
void begin_wanted() {
    std::size_t bytes = 0;
    for (Coming& one : coming) {
        bytes += bytes_of(one.sprite);
        if (bytes > most_coming && &one != &coming.front()) return;
        if (!std::exchange(one.begun, true))
            one.picture = make_picture_aside(one.sprite, one.frame, multiply_by_opacity);
    }
}

void take_what_came() {
    begin_wanted();
    const auto ready = std::find_if(coming.begin(), coming.end(), [](const Coming& one) {
        return one.rows > 0 ||
               (one.begun && one.picture.wait_for(std::chrono::seconds(0)) == std::future_status::ready);
    });
    if (ready == coming.end() || !come_in(*ready)) return;
    place_of(ready->sprite, ready->frame).patch = ready->patch;
    coming.erase(ready);
}

// The picture that a large animation showed last
Placed* shown_last(Sprite sprite) {
    if (facts(sprite).width * facts(sprite).height <= large) return nullptr;
    Placed* last = nullptr;
    for (Placed& each : sprites[sprite.key()])
        if (each.patch.texture && (!last || each.last_used > last->last_used)) last = &each;
    return last;
}

}  // namespace

const Patch& frame(Sprite sprite, int frame) {
    if (hurried && !place_of(sprite, frame).patch.texture)
        if (Placed* last = shown_last(sprite)) {
            prepare(sprite, frame);
            last->last_used = canvas::frames();
            return last->patch;
        }
    return placed(sprite, frame);
}

void hurry(bool now) { hurried = now; }

void prepare(Sprite sprite, int frame) {
    if (place_of(sprite, frame).patch.texture || find_coming(sprite, frame) != coming.end()) return;
    if (coming.size() >= most_wanted) return;  // it is made when it is drawn
    coming.push_back({sprite, frame});
    begin_wanted();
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
    if (!letters.texture) {
        Picture all = letters_picture();
        multiply_by_opacity(all);
        letters = put(all);
    }
    return {letters.texture, letter_area(letter).moved(letters.area.left, letters.area.top)};
}

bool holds(Sprite sprite) {
    const auto found = sprites.find(sprite.key());
    if (found == sprites.end()) return false;
    const auto& frames = found->second;
    return frames.size() >= static_cast<std::size_t>(frame_count(sprite)) &&
           std::all_of(frames.begin(), frames.end(),
                       [](const Placed& placed) { return placed.patch.texture != nullptr; });
}

Texture& page() {
    for (const auto& page : pages)
        if (page->is_shared()) return page->texture;
    return add_shared_page().texture;
}

void forget_old() { tidy_up(worth_keeping, true); }

void begin_frame() {
    if (edition == picture_edition()) {
        take_what_came();
        std::size_t taken = 0;
        for (const auto& page : pages) taken += page->bytes();
        if (taken > most_bytes) tidy_up(most_bytes / 4 * 3, false);
        return;
    }
    edition = picture_edition();
    for (const auto& page : pages) canvas::free_texture(page->texture);
    for (auto& [key, frames] : lone)
        for (Texture& texture : frames) canvas::free_texture(texture);
    forget();
}

void forget() {
    last_frames = nullptr;
    coming.clear();
    letters = {};
    sprites.clear();
    lone.clear();
    pages.clear();
}

}  // namespace atlas
