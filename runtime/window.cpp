#include "runtime/window.h"

#include <SDL.h>

#include <algorithm>
#include <csignal>

#include "runtime/gl_canvas.h"
#include "runtime/log.h"
#include "runtime/system_events.h"

namespace window {

namespace {

SDL_Window* shown = nullptr;
SDL_GLContext context = nullptr;
bool closing = false;

int wanted_width = gui_width, wanted_height = gui_height;
bool wanted_full = false;
int room_width = gui_width, room_height = gui_height;

canvas::Target frame;  // what is shown
canvas::Target room;   // what the room is drawn on, if that is not the frame itself
bool drawing_room = false;

// Where the window stands and how large it is. A full screen's is as large as the screen from the start:
// without a window manager, nobody would enlarge it.
SDL_Rect wanted_area() {
    SDL_Rect area{SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, wanted_width, wanted_height};
    if (wanted_full) SDL_GetDisplayBounds(shown ? std::max(0, SDL_GetWindowDisplayIndex(shown)) : 0, &area);
    return area;
}

void resize() {
    const SDL_Rect area = wanted_area();
    SDL_SetWindowSize(shown, area.w, area.h);
    SDL_SetWindowPosition(shown, area.x, area.y);
}

bool open_with(const std::string& title, int profile, int major, int minor) {
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, profile);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, major);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, minor);
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
    const Uint32 flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI |
                         (wanted_full ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
    const SDL_Rect area = wanted_area();
    shown = SDL_CreateWindow(title.c_str(), area.x, area.y, area.w, area.h, flags);
    if (shown) context = SDL_GL_CreateContext(shown);
    if (context && canvas::open(SDL_GL_GetProcAddress)) return true;
    if (context) SDL_GL_DeleteContext(context);
    if (shown) SDL_DestroyWindow(shown);
    context = nullptr, shown = nullptr;
    return false;
}

// Somebody closes the terminal that the game was started from. SDL ends it in peace only when it is
// interrupted or terminated.
void end_with_terminal() {
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

// The largest area of the game's proportions in the middle of a window
Box picture_area(int width, int height) {
    const double scale = std::min(double(width) / gui_width, double(height) / gui_height);
    const int across = std::max(1, int(gui_width * scale + 0.5)),
              down = std::max(1, int(gui_height * scale + 0.5));
    const int left = (width - across) / 2, top = (height - down) / 2;
    return {left, top, left + across, top + down};
}

}  // namespace

bool open(const std::string& title) {
    if (shown) return true;
    closing = false;
    if (!SDL_WasInit(SDL_INIT_VIDEO) && SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
        log_line(concat("No window: ", SDL_GetError()));
        return false;
    }
    end_with_terminal();
    if (!open_with(title, SDL_GL_CONTEXT_PROFILE_CORE, 3, 3) &&
        !open_with(title, SDL_GL_CONTEXT_PROFILE_ES, 3, 0)) {
        announce(concat("There is no OpenGL 3.3 or ES 3.0 here: ", SDL_GetError()));
        return false;
    }
    SDL_GL_LoadLibrary(nullptr);  // once more than it is unloaded; see close
    SDL_GL_SetSwapInterval(1);
    return true;
}

void close() {
    if (!shown) return;
    canvas::close();
    SDL_GL_DeleteContext(context);
    SDL_DestroyWindow(shown);
    context = nullptr, shown = nullptr;
    // The connection to the display and the graphics driver stay for the next window: some displays don't
    // take a new connection at once, and some drivers lose memory whenever they are unloaded.
}

void announce(const std::string& text) {
    log_line(text);
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, "Vornhald", text.c_str(), nullptr);
}
bool is_open() { return shown != nullptr; }

bool poll() {
    if (!shown) return !closing;
    for (SDL_Event event; SDL_PollEvent(&event);) {
        if (event.type == SDL_QUIT) closing = true;
        // A phone took the graphics memory away in the background.
        if (event.type == SDL_RENDER_DEVICE_RESET) {
            canvas::close();
            canvas::open(SDL_GL_GetProcAddress);
        }
        input::take(event);
    }
    return !closing;
}

void begin_frame() {
    if (!canvas::is_open()) return;
    canvas::begin_frame();
    if (frame.lost() && !canvas::make(frame, gui_width, gui_height, true)) return;
    drawing_room = room_width != gui_width || room_height != gui_height;
    if (drawing_room &&
        (room.lost() || room.texture.width != room_width || room.texture.height != room_height))
        drawing_room = canvas::make(room, room_width, room_height, true);
    canvas::begin(drawing_room ? room : frame);
    canvas::clear(c_black, 1);
    canvas::set_area(0, 0, gui_width, gui_height, 0);
}

void begin_gui() {
    if (!canvas::drawing()) return;
    if (drawing_room) {
        canvas::end(room);
        canvas::show(room, frame, {0, 0, gui_width, gui_height});
        canvas::begin(frame);
        drawing_room = false;
    }
    canvas::set_area(0, 0, gui_width, gui_height, 0);
}

void end_frame() {
    if (!canvas::drawing()) return;
    begin_gui();
    canvas::end(frame);
    int across = 0, down = 0;
    SDL_GL_GetDrawableSize(shown, &across, &down);
    if (across > 0 && down > 0) canvas::show(frame, canvas::window(across, down), picture_area(across, down));
    canvas::end_frame();
    SDL_GL_SwapWindow(shown);
}

Picture shot() { return frame.lost() || !canvas::is_open() ? Picture{} : canvas::pixels(frame); }

void set_size(int width, int height) {
    wanted_width = std::max(1, width), wanted_height = std::max(1, height);
    if (shown && !wanted_full) resize();  // leaving a full screen does it, too
}

void set_full_screen(bool full) {
    if (wanted_full == full) return;
    wanted_full = full;
    if (!shown) return;
    if (full) resize();
    SDL_SetWindowFullscreen(shown, full ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
    if (!full) resize();
}

int width() {
    int width = wanted_width;
    if (shown) SDL_GetWindowSize(shown, &width, nullptr);
    return width;
}

int height() {
    int height = wanted_height;
    if (shown) SDL_GetWindowSize(shown, nullptr, &height);
    return height;
}

void set_surface_size(int width, int height) {
    if (width <= 0 || height <= 0) return;
    const double shrink = std::min({1.0, 2.0 * gui_width / width, 2.0 * gui_height / height});
    room_width = std::max(1, int(width * shrink)), room_height = std::max(1, int(height * shrink));
}

Point to_gui(double x, double y) {
    const Box area = picture_area(width(), height());
    return {(x - area.left) * gui_width / area.width(), (y - area.top) * gui_height / area.height()};
}

System system() {
    const std::string name = SDL_GetPlatform();
    return name == "Linux"      ? System::linux_
           : name == "Windows"  ? System::windows
           : name == "Mac OS X" ? System::mac
           : name == "Android"  ? System::android
           : name == "iOS"      ? System::ios
                                : System::other;
}

}  // namespace window
