#include "runtime/data_files.h"

#include <algorithm>

#include "runtime/log.h"

std::vector<std::filesystem::path> files_below(const std::string& folder, std::string_view ending) {
    std::vector<std::filesystem::path> files;
    std::error_code missing;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder, missing))
        if (entry.path().filename().string().ends_with(ending)) files.push_back(entry.path());
    if (missing) log_line(concat(folder, " can't be read: ", missing.message()));
    std::sort(files.begin(), files.end());
    return files;
}

std::vector<std::filesystem::path> files_about(std::string_view subject, const std::string& folder) {
    std::vector<std::filesystem::path> files = files_below(folder, ".txt");
    std::erase_if(files, [&](const std::filesystem::path& file) {
        return file.stem() != subject && file.parent_path().filename() != subject;
    });
    return files;
}

bool Descriptions::is_first(const std::string& name, const std::string& place) {
    const auto [known, is_new] = places_.emplace(name, place);
    if (!is_new) log_line(concat(place, ": ", name, " is described already, in ", known->second));
    return is_new;
}
