#pragma once

#include <string_view>

std::string_view trimmed(std::string_view text);  // without the blanks around it
