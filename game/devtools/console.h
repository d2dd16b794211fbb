#pragma once

#include <string>
#include <vector>

#include "runtime/instance.h"

// A command of the console. Each enters itself, in the file that knows what it does:
//
//     const ConsoleCommand room({"room", "leads you to a room", {"<targetRoom>", "<Door>"}, names_of_rooms,
//     go_to_room});
struct ConsoleCommand {
    using Words = std::vector<std::string>;
    struct Facts {
        const char* name;
        const char* description;
        std::vector<const char*> arguments;
        Words (*suggestions)(std::size_t argument);
        std::string (*run)(const Words& arguments);  // the answer; "": none
    };
    explicit ConsoleCommand(const Facts& facts);
};

// F5 opens it anywhere, F6 or Escape closes it. The game goes on behind it, but what is typed doesn't reach
// it.
struct obj_console : Instance {
    OBJECT(obj_console, Instance)
    obj_console() {
        persistent = true;
        depth = -10000;
    }
    void step() override;
    void draw() override {}
    void draw_gui() override;
    void clean_up() override;

    std::string run(const std::string& line);

    bool open = false;
    std::string typed;
    std::vector<std::string> said;  // the newest last

  private:
    void take(char letter);
    void complete();
    std::vector<std::string> offers() const;  // for the word that is being typed

    std::string last_line;
};
