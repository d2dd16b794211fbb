#pragma once

#include <algorithm>
#include <deque>
#include <initializer_list>
#include <iterator>
#include <span>
#include <string_view>

#include "runtime/log.h"

namespace art {

bool says(std::string_view text, std::string_view word);  // whatever the case of the letters

// Of these words, separated by blanks, the longest that the text has in it; empty: none
std::string_view longest_match(std::string_view text, std::string_view words);

// The row that is called so; the first one, with a line in the log, if none is
template <class Rows>
const auto& named(const Rows& rows, std::string_view name) {
    const auto found = std::ranges::find_if(rows, [&](const auto& row) { return row.name == name; });
    if (found != std::end(rows)) return *found;
    log_line(concat("nobody can paint ", name));
    return *std::begin(rows);
}

// Rows of things to paint, each found by the words of sprite names. Any file can have a table; all tables of
// a kind count as one. The row with the longest word in a name is painted. So the order of rows and files
// doesn't matter, as long as no name has equally long words of two rows: a test names those that do.
template <class Row>
class Table {
  public:
    Table(std::initializer_list<Row> rows) : Table(std::span(rows.begin(), rows.size())) {}
    explicit Table(std::span<const Row> rows) {
        for (const Row& row : rows) all().push_back(row);
    }

    static std::deque<Row>& all() {
        static std::deque<Row> rows;  // the tables of all files, which fill it before the game starts
        return rows;
    }
};

template <class Row>
struct Match {
    const Row* row = nullptr;  // none, if the name says nothing
    std::string_view word;
    bool tied = false;  // another row has as good a claim

    std::size_t length() const { return word.size(); }
};

template <class Row>
Match<Row> match(std::string_view sprite) {
    Match<Row> best;
    for (const Row& row : Table<Row>::all()) {
        std::string_view word = longest_match(sprite, row.words);
        if (word.size() < best.length() || word.empty()) continue;
        const bool tied = word.size() == best.length();
        if (!tied || word < best.word) best = {&row, word};
        best.tied = tied;
    }
    return best;
}

}  // namespace art
