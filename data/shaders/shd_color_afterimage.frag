// A ghost of a figure: the light and dark of its picture, all in one colour.
vec4 paint(vec4 pixel, vec4 tint) {
    float light = dot(pixel.rgb, vec3(0.3, 0.59, 0.11));
    return vec4(tint.rgb * (0.45 + 0.75 * light), pixel.a * tint.a);
}
