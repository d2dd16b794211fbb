// Walls of dark rooms: the farther the next lamp, the less there is to see, but never so little that nobody finds
// the floor, or whoever stands black before it. A lamp is where it stands in the view, and how far it reaches; 0: there is none.
uniform vec3 lamp0, lamp1, lamp2, lamp3, lamp4, lamp5, lamp6, lamp7;

float darker(float share, vec3 lamp, vec2 here) {
    return lamp.z > 0.0 ? min(share, distance(here, lamp.xy) / lamp.z) : share;
}

vec4 paint(vec4 pixel, vec4 tint) {
    // A picture's pixel is a pixel of the room: that tells how large the latter is here.
    float size = abs(dFdx(uv.x)) * float(textureSize(picture, 0).x);
    vec2 here = gl_FragCoord.xy * size;
    float share = 1.0;
    share = darker(share, lamp0, here);
    share = darker(share, lamp1, here);
    share = darker(share, lamp2, here);
    share = darker(share, lamp3, here);
    share = darker(share, lamp4, here);
    share = darker(share, lamp5, here);
    share = darker(share, lamp6, here);
    share = darker(share, lamp7, here);
    return vec4(pixel.rgb * tint.rgb * max(0.8 * (1.0 - share), 0.36), pixel.a * tint.a);
}
