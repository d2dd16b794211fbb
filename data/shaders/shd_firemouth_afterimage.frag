// A figure as embers: its lines glow in the drawing colour, its bright parts burn out to yellow.
vec4 paint(vec4 pixel, vec4 tint) {
    float light = dot(pixel.rgb, vec3(0.3, 0.59, 0.11));
    return vec4(mix(tint.rgb * 0.7, vec3(1.0, 0.9, 0.45), light * light), pixel.a * tint.a);
}
