#pragma once

// Shakes the picture by so many pixels; falls by that much a second.
void camera_shake(double magnitude, double decay_per_second);
