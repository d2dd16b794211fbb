// What the graveyard's largest rooms are made of: whatever is run on there is part of one thing.

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Mixed into the tin and into the cowboy's skin, hair and hat, so a change here tints all of them.
constexpr Color mould = mix(moss, night, 0.5), mouldy = rgb(216, 232, 90);
constexpr Color bone = mix(cream, mould, 0.25), tin = mix(steel, mould, 0.35);

// The yellow of the whole graveyard, on top of what can be stood on
void trodden(Drawing& d, const std::vector<Point>& ground) {
    // The stroke wants a width for each point, hence a list as long as the ground. Call it after
    // the shapes whose edge it follows, or they will cover it.
    d.part();
    d.stroke(ground, std::vector<double>(ground.size(), 5), mouldy).detail();
}

// Boot hill is a hat, and he is still under it.
void buried_cowboy(Drawing& d, const Moment&) {
    const Color felt = mix(tan, mould, 0.15), hair = mix(cocoa, mould, 0.2);
    // Halfway between the ends of the crown, 543 and 2369. Face, moustache and star are placed
    // from here.
    const double middle = 1456;
    d.outline = 6;
    // The face reaches up to 240, but the hat is drawn later and covers it down to 560.
    const Shape& face = d.ellipse({middle, 640}, 640, 400, mix(skin, mould, 0.2)).depth(40);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{middle + side * 330, 660}, {middle + side * 240, 690}, {middle + side * 150, 660}}),
                 {9}, ink)
            .detail()
            .on(face);
    }
    d.part();
    d.ellipse({middle, 740}, 90, 70, mix(rose, mould, 0.2)).depth(14);
    d.part();
    // Both halves of the moustache have their inner points at the middle, so they meet without a
    // gap.
    for (const double side : {-1.0, 1.0})
        d.blob({{middle, 800},
                {middle + side * 200, 790},
                {middle + side * 430, 860},
                {middle + side * 520, 770},
                {middle + side * 470, 960},
                {middle + side * 200, 940},
                {middle, 880}},
               hair)
            .depth(18);
    d.part();
    // The upper edge from left to right, with a dent 93 deep between 1342 and 1504. The trodden
    // lines at the end repeat these points one lower; change them together.
    const std::vector<Point> crown{{543, 451}, {992, 3},  {1342, 3}, {1342, 96}, {1440, 96},
                                   {1504, 64}, {1504, 3}, {1921, 3}, {2369, 451}};
    std::vector<Point> felted = crown;
    // The lower corners go on from the right end back to the left. In the other order the outline
    // would cross itself.
    felted.insert(felted.end(), {{2300, 560}, {620, 560}});
    const Shape& hat = d.polygon(felted, felt).depth(24);
    d.polygon({{500, 330}, {2420, 330}, {2420, 460}, {500, 460}}, mix(brick, mould, 0.1)).detail().on(hat);
    std::vector<Point> star;
    // Ten points, 36 degrees apart, lie at 80 and 34 from the centre by turns, which gives five
    // spikes. The centre at 396 sits on the hat's band.
    for (int i = 0; i < 10; ++i)
        star.push_back(Point{middle, 396} + towards(180 + i * 36) * (i % 2 ? 34 : 80));
    d.polygon(star, honey, 3).depth(8);
    d.part();  // the brim; it hangs down where the hill goes on
    d.polygon({{3, 451}, {2369, 451}, {2685, 768}, {2640, 812}, {2290, 560}, {700, 560}, {60, 530}, {3, 490}},
              lit(felt, 0.12))
        .depth(24);
    // Three lines instead of one leave out the steep walls of the dent. The last passes from crown
    // to brim without a bend, as both fall by one for each step to the right: 1921 + 764 = 2685
    // and 4 + 764 = 768.
    trodden(d, {{3, 452}, {543, 452}, {992, 4}, {1342, 4}});
    trodden(d, {{1342, 97}, {1440, 97}, {1504, 65}});
    trodden(d, {{1504, 4}, {1921, 4}, {2685, 768}});
}

// One climbs out of a bag, from tooth to tooth. The last piece of it has but one large tooth, and ends
// earlier.
void zip(Drawing& d, const Moment& m) {
    // The two strips of cloth are 192 wide, and the way down is between them. In the last piece
    // they end 32 early.
    const double left = 192, right = m.width - 192, end = m.frame ? m.height - 32 : m.height;
    const Color bag = mix(ink, slate, 0.35);
    d.outline = 0;
    for (const double x : {0.0, right}) {
        const bool far = x > 0;
        const Shape& cloth = d.box(x, -9, x + 192, end, bag).detail();
        // Measured from the inner edge, the seams of both strips lie 56 away, since 192 - 136 =
        // 56.
        for (double y = 0; y < end; y += 24)
            d.line_to({x + (far ? 56 : 136), y + 4}, {x + (far ? 56 : 136), y + 14}, 2.5, tin)
                .detail()
                .on(cloth);
        for (double y = 8; y < end; y += 32)
            d.box(far ? x : x + 160, y, far ? x + 32 : x + 192, y + 17, tin, 5).detail().on(cloth);
    }
    d.outline = 4;
    // Frame 0 has a large tooth on the left at 320 and one on the right at 704; frame 1 has only
    // the left one. Both stick out 126 from the cloth, and the trodden line covers just that part.
    for (int side = 0; side < 2 - m.frame; ++side) {
        const double y = side ? 704 : 320, x = side ? right - 126 : left - 60;
        d.part();
        d.box(x, y + 2, x + 186, y + 62, tin, 12).depth(12);
        d.circle({side ? x + 30 : x + 156, y + 34}, 11, shaded(tin, 0.5)).detail();
        trodden(d, {{side ? x + 8 : left + 2, y + 4}, {side ? right - 2 : x + 178, y + 4}});
    }
}

void zip_slider(Drawing& d, const Moment& m) {
    const double middle = m.width / 2, swings = 8 * m.wave();
    d.outline = 4;
    d.part();
    // Only the lower end swings. The upper one, from 150 to 190, is hidden by the slider drawn
    // after it. The hole is a little higher than the end and moves 0.9 as far: 7.2 when the end
    // moves 8.
    d.polygon(
         {{middle - 34, 150}, {middle + 34, 150}, {middle + 44 + swings, 480}, {middle - 44 + swings, 480}},
         shaded(tin, 0.15), 24)
        .depth(10);
    d.circle({middle + swings * 0.9, 436}, 20, ink).detail();
    d.part();
    d.polygon({{12, 20}, {middle, 60}, {m.width - 12, 20}, {m.width - 40, 190}, {40, 190}}, tin, 18)
        .depth(16);
    d.box(middle - 18, 90, middle + 18, 176, shaded(tin, 0.4), 12).flat();
}

// The hat is drawn with fixed numbers for its 2816 by 1152, while the zip and its slider go by the
// size in the Moment.
const Table<Motif> pictures{
    {"spr_scrapyardzipslider", zip_slider},
    {"spr_scrapyardzip", zip},
    {"spr_scrapyardhat", buried_cowboy, 2816, 1152},
};

}  // namespace

}  // namespace art
