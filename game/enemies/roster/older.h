#pragma once

#include "runtime/instance.h"

// Enemies of an older make have rules of their own, and pay by the combo: 10, 20, 40, and 80 from then on.
void pay_by_combo(const Instance& dead);
