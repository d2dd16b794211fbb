/*
 * Paints a single portrait with its frame, the king and a plate below him. Sideways everything is
 * counted from the middle of the picture, while heights are fixed, as the parts of him serve as
 * steps. He is built from the shoulders up, and his eyes wander with the wave.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/letters.h"

// His portrait has a real crown. Whoever takes it sees why he never took it off.
namespace art {

namespace {

void bald_king(Drawing& d, const Moment& m) {
    constexpr Color gilt = rgb(240, 186, 78), wall = rgb(52, 112, 110);
    // The pupils move by 3 at a full wave. With their radius of 6 that makes 9, so they stay
    // within eyes of 13.
    const double middle = m.width / 2, looks = 3 * m.wave();
    d.box(3, 3, m.width - 3, m.height - 2, gilt, 6).depth(10);
    const Shape& canvas = d.box(22, 22, m.width - 22, 264, wall, 3).flat();
    d.part();  // his shoulders, his ears and his head are steps
    // The steps are nearly even: shoulders at 224, ears at 190 - 15 = 175, the top of the head at
    // 186 - 59 = 127. Moving one of them changes two jumps.
    d.polygon({{middle - 122, 270}, {middle - 114, 224}, {middle + 114, 224}, {middle + 122, 270}}, brick, 9)
        .depth(9)
        .on(canvas);
    d.stroke(curve({{middle - 74, 232}, {middle, 256}, {middle + 74, 232}}), {13}, cream).flat();
    // The spots rise towards the sides as the collar does: 245 for those at 20, 237.5 for those at
    // 50.
    for (const double x : {-50.0, -20.0, 20.0, 50.0})
        d.ellipse({middle + x, 250 - std::abs(x) / 4}, 3, 6, ink).detail();
    d.part();
    // The ears come before the head, which covers their inner part: they begin 49 from the middle,
    // and the head is 62 wide to each side.
    for (const double side : {-1.0, 1.0}) d.circle({middle + side * 64, 190}, 15, skin).depth(3);
    const Shape& head = d.ellipse({middle, 186}, 62, 59, skin).depth(9);
    d.ellipse({middle - 20, 142}, 18, 6, cream, -14).detail().on(head);  // polished
    for (const double side : {-1.0, 1.0}) {
        d.circle({middle + side * 24, 174}, 13, cream).flat();
        d.circle({middle + side * 24 + looks, 168}, 6, ink).detail();
    }
    d.ellipse({middle, 194}, 12, 9, rose).flat();
    // One half of the moustache, mirrored by the sign of side. Both halves share the point under
    // the nose, so they meet there.
    for (const double side : {-1.0, 1.0})
        d.blob(
             {{middle, 206}, {middle + side * 22, 200}, {middle + side * 46, 214}, {middle + side * 20, 218}},
             bark)
            .flat();
    d.part();
    d.box(middle - 88, 272, middle + 88, 306, cream, 4).depth(3);
    paint_centred(d, "HANDS OFF", {middle, 281}, 15, brick);
}

const Table<Motif> pictures{{"medieval_baldking", bald_king}};

}  // namespace

}  // namespace art
