// The flash of whatever is hit: its shape, all in the drawing colour.
vec4 paint(vec4 pixel, vec4 tint) { return vec4(tint.rgb, pixel.a * tint.a); }
