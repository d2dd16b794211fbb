#pragma once

bool has_elevator();    // does one stop in this room?
bool choosing_floor();  // somebody stands in an elevator whose menu is open
