// The backgrounds of an escape: they swim, and glow like embers. panic is how much of its time has passed, 0 to 1.
uniform float panic, time;

vec4 paint(vec4 pixel, vec4 tint) {
    vec2 here = place();
    float swing = 0.004 + 0.006 * panic;
    here.x += swing * sin(here.y * 18.0 + time * 3.0);
    here.y += swing * sin(here.x * 14.0 + time * 2.3);
    vec4 swum = pixel_at(clamp(here, 0.001, 0.999));
    float light = dot(swum.rgb, vec3(0.3, 0.59, 0.11));
    vec3 ember = light < 0.6 ? mix(vec3(0.22, 0.05, 0.2), vec3(0.85, 0.26, 0.28), light / 0.6)
                             : mix(vec3(0.85, 0.26, 0.28), vec3(1.0, 0.74, 0.45), (light - 0.6) / 0.4);
    float glow = 0.72 + 0.08 * sin(time * 4.0) + 0.15 * panic;
    return vec4(mix(swum.rgb, ember, glow), swum.a) * tint;
}
