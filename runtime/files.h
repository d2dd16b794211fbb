#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "runtime/ini.h"

// The player's own files: settings and saves. They lie in the user's data folder and are named without a
// path; any other name is refused.
//
// A write never leaves half a file, whenever the game or the machine dies, and keeps the text before it as
// <name>.old. A file that is damaged is never taken for an empty one and never overwritten: it is kept as
// <name>.damaged, with a line in the log, and the old text is read in its place if that is sound.
namespace files {

std::string folder();
void set_folder(const std::string& path);  // tests keep theirs apart

// Until the process ends. False: another game has claimed it, and the two would undo each other's saves.
bool claim_folder();

bool exists(std::string_view name);
bool remove(std::string_view name);  // the kept old text too; true, if nothing of it is left
std::optional<std::string> read(std::string_view name);  // nothing, if it is missing or can't be read
bool write(std::string_view name, std::string_view text);

Ini read_ini(std::string_view name);
bool write_ini(std::string_view name, const Ini& ini);

// Whole files, read and written in this order while the game goes on. The answer reaches every instance's
// file_done in a later frame, and the text of a load is there until that frame ends. All of the above waits
// for what was started here.
using Check = bool (*)(std::string_view text);
int start_load(std::string_view name, Check is_sound = Ini::is_sound);
int start_save(std::string_view name, std::string text);
const std::string& loaded_text(int request);
bool busy();        // an answer is still to come
void finish_all();  // waits until all is on disk; the answers still come

struct Result {
    int request;
    bool worked;  // a load that had to take the old text did
};
bool next_result(Result& result);  // for the frame loop, which asks until there is none

}  // namespace files
