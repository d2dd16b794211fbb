#include "game/progression/save/save_system.h"

#include "runtime/ini.h"

double quick_ini_read_real(std::string_view section, std::string_view key, double otherwise) {
    const auto* system = first<obj_savesystem>();
    return system ? Ini(system->ini_str).real(section, key, otherwise) : otherwise;
}

void quick_ini_write_real(std::string_view section, std::string_view key, double value) {
    auto* system = first<obj_savesystem>();
    if (!system) return;
    Ini slot(system->ini_str);
    slot.set(section, key, value);
    system->ini_str = slot.to_text();
}
