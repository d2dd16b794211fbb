/*
 * Paints a television set and what belongs to it: the picture on its screen, noise, a speech
 * bubble with a fuse, a propeller. paint_tv builds a Moment from the sprite and frame and lets
 * words in the name pick the painter. For an ordinary set it layers three pictures: the case, a
 * programme cut to the screen, and a streak of light on the glass. Letters at the end of the name
 * choose whose head and colours appear, and words in it choose the mood. The layers share the
 * coordinates of the fixed screen box, so they have to move together.
 */
#include "game/stand_ins/art/tv.h"

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Drawn for a picture of 190 × 150.
constexpr Box screen{34, 40, 142, 124};

// One mood of the set. words holds alternatives parted by spaces; a turn of 180 or more means a
// full spin instead of a swing.
struct Channel {
    std::string_view words;
    Face face;
    Color front, back;  // the picture's background: two colours of rays
    double shake;       // pixels
    double turn;        // degrees, there and back
};

constexpr Channel channels[] = {
    {"idle", Face::calm, sky, mix(sky, cream, 0.2), 0, 3},
    {"idleanim1", Face::smug, sky, mix(sky, cream, 0.2), 0, 9},
    {"idleanim2", Face::happy, sky, mix(sky, cream, 0.2), 0, 14},
    {"exprcollect happyG", Face::happy, honey, lemon, 0, 12},
    {"exprcombo", Face::smug, orchid, rose, 0, 8},
    {"exprheat", Face::mad, red, orange, 1, 4},
    {"exprhurt hurtG", Face::hurt, grape, night, 3, 6},
    {"exprmach3", Face::mad, teal, mint, 2, 4},
    {"exprmach4", Face::wild, red, lemon, 3.4, 6},
    {"exprpanic escapeG", Face::scared, brick, red, 2, 6},
    {"scaredjump", Face::scared, rust, honey, 3, 10},
    {"squished", Face::dizzy, slate, steel, 0, 4},
    {"tumble", Face::dizzy, leaf, mint, 0, 180},
    {"fireass firemouth", Face::scared, brick, orange, 2, 6},
    {"knight", Face::smug, sea, sky, 0, 5},
    {"ghost", Face::happy, night, grape, 0, 10},
    {"barrel bombpep boxxedpep cheesepep clown golf mort rocket shotgun weenie cheeseball", Face::strained,
     moss, leaf, 1, 6},
};

const Channel& channel_of(std::string_view name) {
    // The longest matching word wins, so idleanim1 beats idle, 9 letters to 4. On a tie the
    // earlier row stays, and a name that matches nothing gets the first row, the calm one.
    const Channel* best = channels;
    std::size_t longest = 0;
    for (const Channel& channel : channels) {
        std::size_t match = longest_match(name, channel.words).size();
        if (match > longest) longest = match, best = &channel;
    }
    return *best;
}

// The sprites of the other characters end in their letters. A G before them means their companion.
std::string_view player_of(std::string_view name) {
    bool companion = false;
    std::string_view prefix = "spr_player_";
    auto ends = [&](std::string_view letters, std::string_view player) {
        if (!name.ends_with(letters)) return false;
        name.remove_suffix(letters.size());
        prefix = player;
        return true;
    };
    // The chain stops at the first hit, so at most one ending is cut off name, and the test for G
    // must come after it. With hurtGN the N goes first, hurtG is left, and the companion wins over
    // the player.
    ends("TF", "spr_playerTF_") || ends("N", "spr_playerN_") || ends("V", "spr_playerV_") ||
        ends("W", "spr_playerW_") || ends("Q", "spr_playerQ_");
    companion = name.ends_with("G");
    return companion ? "spr_lonerozudev" : prefix;
}

// Clears whatever lies outside the box, with right and bottom already outside. Rays and head reach
// past the screen and would otherwise cover the case.
void keep(Picture& picture, const Box& box) {
    for (int y = 0; y < picture.height; ++y) {
        for (int x = 0; x < picture.width; ++x) {
            if (x < box.left || x >= box.right || y < box.top || y >= box.bottom) picture.at(x, y) = 0;
        }
    }
}

// The same grains for the same frame, whoever asks.
void paint_noise(Picture& picture, const Box& box, int frame) {
    // The frame alone seeds the row, and the box decides how many grains are taken. Zero would
    // stay zero through the shifts below, so the seed must not be zero.
    std::uint32_t grain = 2463534242u + std::uint32_t(frame) * 7919u;
    for (int y = box.top; y < box.bottom; y += 3) {
        for (int x = box.left; x < box.right; x += 4) {
            grain ^= grain << 13, grain ^= grain >> 17, grain ^= grain << 5;
            // The low three bits pick one of eight greys from ink to cream.
            Color gray = mix(ink, cream, (grain & 7) / 7.0);
            for (int py = y; py < std::min(y + 3, box.bottom); ++py) {
                for (int px = x; px < std::min(x + 4, box.right); ++px)
                    picture.at(px, py) = gray | 0xff000000u;
            }
        }
    }
}

Picture paint_programme(const SpriteFacts& sprite, const Moment& m) {
    const Channel& channel = channel_of(m.name);
    Drawing d(sprite.width, sprite.height);
    d.outline = d.inner_outline = 0;
    Point middle{(screen.left + screen.right) / 2.0, (screen.top + screen.bottom) / 2.0 + 4};
    d.box(screen.left - 4, screen.top - 4, screen.right + 4, screen.bottom + 4, channel.front).detail();
    // Eight rays, 22 degrees wide, 45 apart. One beat turns them by 45, which lands each on the
    // place of the next, so the loop has no jump.
    for (int i = 0; i < 8; ++i) {
        double angle = i * 45 + m.beat * 45;
        d.polygon({middle, middle + towards(angle) * 99, middle + towards(angle + 22) * 99}, channel.back)
            .detail();
    }
    Picture picture = d.paint();

    Look look = look_of(player_of(m.name));
    const Gear* gear = match<Gear>(m.name).row;
    // Must come before bend, which takes the changed look. There may be no gear at all, so the
    // reads here are guarded.
    if (gear && gear->dress) gear->dress(look);
    Pose pose;
    pose.face = channel.face, pose.stream = 30 + channel.shake * 16;
    Body body = bend(look, pose);
    body.beat = m.beat, body.gear = gear;
    Drawing head(sprite.width, sprite.height);
    double turn = channel.turn >= 180 ? m.beat * 360 : channel.turn * m.wave();
    Point shake{channel.shake * m.wave(3), channel.shake * m.wave(2, 0.3)};
    // The head gets wider as it gets lower: at 0.55 it is scaled by about 1.13 in height and 2.76
    // in width.
    double squash = m.says("squished") ? 0.55 : 1 + 0.03 * m.wave(2);
    double size = 2.05;
    head.place = Placement{}
                     .at(middle + Point{-5, 2} + shake)
                     .turned(turn)
                     .scaled(size / std::sqrt(squash), size * squash);
    Placement face = head.place;
    head.stroke({{-2, 30}, {-1, 12}}, {14, 7}, look.coat);
    if (gear && gear->trunk) {
        head.part();
        // The trunk draws from its own origin at the neck; place is put back afterwards, or the
        // head would land there too.
        head.place = face.at({-2, 26});
        gear->trunk(head, body);
        head.place = face;
    }
    paint_head(head, body);
    lay_over(picture, head.paint());
    keep(picture, screen);
    return picture;
}

Picture paint_set(const SpriteFacts& sprite, const Moment& m) {
    // The case with a hole for the screen: four bars and a corner piece each.
    Drawing d(sprite.width, sprite.height);
    Color wood = look_of(player_of(m.name)).coat;
    double sway = 2 * m.wave();
    for (double side : {-1.0, 1.0}) {
        Point tip{88 + side * (28 + sway), 6};
        d.line_to({88 + side * 5, 32}, tip, 1.6, steel);
        d.circle(tip, 3.4, red);
    }
    d.part();
    for (double x : {48.0, 142.0}) d.stroke({{x, 130}, {x + (x < 90 ? -5 : 5), 143}}, {4.4, 3}, shaded(wood));
    d.part();
    d.box(20, 27, 170, 137, wood, 12).depth(5);
    d.part();
    // Fills the screen area too; the programme laid over it later leaves a dark rim of 5.
    d.box(screen.left - 5, screen.top - 5, screen.right + 5, screen.bottom + 5, shaded(wood, 0.45), 9).flat();
    for (double y : {54.0, 74.0}) {
        d.part();
        d.circle({158, y}, 6, honey);
        d.line_to({158, y}, Point{158, y} + towards(180 + (y > 60 ? 40 * m.wave() : 30)) * 4, 0.9, ink)
            .detail();
    }
    for (double y : {94.0, 101.0, 108.0, 115.0})
        d.line_to({153, y}, {163, y}, 1.1, shaded(wood, 0.5)).detail();
    return d.paint();
}

Picture paint_bubble(const SpriteFacts& sprite, const Moment& m) {
    // 216 × 110. The count stands at the left; to the right is a slot through which the burning fuse is seen.
    Color color = m.name.ends_with("N")   ? mint
                  : m.name.ends_with("V") ? orange
                  : m.name.ends_with("Q") ? rose
                                          : orchid;
    Drawing d(sprite.width, sprite.height);
    double puff = 1.5 * m.wave();
    d.blob({{8 - puff, 56},
            {16, 22},
            {56, 10 - puff},
            {108, 17},
            {162, 14 + puff},
            {202, 28},
            {209 + puff, 56},
            {198, 84},
            {158, 97 + puff},
            {108, 91},
            {54, 99 - puff},
            {16, 88}},
           color)
        .depth(6);
    d.part();
    d.box(98, 38, 202, 74, shaded(color, 0.5), 17).flat();
    Picture picture = d.paint();
    for (int y = 0; y < picture.height; ++y) {
        for (int x = 0; x < picture.width; ++x) {
            // A slot with round ends, in shadow along its edge.
            double dx = std::max({114.0 - x, 0.0, x - 186.0}), dy = y - 56, inside = 14 - std::hypot(dx, dy);
            // inside is the distance to the slot's edge. The pixel is replaced, not blended: from
            // 7 inwards it is fully clear, at 3 the shadow has an alpha of 85.
            if (inside > 0) picture.at(x, y) = ink | std::uint32_t(150 * std::max(0.0, 1 - inside / 7)) << 24;
        }
    }
    // A drawing of its own, laid on after the slot is cut, since the cut would wipe it out.
    Drawing fuse(sprite.width, sprite.height);
    fuse.line_to({98, 56}, {200, 56}, 1.2, tan).detail();
    lay_over(picture, fuse.paint());
    return picture;
}

Picture paint_fuse(const SpriteFacts& sprite, const Moment& m) {
    Drawing d(sprite.width, sprite.height);
    d.outline = 0, d.inner_outline = 0;
    double w = sprite.width, y = sprite.height / 2.0;
    Color hot = m.name.ends_with("Q") ? rose : m.name.ends_with("N") ? leaf : orange;
    d.stroke({{2, y}, {w - 16, y}}, {5, 13}, red).fade(hot).detail();
    for (int i = 0; i < 4; ++i) {
        double x = w * (0.2 + 0.17 * i), lick = 5 * m.wave(2, i * 0.27);
        d.stroke({{x, y}, {x - 8, y + lick}}, {8, 3}, hot).detail();
    }
    d.circle({w - 16, y}, 12 + m.wave(2), lemon).detail();
    d.circle({w - 16, y}, 7, cream).detail();
    return d.paint();
}

// Stands behind the set and reaches over it
Picture paint_propeller(const SpriteFacts& sprite, const Moment& m) {
    Drawing d(sprite.width, sprite.height);
    // Half a turn per beat: the reach goes from 58 through 0 to -58. The two blades then have
    // swapped places and look the same, so the loop closes.
    const double reach = 58 * std::cos(m.beat * pi);
    d.line_to({95, 34}, {95, 14}, 4, steel);
    d.part();
    for (double side : {-1.0, 1.0}) d.stroke({{95, 12}, {95 + side * reach, 9}}, {3, 7}, red);
    d.part();
    d.circle({95, 12}, 6, honey);
    return d.paint();
}

}  // namespace

Picture paint_tv(const SpriteFacts& sprite, int frame) {
    const Moment m(sprite, frame);
    if (m.says("static")) {
        Picture picture(sprite.width, sprite.height);
        paint_noise(picture, {0, 0, sprite.width, sprite.height}, frame);
        return picture;
    }
    // Has to be asked before bubble, which this name contains as well.
    if (m.says("bubblefill")) return paint_fuse(sprite, m);
    if (m.says("bubble")) return paint_bubble(sprite, m);
    if (m.says("propeller")) return paint_propeller(sprite, m);
    // The rest index pixels up to the corner of screen, so a smaller sprite gets an empty picture.
    // The bubble is asked before this because its 110 rows would fail the test.
    if (sprite.width < screen.right || sprite.height < screen.bottom) return {};
    if (m.says("whitenoise")) {
        Picture picture(sprite.width, sprite.height);
        paint_noise(picture, screen, frame);
        return picture;
    }
    Picture set = paint_set(sprite, m);
    Picture programme(sprite.width, sprite.height);
    if (m.says("off") || m.says("open")) {
        // Switching on: a line of light opens into noise.
        double open = m.says("off") ? 0 : m.progress;
        // The line stays 2 pixels high until open passes 0.375, then grows: at 0.6, half is int(42
        // * 0.36) + 1 = 16.
        int half = int((screen.height() / 2) * std::max(0.0, open * 1.6 - 0.6)) + 1,
            middle = (screen.top + screen.bottom) / 2;
        for (int y = screen.top; y < screen.bottom; ++y) {
            for (int x = screen.left; x < screen.right; ++x) programme.at(x, y) = night | 0xff000000u;
        }
        // Full width is reached at 0.4, so the line spreads sideways before it opens much in
        // height; at 0.2 it runs 27 to either side.
        double wide = std::min(1.0, open * 2.5) * screen.width() / 2;
        int center = (screen.left + screen.right) / 2;
        if (open > 0)
            paint_noise(programme, {center - int(wide), middle - half, center + int(wide), middle + half},
                        frame);
    } else {
        programme = paint_programme(sprite, m);
    }
    lay_over(set, programme);
    Drawing glass(sprite.width, sprite.height);
    glass.line_to({44, 66}, {60, 50}, 3, cream).detail().see_through(0.4);
    lay_over(set, glass.paint());
    return set;
}

}  // namespace art
