#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What those say over whose heads somebody rolls. The first frame is silence.
namespace art {

namespace {

struct Remark {
    std::string_view word;
    const char* words;
};
constexpr Remark remarks[] = {{"aah", "AAAH!"},   {"left", "A BIT LEFT!"}, {"ooh", "OOOH!"},
                              {"more", "MORE!"},  {"perm", "MY PERM!"},    {"tickles", "THAT TICKLES!"},
                              {"eye", "MY EYE!"}, {"achoo", "ACHOO!"},     {"ear", "PARDON?"},
                              {"tilt", "TILT!"}};

void remark(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    for (const auto& [word, words] : remarks)
        if (m.says(word)) paint_speech(d, words, {4, 4}, 28, {60, m.height - 4});
}

const Table<Motif> pictures{{"ufo_remark", remark}};

}  // namespace

}  // namespace art
