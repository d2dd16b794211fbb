// What every shader of this folder begins with. <name>.frag says in one function what a pixel looks like:
//
//     vec4 paint(vec4 pixel, vec4 tint) { return pixel * tint; }
//
// pixel is the picture's, tint the colour and opacity that it is drawn with. Colours go from 0 to 1 and are not
// premultiplied. A frame's own place runs from (0, 0) at its top left to (1, 1), wherever it lies in memory:
//
//     vec2 place()               where in the frame this pixel is
//     vec4 pixel_at(vec2 place)  another pixel of the frame; transparent outside
//     vec2 frame_size()          in pixels
//
// Uniforms are set by name. A second picture is a "uniform sampler2D" and is read with texture(), from (0, 0) to
// (1, 1) too; if it is a surface, its colours are multiplied by its opacity.
// Write numbers with a point (1.0, not 1): phones insist on it.

in vec2 uv;
in vec4 tint;
uniform sampler2D picture;
uniform vec4 area;
out vec4 painted;

vec4 paint(vec4 pixel, vec4 tint);

// Textures hold colours multiplied by their opacity.
vec4 straight(vec4 pixel) { return pixel.a > 0.0 ? vec4(pixel.rgb / pixel.a, pixel.a) : pixel; }

vec2 place() { return (uv - area.xy) / area.zw; }

vec4 pixel_at(vec2 place) {
    vec4 pixel = straight(texture(picture, area.xy + clamp(place, 0.0, 1.0) * area.zw));
    return place == clamp(place, 0.0, 1.0) ? pixel : vec4(0.0);
}

vec2 frame_size() { return area.zw * vec2(textureSize(picture, 0)); }

void main() {
    // Mesa's software renderer has a shortcut for shaders that only multiply, and paints nothing there. The clamp
    // keeps every shader off it.
    vec4 color = clamp(paint(straight(texture(picture, uv)), tint), 0.0, 1.0);
    painted = vec4(color.rgb * color.a, color.a);
}
