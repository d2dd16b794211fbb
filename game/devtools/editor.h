#pragma once

#include <array>
#include <memory>
#include <string>
#include <vector>

#include "runtime/instance.h"

// Lays out a level inside the running game: one takes a thing from a list, clicks it into the room, and goes
// back and forth in what was done. Nothing of it is saved.

// Something that can be placed
struct editor_object_entry {
    std::string name;
    Sprite sprite_index;
    Kind object_index;
    double image_xoffset, image_yoffset;  // of its picture in a cell of the list
};

// Stands where the thing itself would
struct obj_fakeobject : Instance {
    OBJECT(obj_fakeobject, Instance)
    obj_fakeobject() { image_speed = 0.35; }

    Kind object = nullptr;
};

// Something that was done, and can be taken back and done again
struct Command {
    virtual ~Command() = default;
    virtual void Do() = 0;
    virtual void Undo() = 0;
    virtual void OnDelete() = 0;  // taken back for good
};

struct obj_editor : Instance {
    OBJECT(obj_editor, Instance)
    obj_editor();
    void create() override;
    void room_start() override;
    void step() override;
    void draw() override;
    void room_end() override;

    enum editor_category { scenery, enemies, triggers };
    std::array<std::vector<editor_object_entry>, 3> object_list;
    const editor_object_entry* object = nullptr;  // what a click places
    Ref<obj_fakeobject> selected;

    std::vector<std::unique_ptr<Command>> commandlist;
    std::size_t undone = 0;  // so many of them, from the end

    double zoom = 1;  // a greater one shows more of the room
    double mouse_xprevious = 0, mouse_yprevious = 0;
};
