#pragma once

#include <memory>
#include <optional>
#include <string>
#include <string_view>

// Sections of "key=value" lines, read from text and written back to it.
class Ini {
  public:
    Ini();
    explicit Ini(std::string_view text);  // lines it can't use are left out
    ~Ini();
    Ini(Ini&&) noexcept;
    Ini& operator=(Ini&&) noexcept;

    bool has(std::string_view section, std::string_view key) const;
    std::string text(std::string_view section, std::string_view key, std::string_view otherwise) const;
    double real(std::string_view section, std::string_view key, double otherwise) const;
    void set(std::string_view section, std::string_view key, std::string_view value);
    void set(std::string_view section, std::string_view key, double value);
    void remove(std::string_view section, std::string_view key);
    void remove_section(std::string_view section);
    std::string to_text() const;

    static bool is_sound(std::string_view text);  // could it have been an ini text as it stands?

  private:
    struct Data;
    std::unique_ptr<Data> data_;
};
