#pragma once

bool choosing_floor();  // somebody stands in an elevator whose menu is open
