/*
 * Draws the editor's buttons over the room and passes clicks to them. Three stand at the top; a
 * menu button opens a column of text buttons, and the one for objects also a list of pictures. One
 * function, called each step, finds the button under the mouse, closes what the click leaves
 * behind and then flips the button's selected mark, which leads to OnSelect or OnDeselect. What a
 * menu opened points back to it through menu, and by that it is found again for closing. A click
 * in the list sets the editor's object.
 */
#include "game/devtools/editor_buttons.h"

#include <algorithm>
#include <span>

#include "game/devtools/editor.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/input.h"

namespace {

SPRITE(spr_bigbutton);
SPRITE(spr_textbutton);
SPRITE(spr_objectlist);
SPRITE(spr_editorfile);
SPRITE(spr_editorsettings);
SPRITE(spr_editorobjects);
SPRITE(spr_editorfont);

constexpr double cell = 64;  // of the list, and of the buttons at the top
constexpr double row_height = 24, column_margin = 32;
constexpr double scroll_speed = 32;

const SpriteFont& editorfont() {
    static const SpriteFont font(spr_editorfont, "ABCDEFGHIJKLMNOPQRSTUVWXYZ!.:?1234567890", true, -2);
    return font;
}

// Lies over the room, in pixels of the GUI layer. A click selects it, and the next one lets go of it.
struct obj_button : Instance {
    OBJECT(obj_button, Instance)
    obj_button() {
        sprite_index = spr_bigbutton;
        image_speed = 0;
        depth = -100;
    }
    // If false, the click is swallowed: no button changes, and the room behind doesn't get it
    // either.
    virtual bool takes_click() const { return true; }
    // Both are called when selected already has its new value.
    virtual void OnSelect() {}
    virtual void OnDeselect() {}
    void draw() override {}
    void draw_gui() override {
        draw::sprite_stretched(sprite_index, frame(), x, y, sprite_width(), sprite_height(), c_white,
                               alpha());
        if (spr_icon) draw::sprite(spr_icon, frame(), x, y, {.alpha = alpha()});
    }

    // The number of the picture; selected goes before hovered.
    int frame() const { return selected ? 2 : hovered ? 1 : 0; }
    // Looks alone: takes_click doesn't ask for does_something.
    double alpha() const { return does_something ? 1 : 0.4; }

    Sprite spr_icon;
    bool selected = false, hovered = false;
    bool does_something = true;  // else it looks switched off
    int buttonid = 0;            // its row in the column
    Ref<obj_button> menu;        // that has opened it
};

struct obj_textbutton : obj_button {
    OBJECT(obj_textbutton, obj_button)
    obj_textbutton() { sprite_index = spr_textbutton; }
    void draw_gui() override {
        parent::draw_gui();
        draw::text(editorfont(), x + 6, y + row_height / 2, label,
                   {.valign = Valign::middle, .alpha = alpha()});
    }

    std::string label;
};

// Opens a column of buttons below itself.
struct EditorMenu : obj_button {
    OBJECT(EditorMenu, obj_button)
    void OnDeselect() override {
        // Takes away all that names this menu as its own, the object list as well as the column.
        with<obj_button>([&](obj_button& button) {
            if (button.menu == *this) instance_destroy(button);
        });
    }

    template <class Row>
    void create_buttons_array(const std::vector<std::string>& labels) {
        // The widest label sets the width of all rows, so the column has a straight edge and any
        // of its buttons can tell how wide it is.
        int width = 0;
        for (const std::string& label : labels) width = std::max(width, editorfont().width(label));
        for (std::size_t row = 0; row < labels.size(); ++row) {
            auto& button = instance_create<Row>(0, cell + double(row) * row_height);
            // The button is new and still unscaled, so this is wanted size over own size: with a
            // label of 100 and a picture 66 wide it is 132 / 66 = 2.
            button.image_xscale = (width + column_margin) / button.sprite_width();
            button.image_yscale = row_height / button.sprite_height();
            button.label = labels[row];
            button.buttonid = int(row);
            button.menu = *this;
        }
    }
};

// The files: there are none yet

struct obj_filebutton : obj_textbutton {
    OBJECT(obj_filebutton, obj_textbutton)
    obj_filebutton() { does_something = false; }
};

struct obj_filemenu : EditorMenu {
    OBJECT(obj_filemenu, EditorMenu)
    obj_filemenu() { spr_icon = spr_editorfile; }
    void OnSelect() override { create_buttons_array<obj_filebutton>({"SAVE", "LOAD LEVEL", "EXIT EDITOR"}); }
};

// What can be placed

struct obj_objectlist : obj_button {
    OBJECT(obj_objectlist, obj_button)
    obj_objectlist() { sprite_index = spr_objectlist; }

    // The picture must be at least one cell wide, because the rows are divided by this.
    int columns() const { return int(sprite_width() / cell); }
    double scroll_ymax() const {
        // Rounded up to whole rows: with 10 columns, 75 entries need (75 + 9) / 10 = 8 rows, or
        // 512 pixels. A list 384 high can then scroll by 128, and one that fits by 0.
        const int rows = (int(object_list.size()) + columns() - 1) / columns();
        return std::max(0.0, rows * cell - sprite_height());
    }
    // Measured from the list's own corner. With 10 columns entry 13 lies at 192 across and 64
    // down, moved up by what was scrolled.
    Point corner_of(int entry) const {
        return {entry % columns() * cell, entry / columns() * cell + scroll_y};
    }
    int hovered_object() const {  // -1: none
        // Cells that are scrolled out of sight can't be met, since the list has to be under the
        // mouse first. The lines between cells belong to none.
        for (int entry = 0; hovered && entry < int(object_list.size()); ++entry) {
            const Point corner = corner_of(entry);
            const double across = input::mouse_x() - x - corner.x, down = input::mouse_y() - y - corner.y;
            if (across > 0 && across < cell && down > 0 && down < cell) return entry;
        }
        return -1;
    }

    bool takes_click() const override { return hovered_object() >= 0; }
    void OnSelect() override {
        // The index can't be -1, because takes_click has let through clicks on an entry alone. The
        // pointer leads into the editor's own list and outlasts this button.
        first<obj_editor>()->object = &object_list[std::size_t(hovered_object())];
        // OnDeselect is called directly here, so the mark has to be cleared by hand; otherwise the
        // next click on the menu would close it instead of opening it. The call also destroys this
        // list and therefore comes last.
        menu->selected = false;
        menu->OnDeselect();
    }
    void step() override {
        if (hovered)
            scroll_y = std::clamp(scroll_y + sign(input::mouse_wheel()) * scroll_speed, -scroll_ymax(), 0.0);
    }

    void draw_gui() override {
        draw::sprite(sprite_index, 0, x, y);
        // Entries are drawn from the surface's corner and cut off at its edges, so half-scrolled
        // rows don't stick out. Name and scroll bar come afterwards, in GUI pixels on top.
        surface.begin();
        draw::clear(c_black, 0);
        for (int entry = 0; entry < int(object_list.size()); ++entry) draw_entry(entry);
        surface.end();
        surface.draw(x, y);
        if (const int entry = hovered_object(); entry >= 0) draw_name(entry);
        if (scroll_ymax() > 0) draw_scroll_bar();
    }
    void draw_entry(int number) const {
        const editor_object_entry& entry = object_list[std::size_t(number)];
        const Point corner = corner_of(number);
        if (number == hovered_object()) draw::sprite(spr_bigbutton, 1, corner.x, corner.y);
        const SpriteFacts& picture = facts(entry.sprite_index);
        // Shrinks and never enlarges: a picture of 128 by 64 gets 0.5, one of 32 by 32 stays as it
        // is.
        const double scale = std::min({1.0, cell / picture.width, cell / picture.height});
        draw::sprite(entry.sprite_index, 0, corner.x + entry.image_xoffset, corner.y + entry.image_yoffset,
                     {.xscale = scale, .yscale = scale});
    }
    void draw_name(int entry) const {
        const Point corner = corner_of(entry);
        // Just below the cell, but kept inside the list: in one 384 high, a cell at 320 would give
        // 396 and gets 372.
        const double below = std::min(corner.y + cell + 12, sprite_height() - 12.0);
        draw::text(editorfont(), x + corner.x + cell / 2, y + below, object_list[std::size_t(entry)].name,
                   {.align = Align::center, .valign = Valign::middle});
    }
    void draw_scroll_bar() const {
        // The share of the rows in sight. At 384 high with 128 to scroll it is 0.75, so the bar is
        // 288 long; scrolled to the end it starts 96 lower and ends at the bottom edge.
        const double shown = sprite_height() / (sprite_height() + scroll_ymax());
        const double top = y - scroll_y * shown, right = x + sprite_width();
        draw::rectangle(right - 8, top, right, top + sprite_height() * shown, c_white);
    }

    // Only a view of one of the editor's vectors, which has to outlive it.
    std::span<const editor_object_entry> object_list;
    double scroll_y = 0;  // pixels; upwards it is negative
    Surface surface{640, 384};
};

struct obj_categorybutton : obj_textbutton {
    OBJECT(obj_categorybutton, obj_textbutton)
    void OnSelect() override;
};

struct obj_objectmenu : EditorMenu {
    OBJECT(obj_objectmenu, EditorMenu)
    obj_objectmenu() { spr_icon = spr_editorobjects; }
    void OnSelect() override {
        // The labels follow the order of editor_category, because a button's row serves as the
        // index into the editor's lists.
        create_buttons_array<obj_categorybutton>({"SCENERY", "ENEMIES", "TRIGGERS"});
        // Right beside the column, so the buttons have to exist before their width is asked.
        auto& list = instance_create<obj_objectlist>(first<obj_categorybutton>()->sprite_width(), cell);
        list.menu = *this;
        list.object_list = first<obj_editor>()->object_list[selectedid];
        with<obj_categorybutton>(
            [&](obj_categorybutton& button) { button.selected = button.buttonid == int(selectedid); });
    }

    // Stays when the menu closes, as the menu button itself isn't destroyed.
    std::size_t selectedid = 0;  // the category shown last
};

void obj_categorybutton::OnSelect() {
    auto& list = *first<obj_objectlist>();
    auto& category = first<obj_objectmenu>()->selectedid;
    category = std::size_t(buttonid);
    list.object_list = first<obj_editor>()->object_list[category];
    // The new category may have fewer rows, and the old offset could lie beyond its end.
    list.scroll_y = 0;
}

}  // namespace

// The column and the list open below y = cell, so these three stay reachable.
void scr_editor_init_buttons() {
    instance_create<obj_filemenu>(0, 0);
    auto& settings = instance_create<obj_button>(cell, 0);
    settings.spr_icon = spr_editorsettings;
    settings.does_something = false;
    instance_create<obj_objectmenu>(cell * 2, 0);
}

bool scr_editor_update_buttons() {
    // Buttons lie in GUI pixels, so the mouse is taken as it is and not turned into a place in the
    // room.
    auto* under =
        static_cast<obj_button*>(collision_point(input::mouse_x(), input::mouse_y(), kind_of<obj_button>));
    with<obj_button>([&](obj_button& button) { button.hovered = &button == under; });
    if (!input::mouse_pressed(input::Mouse::left) || (under && !under->takes_click())) return under;

    // Only one menu is open at a time.
    with<obj_button>([&](obj_button& button) {
        // Spares the clicked button and the menu it belongs to, or a click in a column would
        // destroy the column first. Its neighbours do lose their mark, so one category at most is
        // lit. A click beside all buttons closes everything.
        if (&button == under || (under && under->menu == button)) return;
        if (std::exchange(button.selected, false)) button.OnDeselect();
    });
    if (under) {
        // Flipped after the others are closed: a second click on an open menu closes it.
        under->selected = !under->selected;
        under->selected ? under->OnSelect() : under->OnDeselect();
    }
    return under;
}
