#pragma once

#include <memory>
#include <string>
#include <string_view>

// Sections of "key=value" lines, read from text and written back to it, with the comments that people put
// there. Upper and lower case are the same in the names of sections and keys. A value is one line: a line
// break in it becomes a space.
class Ini {
  public:
    Ini();
    explicit Ini(std::string_view text);  // up to the first zero byte; lines it can't use are left out
    ~Ini();
    Ini(Ini&&) noexcept;
    Ini& operator=(Ini&&) noexcept;

    bool has(std::string_view section, std::string_view key) const;
    std::string text(std::string_view section, std::string_view key, std::string_view otherwise) const;
    double real(std::string_view section, std::string_view key, double otherwise) const;
    int whole(std::string_view section, std::string_view key, int otherwise) const;
    void set(std::string_view section, std::string_view key, std::string_view value);
    void set(std::string_view section, std::string_view key, double value);
    void remove(std::string_view section, std::string_view key);
    std::string to_text() const;

    // Could a file with this text have been written as it stands? An empty one can't: that is what a disk
    // leaves that failed. One zero byte at the end is fine.
    static bool is_sound(std::string_view text);
    static bool has_only_usable_lines(std::string_view text);  // as one that nobody but the game writes

  private:
    struct Data;
    std::unique_ptr<Data> data_;
};
