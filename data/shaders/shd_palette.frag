// Each colour of the palette's first column becomes the one beside it in the column that is asked for.
uniform sampler2D palette;
uniform float column;

vec4 paint(vec4 pixel, vec4 tint) {
    int colors = textureSize(palette, 0).y;
    for (int row = 0; row < colors; ++row) {
        vec3 off = abs(texelFetch(palette, ivec2(0, row), 0).rgb - pixel.rgb);
        if (max(off.r, max(off.g, off.b)) < 0.003) {
            pixel.rgb = texelFetch(palette, ivec2(int(column), row), 0).rgb;
            break;
        }
    }
    return pixel * tint;
}
