#pragma once

// What a level's points are worth

void set_rank_thresholds();         // as a room starts: a level's first room knows what its S takes
void set_custom_rank_thresholds();  // for a level made in the editor

enum class Rank { D, C, B, A, S, P };

struct RankReached {
    Rank rank;
    double progress;  // toward the next one, 0 to 1
};
RankReached rank_reached(double points);
