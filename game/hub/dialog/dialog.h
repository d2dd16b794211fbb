#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "game/common/placed.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/sprites.h"
#include "runtime/draw.h"

struct obj_player;

// Talking: a box along the lower edge types a text, and goes on when player 1 presses jump. Everybody stands
// still meanwhile.

struct dialog_line {
    std::string line_text;
    Sprite line_portrait;             // above the text
    std::function<void()> line_func;  // when the line comes up, unless it is the first, and when the box
                                      // closes on it
};
dialog_line dialog_create(std::string text, Sprite portrait = {}, std::function<void()> func = {});

void do_dialog(std::vector<dialog_line> dialog);

// The same as steps of a scene
scene_entry cutscene_do_dialog(std::vector<dialog_line> dialog);
scene_entry cutscene_waitfor_dialog();

// Somebody lets nobody past to the right of x, until the story has taken a step.
void bar_way(double x, std::vector<dialog_line> refusal, std::string_view until = "");

// With line breaks, so that it fits into the box, or into whatever is so wide
std::string scr_calculate_text(std::string_view text);
std::string scr_separate_text(std::string_view text, const SpriteFont& font, int width);

struct obj_dialogcontroller : Instance {
    OBJECT(obj_dialogcontroller, Instance)
    obj_dialogcontroller() { depth = -500; }
    void step() override;
    void draw() override {}
    void draw_gui() override;
    void destroyed() override;

    void begin_line(std::size_t line);

    std::vector<dialog_line> dialog = std::vector<dialog_line>(1);  // never empty
    std::size_t currentdialog = 0;

  private:
    const dialog_line& line() const { return dialog[currentdialog]; }

    std::string currenttext;     // of the line, wrapped
    std::size_t currentpos = 0;  // so much of it has been typed
    int textbuffer = 0;          // frames to the next letter
};

// Talks to whoever stands before them and presses up.
struct obj_dialognpc : Actor {
    OBJECT(obj_dialognpc, Actor)
    explicit obj_dialognpc(Sprite sprite = spr_dialognpc, std::vector<dialog_line> lines = {})
        : dialog(std::move(lines)) {
        drawn_as(*this, sprite);
    }
    virtual void dialog_func() { do_dialog(dialog); }
    void listen_to(const obj_player& player);  // who stands before him

    std::vector<dialog_line> dialog;
};

// A text in a room
struct obj_text : Instance {
    OBJECT(obj_text, Instance)
    void settings(Settings& with) override;
    void draw() override;

    std::string text, font;        // "small": capitals only
    int xorigin = 1, yorigin = 1;  // which side or end of it stands at its place: 0 left or top, 1 the middle
    Color textcolor = c_white;
};
