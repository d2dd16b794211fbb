#pragma once

#include <string>
#include <string_view>

#include "game/rehearsal/level_run.h"

// Plays the way to the pillar and home with a partner who does that (see Partner::join). A line for each
// place where one of them isn't to be seen for long, and for the one where the way ends, if it doesn't lead
// home.
struct PartnerReport {
    std::string said;
    bool got_home = false;
};
PartnerReport run_with_partner(const LevelRun& run, std::string_view does);
