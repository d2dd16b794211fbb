#include "game/stand_ins/art/motif.h"

namespace art {

bool says(std::string_view text, std::string_view word) {
    auto same = [](char a, char b) { return (a | 32) == (b | 32); };
    return std::search(text.begin(), text.end(), word.begin(), word.end(), same) != text.end();
}

std::size_t longest_match(std::string_view text, std::string_view words) {
    std::size_t longest = 0;
    for (std::size_t from = 0; from < words.size();) {
        std::size_t to = std::min(words.find(' ', from), words.size());
        std::string_view word = words.substr(from, to - from);
        if (word.size() > longest && says(text, word)) longest = word.size();
        from = to + 1;
    }
    return longest;
}

bool Moment::says(std::string_view word) const { return art::says(name, word); }

}  // namespace art
