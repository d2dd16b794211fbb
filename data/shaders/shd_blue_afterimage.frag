// Cold light on a figure: its picture in shades of blue.
vec4 paint(vec4 pixel, vec4 tint) {
    float light = dot(pixel.rgb, vec3(0.3, 0.59, 0.11));
    return vec4(mix(vec3(0.1, 0.2, 0.7), vec3(0.7, 0.9, 1.0), light) * tint.rgb, pixel.a * tint.a);
}
