#include <cctype>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What an obj_witness says: spr_remark_a_bit_left shows nothing, and then A BIT LEFT! With _q at its end it
// asks, and with _gone he says it as soon as what he minds isn't there any more.
namespace art {

namespace {

void remark(Drawing& d, const Moment& m) {
    constexpr std::string_view beginning = "spr_remark_", asks = "_q", above = "_above", gone = "_gone";
    std::string words{m.name.substr(beginning.size())};
    const bool when_gone = words.ends_with(gone);
    if (when_gone == (m.frame > 0)) return;
    if (when_gone) words.resize(words.size() - gone.size());
    const bool from_above = words.ends_with(above);
    if (from_above) words.resize(words.size() - above.size());
    const bool question = words.ends_with(asks);
    if (question) words.resize(words.size() - asks.size());
    for (char& letter : words) letter = letter == '_' ? ' ' : static_cast<char>(std::toupper(letter));
    paint_speech(d, words + (question ? "?" : "!"), {4, from_above ? 55.0 : 4.0}, 28,
                 {60, from_above ? 4 : m.height - 4});
}

const Table<Motif> pictures{{"spr_remark", remark}};

}  // namespace

}  // namespace art
