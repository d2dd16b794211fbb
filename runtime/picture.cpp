/*
 * Turns a sprite and a frame number into pixels: cut from the sprite's PNG strip in the folder,
 * else painted by the painter, else a striped placeholder. picture_of keeps its results, while
 * make_picture makes a new picture at each call and make_picture_aside makes one on another
 * thread. The folder, the painter, the kept pictures and the last strip are shared without a lock,
 * so the task on the other thread works with copies taken before it starts. A new folder or
 * painter drops everything kept and raises the edition.
 */
#include "runtime/picture.h"

#include <algorithm>
#include <bit>
#include <cstring>
#include <fstream>
#include <memory>
#include <unordered_map>

#include "runtime/log.h"
#include "runtime/picture_aside.h"

#define STB_IMAGE_STATIC
#define STB_IMAGE_IMPLEMENTATION
#define STBI_ONLY_PNG
#include <stb/stb_image.h>

#define STB_IMAGE_WRITE_STATIC
#define STB_IMAGE_WRITE_IMPLEMENTATION
#include <stb/stb_image_write.h>

static_assert(std::endian::native == std::endian::little, "pixels lie in memory as red, green, blue, alpha");

namespace {

std::string folder;
Painter painter = nullptr;
unsigned edition = 1;
std::unordered_map<std::uint64_t, std::unordered_map<int, Picture>> kept;  // by sprite's key and frame

// Frames are asked for one after another, so the strip that was read last is most likely the next one's too.
struct Strip {
    Sprite sprite;
    Picture picture;
} strip;

std::string strip_file(const SpriteFacts& sprite) { return folder + "/" + sprite.name + ".png"; }

bool is_strip_of(const SpriteFacts& sprite, const Picture& read) {
    return read.width == sprite.width * sprite.frames && read.height == sprite.height;
}

Picture cut_out(const Picture& strip, const SpriteFacts& sprite, int frame) {
    Picture picture(sprite.width, sprite.height);
    // With frames 16 wide in a strip 64 wide, row 2 of frame 3 begins at pixel 2 * 64 + 3 * 16 =
    // 176.
    for (int y = 0; y < sprite.height; ++y)
        std::copy_n(&strip.pixels[std::size_t(y) * std::size_t(strip.width) +
                                  std::size_t(frame) * std::size_t(sprite.width)],
                    sprite.width, &picture.at(0, y));
    return picture;
}

const Picture& strip_of(const SpriteFacts& sprite, Sprite name) {
    if (strip.sprite == name) return strip.picture;
    // The sprite is noted before its file is read, so a missing or ill-sized strip stays here as
    // an empty picture and isn't read again for the sprite's next frame.
    strip = {name, {}};
    if (folder.empty()) return strip.picture;
    const std::string path = strip_file(sprite);
    strip.picture = load_png(path);
    const Picture& read = strip.picture;
    if (read.width > 0 && !is_strip_of(sprite, read)) {
        log_once(concat(path, " is ", read.width, " × ", read.height, " pixels, but ", sprite.frames,
                        " frames of ", sprite.width, " × ", sprite.height, " are needed"));
        strip.picture = {};
    }
    return strip.picture;
}

int wrapped(int frame, const SpriteFacts& sprite) {
    const int count = std::max(1, sprite.frames);
    // The remainder of a negative number is negative: of 4 frames, -1 gives -1, and adding 4 makes
    // it 3. The second remainder brings 5, by then 1 + 4, back to 1.
    return (frame % count + count) % count;
}

Picture placeholder(int width, int height) {
    constexpr std::uint32_t magenta = 0xffff00ff, dark = 0xff302030;
    Picture picture(width, height);
    // x + y is the same along a diagonal: sums 0 to 3 are dark, 4 to 7 magenta, and so on.
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) picture.at(x, y) = (x + y) / 4 % 2 ? magenta : dark;
    return picture;
}

}  // namespace

bool save_png(const Picture& picture, const std::string& path) {
    std::string file;
    const auto append = [](void* to, void* bytes, int count) {
        static_cast<std::string*>(to)->append(static_cast<const char*>(bytes), std::size_t(count));
    };
    // The PNG is built in memory first, so an empty picture or a failed encoding leaves a file
    // already at path untouched. The flush lets a failed write show in the result.
    const bool worked = picture.width > 0 && picture.height > 0 &&
                        stbi_write_png_to_func(append, &file, picture.width, picture.height, 4,
                                               picture.pixels.data(), picture.width * 4) != 0 &&
                        (std::ofstream(path, std::ios::binary) << file).flush();
    if (!worked) log_line(concat(path, " can't be written"));
    return worked;
}

Picture load_png(const std::string& path) {
    int width = 0, height = 0, channels = 0;
    const std::unique_ptr<stbi_uc, void (*)(void*)> pixels(
        stbi_load(path.c_str(), &width, &height, &channels, 4), stbi_image_free);
    if (!pixels) return {};
    Picture picture(width, height);
    std::memcpy(picture.pixels.data(), pixels.get(), picture.pixels.size() * 4);
    return picture;
}

Picture make_picture(Sprite name, int frame) {
    const SpriteFacts& sprite = facts(name);
    const int width = std::max(1, sprite.width), height = std::max(1, sprite.height);
    frame = wrapped(frame, sprite);
    if (const Picture& all = strip_of(sprite, name); !all.pixels.empty()) return cut_out(all, sprite, frame);
    Picture painted = painter ? painter(sprite, frame) : Picture{};
    if (painted.width == width && painted.height == height) return painted;
    log_once(concat("There is no picture of ", name.name()));
    return placeholder(width, height);
}

std::future<Picture> make_picture_aside(Sprite name, int frame, void (*finish)(Picture&)) {
    const SpriteFacts& sprite = facts(name);
    // The future of std::async waits in its destructor, so dropping it blocks until the task is
    // done.
    return std::async(std::launch::async, [sprite, finish, frame = wrapped(frame, sprite),
                                           file = folder.empty() ? "" : strip_file(sprite), paint = painter] {
        const Picture strip = load_png(file);
        Picture made;
        if (strip.pixels.empty())
            made = paint ? paint(sprite, frame) : Picture{};
        else if (is_strip_of(sprite, strip))
            made = cut_out(strip, sprite, frame);
        // finish gets an empty picture if the strip has the wrong size, or if there is neither
        // strip nor painter; no placeholder is made here.
        finish(made);
        return made;
    });
}

const Picture& picture_of(Sprite sprite, int frame) {
    frame = wrapped(frame, facts(sprite));
    auto& frames = kept[sprite.key()];
    const auto found = frames.find(frame);
    if (found != frames.end()) return found->second;
    Picture made = make_picture(sprite, frame);  // may keep others meanwhile
    // Elements of an unordered_map stay in place as it grows, so the returned reference holds
    // until the pictures are forgotten.
    return frames.emplace(frame, std::move(made)).first->second;
}

static void forget_pictures() {
    kept.clear();
    strip = {};
    ++edition;
}

void set_picture_folder(const std::string& path) {
    folder = path;
    forget_pictures();
}

void set_painter(Painter next) {
    painter = std::move(next);
    forget_pictures();
}

unsigned picture_edition() { return edition; }
