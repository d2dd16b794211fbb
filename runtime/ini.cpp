/*
 * Reads and writes settings through SimpleIni, with its own rules for names, quotes and numbers on
 * top. Section and key names pass through clean_name() both when stored and when looked up, and
 * set() and text() agree on the quotes that protect a value. The numeric calls are built on the
 * text ones. The two static checks go through raw text line by line and need no Ini.
 */
#include "runtime/ini.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <limits>

#include "runtime/log.h"
#include "runtime/text.h"

#define SI_IMPLEMENTATION  // Debian leaves the code out of the header unless it is asked for
#define SI_NO_CONVERSION
#include <SimpleIni.h>

// The flag tells SimpleIni that the text is UTF-8.
struct Ini::Data {
    CSimpleIniA ini{true};
};

namespace {

// Without the cast, the bytes of UTF-8 letters would be negative where char is signed, and count
// as control characters.
bool is_control(char letter) { return static_cast<unsigned char>(letter) < ' ' && letter != '\t'; }

// A name as it can stand in the file. Asking for one goes through here as well, so an odd name finds its
// value.
std::string clean_name(std::string_view name) {
    std::string clean(trimmed(name));
    // A '=' would end a key early and a ']' a section, so "a=b" is stored as "a_b". The two names
    // therefore mean the same entry.
    std::replace_if(
        clean.begin(), clean.end(), [](char c) { return is_control(c) || c == '=' || c == ']'; }, '_');
    // At the start of a line these would make it a remark or a section heading.
    if (!clean.empty() && std::string_view(";#[").find(clean[0]) != std::string_view::npos) clean[0] = '_';
    return clean;
}

bool is_quoted(std::string_view value) {
    return value.size() >= 2 && value.front() == '"' && value.back() == '"';
}

}  // namespace

Ini::Ini() : data_(std::make_unique<Data>()) {}
Ini::Ini(std::string_view text) : Ini() { data_->ini.LoadData(text.data(), text.size()); }
Ini::~Ini() = default;
Ini::Ini(Ini&&) noexcept = default;
Ini& Ini::operator=(Ini&&) noexcept = default;

bool Ini::has(std::string_view section, std::string_view key) const {
    return data_->ini.GetValue(clean_name(section).c_str(), clean_name(key).c_str()) != nullptr;
}

// Takes off one pair of quotes, the pair that set() may have put on.
std::string Ini::text(std::string_view section, std::string_view key, std::string_view otherwise) const {
    const char* found = data_->ini.GetValue(clean_name(section).c_str(), clean_name(key).c_str());
    if (!found) return std::string(otherwise);
    const std::string_view value = found;
    return std::string(is_quoted(value) ? value.substr(1, value.size() - 2) : value);
}

double Ini::real(std::string_view section, std::string_view key, double otherwise) const {
    const std::string value = text(section, key, "");
    std::string_view digits = trimmed(value);
    // from_chars takes no plus sign, so it is cut off here. "+-5" keeps its plus and is refused.
    if (digits.size() > 1 && digits[0] == '+' && digits[1] != '-') digits.remove_prefix(1);
    double number = 0;
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), number);
    // from_chars also reads "inf" and "nan", which are no use as settings.
    if (error != std::errc() || !std::isfinite(number)) return otherwise;

    // People write remarks behind their numbers.
    const std::string_view rest = trimmed(digits.substr(static_cast<std::size_t>(end - digits.data())));
    // "3.5 ; fast" gives 3.5, but "3 apples" gives the other value.
    return rest.empty() || rest[0] == ';' || rest[0] == '#' ? number : otherwise;
}

int Ini::whole(std::string_view section, std::string_view key, int otherwise) const {
    const double number = real(section, key, otherwise);
    constexpr std::numeric_limits<int> range;
    // Compared before the cast, because casting a double that doesn't fit an int is undefined.
    // Fractions are cut off: 2.9 gives 2.
    if (number >= range.min() && number <= range.max()) return static_cast<int>(number);
    log_line(concat("[", section, "] ", key, "=", number, " can't be used"));
    return otherwise;
}

void Ini::set(std::string_view section, std::string_view key, std::string_view value) {
    if (trimmed(key).empty()) return;  // the line couldn't be read again
    std::string line(value);
    std::replace_if(line.begin(), line.end(), is_control, ' ');
    // Spaces at the ends would be lost in reading, so they go inside quotes. A value that has
    // quotes of its own gets a second pair, since text() takes one off.
    if (trimmed(line).size() != line.size() || is_quoted(line)) line = '"' + line + '"';
    data_->ini.SetValue(clean_name(section).c_str(), clean_name(key).c_str(), line.c_str());
}

void Ini::set(std::string_view section, std::string_view key, double value) {
    // As many digits as it takes to read the same number back. Left alone, 100000 would become 1e+05.
    const bool whole = std::abs(value) < 1e15 && value == std::floor(value);
    char digits[32];
    const auto end = whole ? std::to_chars(digits, digits + sizeof digits, static_cast<long long>(value)).ptr
                           : std::to_chars(digits, digits + sizeof digits, value).ptr;
    set(section, key, std::string_view(digits, static_cast<std::size_t>(end - digits)));
}

void Ini::remove(std::string_view section, std::string_view key) {
    // The last argument removes the section too once it has no keys left.
    data_->ini.Delete(clean_name(section).c_str(), clean_name(key).c_str(), true);
}

std::string Ini::to_text() const {
    std::string text;
    data_->ini.SetSpaces(false);
    data_->ini.Save(text);
    return text;
}

// One usable line is enough, so "hello" alone fails but "hello" followed by "speed=3" passes. A
// control character anywhere inside a line fails the whole text, while blank lines alone pass.
bool Ini::is_sound(std::string_view text) {
    if (text.empty()) return false;
    if (text.back() == '\0') text.remove_suffix(1);
    bool has_lines = false, has_usable_lines = false;
    while (!text.empty()) {
        // The last line may lack its line break; then the end of the text serves as the end of the
        // line.
        const std::size_t end = std::min(text.find('\n'), text.size());
        const std::string_view line = trimmed(text.substr(0, end));
        text.remove_prefix(std::min(end + 1, text.size()));
        if (std::any_of(line.begin(), line.end(), is_control)) return false;
        if (line.empty()) continue;
        has_lines = true;
        if (std::string_view(";#[").find(line[0]) != line.npos || line.find('=') != line.npos)
            has_usable_lines = true;
    }
    return has_usable_lines || !has_lines;
}

bool Ini::has_only_usable_lines(std::string_view text) {
    while (!text.empty()) {
        const std::size_t end = std::min(text.find('\n'), text.size());
        const std::string_view line = trimmed(text.substr(0, end));
        text.remove_prefix(std::min(end + 1, text.size()));
        if (line.empty() || line[0] == ';' || line[0] == '#') continue;
        // The search starts at the second character, so a line such as "=5", with no key, is
        // refused.
        const bool is_usable = line[0] == '[' ? line.back() == ']' : line.find('=', 1) != line.npos;
        if (!is_usable) return false;
    }
    return true;
}
