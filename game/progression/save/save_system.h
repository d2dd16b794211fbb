#pragma once

#include <map>
#include <string>
#include <string_view>

#include "runtime/ini.h"
#include "runtime/instance.h"

// The progress of the save slot that is played. The whole slot file is in memory as one text: what is earned
// stands in it at once, and reaches the disk with the next save.

double quick_ini_read_real(std::string_view section, std::string_view key, double otherwise);
void quick_ini_write_real(std::string_view section, std::string_view key, double value);
Ini slot_ini();  // for several keys at once, or for texts; to be given back if something was written
void set_slot_ini(const Ini& ini);

bool story_flag(std::string_view key);  // has this step of the story been taken?
void set_story_flag(std::string_view key);
bool is_beaten(std::string_view level);  // it has a rank

// All of these return at once. What is asked for while a file is on its way has its turn after it.
void gamesave_async_load();  // the slot that global.currentsavefile names
void gamesave_async_save();
bool gamesave_delete(int slot);  // true, if nothing of it is left

std::string get_savefile_ini(int slot);

struct obj_savesystem : Instance {
    OBJECT(obj_savesystem, Instance)
    obj_savesystem();
    void create() override;
    void room_start() override;
    void file_done(int request, bool worked) override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}
    void draw_gui() override;
    void clean_up() override;

    void load(int slot);
    void save();
    bool forget(int slot);

    std::string ini_str;
    enum State { idle, saving, loading } state = idle;

  private:
    void start_transfer();
    void take_text(std::string_view text);
    void note_save(bool worked);

    int slot_of_text = 0;  // 0: no slot has been loaded yet
    int slot_to_load = 0;  // 0: none waits
    bool save_when_loaded = false;

    std::string text_on_disk;            // the slot's, as it was last read or saved
    std::map<int, std::string> unsaved;  // texts of slots that aren't known to be on the disk
    bool disk_failed = false;            // and the next try has to wait

    int request = 0, slot_on_its_way = 0;
    std::string text_on_its_way;

    double icon_alpha = 0, icon_index = 0;
};
