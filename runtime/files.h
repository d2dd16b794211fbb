#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "runtime/ini.h"

// The player's own files: settings and saves. They lie in the user's data folder and are named without a path.
// A write goes to a temporary file, is flushed to disk and renamed over the old one, which is kept as <name>.old.
namespace files {

std::string folder();
void set_folder(const std::string& path);  // tests keep theirs apart

bool exists(std::string_view name);
bool remove(std::string_view name);  // the kept old one too
std::optional<std::string> read(std::string_view name);  // nothing, if it is missing or can't be read
bool write(std::string_view name, std::string_view text);

// Settings. A damaged file is set aside as <name>.damaged, with a line in the log, and the kept old one is read
// in its place if that is sound.
Ini read_ini(std::string_view name);
bool write_ini(std::string_view name, const Ini& ini);

// Whole files, read and written while the game goes on. The answer reaches every instance's file_done in a later
// frame, and the text of a load is there until that frame ends.
int start_load(std::string_view name);
int start_save(std::string_view name, std::string text);
const std::string& loaded_text(int request);
bool busy();
void finish_all();  // waits, at the game's end

struct Result {
    int request;
    bool worked;
};
bool next_result(Result& result);  // for the frame loop

}  // namespace files
