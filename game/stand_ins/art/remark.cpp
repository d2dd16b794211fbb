#include <cctype>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What an obj_witness says: spr_remark_a_bit_left shows nothing, and then A BIT LEFT! With _q at its end it
// asks, and with _gone he says it as soon as what he minds isn't there any more.
namespace art {

namespace {

void remark(Drawing& d, const Moment& m) {
    constexpr std::string_view beginning = "spr_remark_";
    std::string words{m.name.substr(beginning.size())};
    const auto cut_off = [&](std::string_view ending) {
        if (!words.ends_with(ending)) return false;
        words.resize(words.size() - ending.size());
        return true;
    };
    const bool when_gone = cut_off("_gone"), from_above = cut_off("_above"), question = cut_off("_q");
    if (when_gone == (m.frame > 0)) return;
    for (char& letter : words) letter = letter == '_' ? ' ' : static_cast<char>(std::toupper(letter));
    paint_speech(d, words + (question ? "?" : "!"), {4, from_above ? 55.0 : 4.0}, 28,
                 {60, from_above ? 4 : m.height - 4});
}

const Table<Motif> pictures{{"spr_remark", remark}};

}  // namespace

}  // namespace art
