// Each colour of the palette's first column becomes the one beside it in the column that is asked for. Where the
// art is smooth, a pixel between two colours goes along with the nearer one; what is near none stays as it is.
uniform sampler2D palette;
uniform float column;

vec4 paint(vec4 pixel, vec4 tint) {
    int colors = textureSize(palette, 0).y, found = -1;
    float nearest = 0.12 * 0.12;  // squared, like the distances
    for (int row = 0; pixel.a > 0.0 && row < colors; ++row) {
        vec3 between = texelFetch(palette, ivec2(0, row), 0).rgb - pixel.rgb;
        float off = dot(between, between);
        if (off < nearest) {
            nearest = off;
            found = row;
        }
    }
    if (found >= 0)
        pixel.rgb += texelFetch(palette, ivec2(int(column), found), 0).rgb -
                     texelFetch(palette, ivec2(0, found), 0).rgb;
    return clamp(pixel, 0.0, 1.0) * tint;
}
