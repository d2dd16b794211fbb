#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

// All files below a folder whose names end like this, in the order of their paths. A folder that can't be
// read gets a line in the log.
std::vector<std::filesystem::path> files_below(const std::string& folder, std::string_view ending);

// The text files below a folder that tell about something: those called so, and all that stand in folders
// called so. What is told about sounds stands in data/sounds/player.txt and data/levels/ruin/sounds.txt.
std::vector<std::filesystem::path> files_about(std::string_view subject, const std::string& folder);

// Where each name was described. Two people may give the same name to different things: the first one keeps
// it, and the other one is told.
class Descriptions {
  public:
    bool is_first(const std::string& name, const std::string& place);

  private:
    std::map<std::string, std::string> places_;
};
