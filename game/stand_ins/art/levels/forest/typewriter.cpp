/*
 * Paints a typewriter at work: paper, body, keys, ribbon reels, type and bell, in that order, so
 * that later pieces lie over earlier ones. One InRoom serves the whole picture. The frame number
 * alone moves it, by pressing keys and turning reels, and both motions come round after eight
 * frames.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The typewriter of the gnomes' post office, which nobody can lift. At half its size
namespace art {

namespace {

constexpr half::InRoom in{32, 22};

constexpr Color enamel = rgb(64, 140, 132), key_cream = rgb(248, 240, 220), chrome = rgb(188, 200, 212),
                ribbon = rgb(196, 50, 70);

void typewriter(Drawing& d, const Moment& m) {
    // The letter, as far as it is written
    const Shape& paper =
        footing(d, {in(94, 43), in(94, 26), in(97, 26), in(97, 37), in(97, 43)}, key_cream, 2).depth(5);
    for (double y = 27.4; y < 42; y += 1.5)
        d.line_to(in(94.6, y), in(96.4 - scatter(int(y * 2)) * 0.9, y), 2.4, slate).detail().on(paper);
    d.part();
    const Shape& body = footing(d,
                                {in(34, 54.4), in(34, 54), in(58, 42), in(66, 42), in(70, 46), in(84, 46),
                                 in(88, 42), in(97, 42), in(97, 36), in(120, 36), in(122, 38), in(122, 54.4)},
                                enamel, 1)
                            .depth(14);
    d.polygon({in(97, 36), in(120, 36), in(122, 38), in(97, 38)}, chrome).detail().on(body);
    d.polygon(
         {in(64, 42), in(66, 42), in(70, 46), in(84, 46), in(88, 42), in(90, 42), in(86, 48), in(68, 48)},
         ink)
        .detail()
        .on(body);
    // The arms converge on 76: those at 71 and 81 end at 74 and 78.
    for (const double x : {71.0, 73.5, 76.0, 78.5, 81.0})  // the types that rest
        d.line_to(in(x, 46.6), in(76 + (x - 76) * 0.4, 50.6), 4, chrome).flat();
    d.part();
    // Keys: one after the other goes down
    const int pressed = m.frame % 8;
    for (int row = 0; row < 3; ++row)
        for (int key = 0; key < 9 - row * 2; ++key) {
            const double x = 41 + row * 4.6 + key * 2.6, y = 51.8 - key * 1.3 + row * 2.5 - row * 2.3;
            // Leaves out keys that would hang over the sloping front or run too far right. Eight
            // remain in the first row, five in the second and two in the third.
            if (y + row * 1.1 > 51.4 || x > 62) continue;
            // The shift of 3 for each row keeps the rows out of step. In frame 1 key 1 of row 0,
            // key 6 of row 1 and key 3 of row 2 are down.
            const bool down = (key + row * 3) % 8 == pressed;
            d.circle(in(x, y + 1.4 + row * 1.1 + (down ? 0.4 : 0)), 15, chrome).depth(4);
            d.circle(in(x, y + 1.4 + row * 1.1 + (down ? 0.4 : 0)), 11, key_cream).flat();
            d.part();
        }
    for (const double x : {103.0, 114.0}) {  // the ribbon on its reels
        d.circle(in(x, 45.6), 52, ribbon).depth(8);
        d.circle(in(x, 45.6), 17, chrome).depth(4);
        // Spokes are 120 degrees apart and turn by 15 a frame, so after eight frames each stands
        // where the next one was.
        for (int spoke = 0; spoke < 3; ++spoke)
            d.line_to(in(x, 45.6), in(x, 45.6) + towards(spoke * 120 + m.frame * 15) * 42, 3, shaded(ribbon))
                .detail();
        d.part();
    }
    const Shape& type = footing(d, {in(75, 36), in(79, 36), in(79, 45), in(75, 45)}, chrome, 4).depth(8);
    d.polygon({in(75.6, 41), in(78.4, 41), in(78.4, 44.4), in(75.6, 44.4)}, slate, 2).detail().on(type);
    d.polygon({in(77, 41.6), in(78, 44), in(76, 44)}, key_cream).detail();
    d.part();
    d.circle(in(119, 34.6), 20, honey).depth(6);  // its bell
    // This box takes bare numbers instead of points, so each corner is converted with a 0 for the
    // coordinate that is then dropped.
    d.box(in(118.2, 0).x, in(0, 35.6).y, in(119.8, 0).x, in(0, 36.4).y, bark, 2).flat();
}

const Table<Motif> pictures{{"gnomewood_typewriter", typewriter}};

}  // namespace

}  // namespace art
