/*
 * Keeps the pictures of sprites and letters on the graphics card, small ones together on pages and
 * large ones in textures of their own. frame() answers with a place, making the picture on the
 * spot if need be; prepare() puts it in a queue, from which begin_frame() starts work on the side
 * and takes in what is done, a limited amount at a time. frame() and letter() note when a picture
 * was last used, and forget_old() lets go by that. Patches point at textures, so a texture may go
 * only together with the patches on it.
 */
#include "runtime/gl_atlas.h"

#include <algorithm>
#include <chrono>
#include <future>
#include <list>
#include <unordered_map>
#include <utility>

#include "runtime/gl_letters.h"
#include "runtime/picture_aside.h"

namespace atlas {

namespace {

constexpr int page_size = 1024;  // a larger one would be felt when it is added
constexpr int white_size = 4;
constexpr std::size_t most_pages = 6, most_kept_pages = 4;  // when a room begins; the others are empty

// Pixels. A larger picture has a texture of its own.
constexpr int large = 512 * 256;
constexpr std::size_t most_large = std::size_t{72} << 20;     // bytes of these, all together
constexpr std::size_t worth_keeping = std::size_t{12} << 20;  // and when a room begins

// Pictures on their way
constexpr std::size_t most_wanted = 200;
constexpr int most_at_once = 16;
constexpr std::size_t most_coming = std::size_t{16} << 20;  // bytes
constexpr int most_a_frame = 1'000'000;                     // pixels

// Pictures stand on a page in rows, like books on shelves.
struct Shelf {
    // used is where the next picture begins; a shelf keeps the height of the first one put on it.
    int top, height, used;
};

struct Page {
    Texture texture;
    std::vector<Shelf> shelves;
    int free_from = white_size;
};

struct Placed {
    Patch patch;
    std::uint64_t last_used = 0;  // canvas::frames() when it was last drawn
};

// Pointers here and a list below keep each texture at its address while others come, go or are
// sorted, since patches point at them.
std::vector<std::unique_ptr<Page>> pages;                        // of small pictures
std::list<Texture> large_ones;                                   // each with one picture
std::unordered_map<std::uint64_t, std::vector<Placed>> sprites;  // by the sprite's key
std::unordered_map<std::uint64_t, std::vector<Texture>> lone;
Placed letters;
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
// When set, frame() may show an older picture of a large animation instead of waiting, and a
// picture that had to be made on the spot has others of its sprite prepared.
bool hurried = false;

// Many of the same are drawn one after another.
std::uint64_t last_key = 0;
// Points into sprites, whose entries stay put when it grows; forget() has to clear it along with
// them.
std::vector<Placed>* last_frames = nullptr;

Page& add_page() {
    Page& page = *pages.emplace_back(std::make_unique<Page>());
    page.texture = canvas::make_texture(page_size, page_size, nullptr);
    const std::vector<std::uint32_t> white(white_size * white_size, 0xffffffff);
    page.texture.white = {0, 0, white_size, white_size};
    canvas::fill_texture(page.texture, page.texture.white, white.data());
    return page;
}

bool find_place_on(Page& page, int width, int height, int& x, int& y) {
    Shelf* best = nullptr;
    // For a picture 40 high, shelves of 40 to 54 will do and the lowest wins; a taller one would
    // waste too much of the page.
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
    // A new page has room for whatever is_large() lets through: at most 1024 wide, and 4 + 1020 =
    // 1024 high.
    if (!page) find_place_on(*(page = &add_page()), width, height, x, y);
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
        // The 127 rounds to the nearest: 200 at alpha 128 gives 25727 / 255 = 100.
        const auto share = [&](int shift) { return ((pixel >> shift & 255u) * alpha + 127) / 255 << shift; };
        pixel = share(0) | share(8) | share(16) | alpha << 24;
    }
}

bool is_large(const Picture& picture) {
    const int width = picture.width + 2, height = picture.height + 2;
    // 600 by 200 has 120000 pixels and goes on a page; 1100 by 10 has far fewer but is wider than
    // one.
    return picture.width * picture.height > large || width > page_size || height > page_size - white_size;
}

template <class Visit>
void each_picture(Visit visit) {
    for (auto& [key, frames] : sprites)
        for (Placed& placed : frames)
            if (placed.patch.texture) visit(placed);
    if (letters.patch.texture) visit(letters);
}

std::size_t bytes_of(const Box& area) {
    return std::size_t{4} * std::size_t(area.width()) * std::size_t(area.height());
}

std::size_t bytes_of(Sprite sprite) { return bytes_of({0, 0, facts(sprite).width, facts(sprite).height}); }

// Those that were drawn longest ago go first, and none that was drawn in the last frame.
void let_go_of_large(std::size_t most_kept) {
    std::vector<Placed*> all;
    each_picture([&](Placed& placed) {
        // Pages have a white corner, so a texture without one belongs to a single picture.
        if (placed.patch.texture->white.empty()) all.push_back(&placed);
    });
    std::ranges::sort(all, std::greater(), &Placed::last_used);
    std::size_t bytes = 0;
    for (Placed* each : all) {
        // Those let go or spared stay in the sum, so nothing older fits again: of three with 5 MiB
        // each and 12 allowed, the oldest is over the limit.
        bytes += bytes_of(each->patch.area);
        // In frame 100, pictures last drawn in 99 or 100 stay whatever their size.
        if (bytes <= most_kept || each->last_used + 1 >= canvas::frames()) continue;
        canvas::free_texture(*each->patch.texture);
        // Compares with the patch, so the patch may be emptied only after this.
        std::erase_if(large_ones, [&](const Texture& texture) { return &texture == each->patch.texture; });
        each->patch = {};
    }
}

// An animation that is too large to be kept whole goes on in the place of what was drawn longest ago.
Patch add_large(const Picture& picture) {
    const Box all{0, 0, picture.width, picture.height};
    std::size_t bytes = 0;
    for (const Texture& one : large_ones) bytes += bytes_of({0, 0, one.width, one.height});
    Placed* oldest = nullptr;
    if (bytes > most_large)
        each_picture([&](Placed& placed) {
            if (placed.patch.texture->white.empty() && placed.patch.area == all &&
                (!oldest || placed.last_used < oldest->last_used))
                oldest = &placed;
        });
    // The texture changes owner without a new one being made; its old place is left empty, and
    // that picture has to be made again when it is next needed.
    if (oldest && oldest->last_used + 1 < canvas::frames()) return std::exchange(oldest->patch, {});
    let_go_of_large(most_large);
    large_ones.push_back(canvas::make_texture(picture.width, picture.height, nullptr));
    return {&large_ones.back(), all};
}

Patch put(const Picture& picture) {
    if (is_large(picture)) {
        const Patch own = add_large(picture);
        canvas::fill_texture(*own.texture, own.area, picture.pixels.data());
        return own;
    }
    const Patch place = find_place(picture.width + 2, picture.height + 2);
    canvas::fill_texture(*place.texture, place.area, with_rim(picture).data());
    return without_rim(place);
}

// The pages that were drawn longest ago are emptied for what is new.
void make_space_on_pages() {
    if (pages.size() <= most_kept_pages) return;
    std::unordered_map<const Texture*, std::uint64_t> used;
    each_picture([&](const Placed& placed) {
        std::uint64_t& last = used[placed.patch.texture];
        last = std::max(last, placed.last_used);
    });
    // Pages without a picture get 0 here and so come last. Just the pointers are moved, so patches
    // stay right.
    std::ranges::sort(pages, std::greater(), [&](const auto& page) { return used[&page->texture]; });
    for (std::size_t i = most_kept_pages; i < pages.size(); ++i)
        each_picture([&](Placed& placed) {
            if (placed.patch.texture == &pages[i]->texture) placed.patch = {};
        });
    for (; pages.size() > most_pages; pages.pop_back()) canvas::free_texture(pages.back()->texture);
    // The texture and its white corner are kept, and new pictures overwrite the rest. Of eight
    // pages four stay as they are, two are emptied and two freed.
    for (std::size_t i = most_kept_pages; i < pages.size(); ++i) *pages[i] = {pages[i]->texture, {}};
}

Placed& place_of(Sprite sprite, int frame) {
    if (sprite.key() != last_key || !last_frames) {
        last_frames = &sprites[sprite.key()];
        last_key = sprite.key();
    }
    std::vector<Placed>& frames = *last_frames;
    const auto number = static_cast<std::size_t>(frame);
    if (number >= frames.size())  // for all at once, so that each stays where it is
        frames.resize(std::max(number + 1, std::size_t(facts(sprite).frames)));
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

// A very large picture would be felt, so it comes in by strips. True once all of it is there
bool come_in(Coming& one) {
    if (one.rows == 0) {
        if (one.begun) one.made = one.picture.get();
        const SpriteFacts& its = facts(one.sprite);
        // Also true for a picture that was not begun, as nothing has been put into made yet.
        if (one.made.width != its.width || one.made.height != its.height)
            one.made = make_here(one.sprite, one.frame);
    }
    const Picture& made = one.made;
    if (!is_large(made)) {
        one.patch = put(made);
        return true;
    }
    if (!one.patch.texture) one.patch = add_large(made);
    // 2000 by 1200 comes in as rows 0 to 500, to 1000 and to 1200, one strip a call. It is at
    // least one row, so that it gets on at any width.
    const int next = std::min(one.rows + std::max(1, most_a_frame / made.width), made.height);
    canvas::fill_texture(*one.patch.texture, {0, one.rows, made.width, next},
                         &made.pixels[std::size_t(one.rows) * std::size_t(made.width)]);
    one.rows = next;
    return next == made.height;
}

// As many at once as there is memory for. The others wait.
void begin_wanted() {
    std::size_t bytes = 0;
    int begun = 0;
    for (Coming& one : coming) {
        bytes += bytes_of(one.sprite);
        // The first in the queue is begun whatever its size, or it would block the queue for good.
        // With 10, 5 and 5 MiB the third waits, as 20 is above 16.
        if (begun++ > 0 && (bytes > most_coming || begun > most_at_once)) return;
        if (!std::exchange(one.begun, true))
            one.picture = make_picture_aside(one.sprite, one.frame, multiply_by_opacity);
    }
}

void take_what_came() {
    begin_wanted();
    int left = most_a_frame;
    std::erase_if(coming, [&](Coming& one) {
        const bool ready = one.rows > 0 || (one.begun && one.picture.wait_for(std::chrono::seconds(0)) ==
                                                             std::future_status::ready);
        // Checked before taking, so the last one may go over: with 600000 pixels each, two are
        // taken and the third waits for a later frame.
        if (!ready || left <= 0) return false;
        // A picture that comes in by strips is charged in full for each of them.
        left -= facts(one.sprite).width * facts(one.sprite).height;
        if (!come_in(one)) return false;
        // Set once all rows are there, so a half-filled texture is not drawn.
        place_of(one.sprite, one.frame).patch = one.patch;
        return true;
    });
}

bool is_large(Sprite sprite) { return facts(sprite).width * facts(sprite).height > large; }

// Whoever sees the first picture of an animation soon sees the others.
void prepare_others(Sprite sprite, int frame) {
    const SpriteFacts& its = facts(sprite);
    // 64 by 64 gives 131072 / 4096 + 1 = 33, so up to 32 others; a large one gives 1 and brings
    // none.
    const int most = std::min(its.frames, large / (its.width * its.height) + 1);
    for (int next = 1; next < most; ++next) prepare(sprite, (frame + next) % its.frames);
}

const Patch& placed(Sprite sprite, int frame) {
    Placed& place = place_of(sprite, frame);
    place.last_used = canvas::frames();
    if (place.patch.texture) return place.patch;
    const auto found = find_coming(sprite, frame);
    if (found == coming.end()) {
        place.patch = put(make_here(sprite, frame));
        // Leaves place valid, because place_of() has already made room for all frames of this
        // sprite.
        if (hurried) prepare_others(sprite, frame);
    } else {
        // It is needed now, so this waits for the work on the side and takes all strips in one go.
        while (!come_in(*found)) {
        }
        place.patch = found->patch;
        coming.erase(found);
    }
    return place.patch;
}

// The picture that a large animation showed last
Placed* shown_last(Sprite sprite) {
    if (!is_large(sprite)) return nullptr;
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
            // Counts as drawn, so that its texture isn't taken for another picture while it stands
            // in.
            last->last_used = canvas::frames();
            return last->patch;
        }
    return placed(sprite, frame);
}

void hurry(bool now) { hurried = now; }

void prepare(Sprite sprite, int frame) {
    Placed& place = place_of(sprite, frame);
    // Counts as used, which helps a picture that is already there to outlast forget_old() until it
    // is drawn.
    place.last_used = canvas::frames();
    if (place.patch.texture || find_coming(sprite, frame) != coming.end()) return;
    if (coming.size() >= most_wanted) return;  // it is made when it is drawn
    coming.push_back({sprite, frame});
}

// Unlike those in sprites, these have no rim and their colours are not multiplied here. The
// reference holds until a higher frame of the same sprite makes the list grow.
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
    // True again after make_space_on_pages() has emptied their page.
    if (!letters.patch.texture) {
        Picture all = letters_picture();
        multiply_by_opacity(all);
        letters.patch = put(all);
    }
    letters.last_used = canvas::frames();
    const Patch& all = letters.patch;
    return {all.texture, letter_area(letter).moved(all.area.left, all.area.top)};
}

bool holds(Sprite sprite) {
    const auto found = sprites.find(sprite.key());
    if (found == sprites.end()) return false;
    const auto& frames = found->second;
    // A picture still on its way counts as missing.
    return frames.size() >= static_cast<std::size_t>(frame_count(sprite)) &&
           std::all_of(frames.begin(), frames.end(),
                       [](const Placed& placed) { return placed.patch.texture != nullptr; });
}

Texture& page() { return (pages.empty() ? add_page() : *pages.front()).texture; }

void forget_old() {
    let_go_of_large(worth_keeping);
    make_space_on_pages();
}

void begin_frame() {
    if (edition == picture_edition()) {
        take_what_came();
        return;
    }
    edition = picture_edition();
    // forget() merely drops the records, so the textures have to be freed before it.
    for (const auto& page : pages) canvas::free_texture(page->texture);
    for (Texture& texture : large_ones) canvas::free_texture(texture);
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
    large_ones.clear();
    pages.clear();
}

}  // namespace atlas
