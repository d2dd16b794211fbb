// Backgrounds behind a battle: smoke drifts over them in a pattern as large as size says, in pixels; its third
// number shifts the pattern, and strength says how thick it is.
uniform float time, strength;
uniform vec3 size;

vec4 paint(vec4 pixel, vec4 tint) {
    vec2 here = place() * frame_size() / size.xy * 6.2831853;
    float smoke = sin(here.x + time * 0.7 + 2.0 * sin(here.y * 0.5 + size.z * 6.2831853)) *
                  sin(here.y * 1.5 - time * 0.4 + sin(here.x + time * 0.3));
    vec3 dusk = pixel.rgb * vec3(0.85, 0.66, 0.6);
    return vec4(mix(dusk, vec3(0.3, 0.16, 0.2), strength * (1.5 + smoke)), pixel.a) * tint;
}
