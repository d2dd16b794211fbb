#pragma once

#include <cstdint>
#include <string_view>

// A name for something that stands in data: a sprite, a sound, a font, a room. The name is all that code
// needs to hold and compare; what it stands for is looked up when it is used. Made at compile time, so tables
// of names are plain constants. The text must outlive the name: a literal, or a name that the data holds.
template <class What>
class Asset {
  public:
    constexpr Asset() = default;  // names nothing
    constexpr explicit Asset(std::string_view name) : name_(name), key_(hash(name)) {}

    constexpr std::string_view name() const { return name_; }
    constexpr std::uint64_t key() const { return key_; }
    constexpr explicit operator bool() const { return key_ != 0; }
    friend constexpr bool operator==(const Asset& a, const Asset& b) { return a.key_ == b.key_; }

  private:
    static constexpr std::uint64_t hash(std::string_view text) {
        if (text.empty()) return 0;
        std::uint64_t sum = 14695981039346656037u;
        for (char letter : text) sum = (sum ^ static_cast<unsigned char>(letter)) * 1099511628211u;
        return sum;
    }

    std::string_view name_;
    std::uint64_t key_ = 0;
};
