/*
 * Collects data files from a folder and those below it, narrows them to a subject, and keeps track
 * of where each name was first described.
 */
#include "runtime/data_files.h"

#include <algorithm>

#include "runtime/log.h"

static void find_below(const std::filesystem::path& folder, std::string_view ending,
                       std::vector<std::filesystem::path>& files) {
    std::error_code trouble;
    for (const auto& entry : std::filesystem::directory_iterator(folder, trouble))
        if (entry.is_directory() && !entry.is_symlink())
            find_below(entry.path(), ending, files);
        else if (entry.path().filename().string().ends_with(ending))
            files.push_back(entry.path());
    if (trouble) log_line(concat(folder.string(), " can't be read: ", trouble.message()));
}

std::vector<std::filesystem::path> files_below(const std::string& folder, std::string_view ending) {
    std::vector<std::filesystem::path> files;
    find_below(folder, ending, files);
    // Directories are listed in no fixed order; sorting makes it the same everywhere.
    std::sort(files.begin(), files.end());
    return files;
}

std::vector<std::filesystem::path> files_about(std::string_view subject, const std::string& folder) {
    std::vector<std::filesystem::path> files = files_below(folder, ".txt");
    std::erase_if(files, [&](const std::filesystem::path& file) {
        // For the subject door, door.txt and door/a.txt stay, but door/old/a.txt goes.
        return file.stem() != subject && file.parent_path().filename() != subject;
    });
    return files;
}

bool Descriptions::is_first(const std::string& name, const std::string& place) {
    // emplace() leaves a known entry alone, so later messages still name the first place.
    const auto [known, is_new] = places_.emplace(name, place);
    if (!is_new) log_line(concat(place, ": ", name, " is described already, in ", known->second));
    return is_new;
}
