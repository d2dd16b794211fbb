// What the graveyard's largest rooms are made of: whatever is run on there is part of one thing.

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color mould = mix(moss, night, 0.5), mouldy = rgb(216, 232, 90);
constexpr Color bone = mix(cream, mould, 0.25), rusty = mix(rust, mould, 0.3), tin = mix(steel, mould, 0.35);

// The yellow of the whole graveyard, on top of what can be stood on
void trodden(Drawing& d, const std::vector<Point>& ground) {
    d.part();
    d.stroke(ground, std::vector<double>(ground.size(), 5), mouldy).detail();
}

// It picked up cars, once, and now whatever has a handle comes to it.
void magnet(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, tips = h - 150;
    d.outline = 6;
    const Shape& body = d.polygon({{3, h - 3},
                                   {3, 226},
                                   {130, 99},
                                   {322, 3},
                                   {w - 322, 3},
                                   {w - 130, 99},
                                   {w - 3, 226},
                                   {w - 3, h - 3},
                                   {w - 131, h - 3},
                                   {w - 131, 300},
                                   {w - 190, 190},
                                   {w - 340, 129},
                                   {340, 129},
                                   {190, 190},
                                   {131, 300},
                                   {131, h - 3}},
                                  mix(red, mould, 0.25), 4)
                            .depth(22);
    for (const double x : {0.0, w - 134}) {
        d.box(x, tips, x + 134, h, bone).detail().on(body);
        d.box(x, tips - 8, x + 134, tips, ink).detail().on(body);
    }
    d.stroke(curve({{46, tips - 40}, {46, 250}, {160, 124}, {340, 44}, {w * 0.45, 40}}), {9},
             lit(mix(red, mould, 0.25), 0.4))
        .detail()
        .on(body);
    trodden(d, {{3, 226}, {130, 99}, {322, 4}, {w - 322, 4}, {w - 130, 99}, {w - 3, 226}});
}

// The floor of the last vault is what a heart has to say, from right to left. It says less and less.
void pulse(Drawing& d, const Moment& m, const std::vector<Point>& beats, std::string_view rate) {
    const double w = m.width, h = m.height;
    const Color glass = mix(ink, teal, 0.25), lit_up = rgb(112, 255, 150);
    std::vector<Point> screen{{3, h - 4}};
    screen.insert(screen.end(), beats.begin(), beats.end());
    screen.push_back({w - 3, h - 4});
    d.outline = 6;
    const Shape& body = d.polygon(screen, glass).flat();
    for (double x = 32; x < w; x += 64)
        d.line_to({x, 0}, {x, h}, 1.5, mix(glass, teal, 0.5)).detail().on(body);
    for (double y = h - 32; y > 0; y -= 64)
        d.line_to({0, y}, {w, y}, 1.5, mix(glass, teal, 0.5)).detail().on(body);
    d.part();
    const Point heart{w / 2 - 110, h - 150};
    for (const double side : {-1.0, 1.0}) d.circle(heart + Point{side * 20, -12}, 24, red).detail();
    d.polygon({heart + Point{-43, -4}, heart + Point{43, -4}, heart + Point{0, 46}}, red, 6).detail();
    d.part();
    paint_text(d, rate, heart + Point{70, -36}, 72, lit_up);
    d.part();
    d.stroke(beats, std::vector<double>(beats.size(), 16), lit_up).detail().see_through(0.3);
    d.stroke(beats, std::vector<double>(beats.size(), 7), lit_up).detail();
}

void pulse_calm(Drawing& d, const Moment& m) { pulse(d, m, {{3, 5}, {m.width - 3, 5}}, "90"); }

void pulse_quick(Drawing& d, const Moment& m) {
    pulse(d, m,
          {{3, 197},
           {608, 197},
           {672, 165},
           {736, 197},
           {800, 197},
           {992, 6},
           {1184, 197},
           {1216, 197},
           {1344, 133},
           {1472, 197},
           {m.width - 3, 197}},
          "180");
}

void pulse_racing(Drawing& d, const Moment& m) {
    pulse(d, m, {{3, 165}, {416, 165}, {576, 6}, {736, 165}, {m.width - 3, 165}}, "300");
}

void pulse_none(Drawing& d, const Moment& m) { pulse(d, m, {{3, 5}, {m.width - 3, 5}}, "0"); }

// Boot hill is a hat, and he is still under it.
void buried_cowboy(Drawing& d, const Moment&) {
    const Color felt = mix(tan, mould, 0.15), hair = mix(cocoa, mould, 0.2);
    const double middle = 1456;
    d.outline = 6;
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
    const std::vector<Point> crown{{543, 451}, {992, 3},  {1342, 3}, {1342, 96}, {1440, 96},
                                   {1504, 64}, {1504, 3}, {1921, 3}, {2369, 451}};
    std::vector<Point> felted = crown;
    felted.insert(felted.end(), {{2300, 560}, {620, 560}});
    const Shape& hat = d.polygon(felted, felt).depth(24);
    d.polygon({{500, 330}, {2420, 330}, {2420, 460}, {500, 460}}, mix(brick, mould, 0.1)).detail().on(hat);
    std::vector<Point> star;
    for (int i = 0; i < 10; ++i)
        star.push_back(Point{middle, 396} + towards(180 + i * 36) * (i % 2 ? 34 : 80));
    d.polygon(star, honey, 3).depth(8);
    d.part();  // the brim; it hangs down where the hill goes on
    d.polygon({{3, 451}, {2369, 451}, {2685, 768}, {2640, 812}, {2290, 560}, {700, 560}, {60, 530}, {3, 490}},
              lit(felt, 0.12))
        .depth(24);
    trodden(d, {{3, 452}, {543, 452}, {992, 4}, {1342, 4}});
    trodden(d, {{1342, 97}, {1440, 97}, {1504, 65}});
    trodden(d, {{1504, 4}, {1921, 4}, {2685, 768}});
}

// One climbs out of a bag, from tooth to tooth. The last piece of it has but one large tooth, and ends
// earlier.
void zip(Drawing& d, const Moment& m) {
    const double left = 192, right = m.width - 192, end = m.frame ? m.height - 32 : m.height;
    const Color bag = mix(ink, slate, 0.35);
    d.outline = 0;
    for (const double x : {0.0, right}) {
        const bool far = x > 0;
        const Shape& cloth = d.box(x, -9, x + 192, end, bag).detail();
        for (double y = 0; y < end; y += 24)
            d.line_to({x + (far ? 56 : 136), y + 4}, {x + (far ? 56 : 136), y + 14}, 2.5, tin)
                .detail()
                .on(cloth);
        for (double y = 8; y < end; y += 32)
            d.box(far ? x : x + 160, y, far ? x + 32 : x + 192, y + 17, tin, 5).detail().on(cloth);
    }
    d.outline = 4;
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

// Who climbs out of the crater does so on the edge of somebody's lunch.
void old_slice(Drawing& d, const Moment&) {
    const Color cheese = mix(honey, mould, 0.3), crust = mix(tan, mould, 0.2), fur = mix(teal, mint, 0.45);
    d.outline = 6;
    const Shape& slice =
        d.polygon({{6, 866}, {256, 739}, {992, 3}, {1180, 3}, {1230, 1190}}, cheese, 4).depth(26);
    for (const Point at :
         {Point{430, 800}, Point{760, 470}, Point{820, 900}, Point{1010, 250}, Point{1060, 680}}) {
        d.circle(at, 84, mix(brick, mould, 0.15)).detail().on(slice);
        d.circle(at + Point{-8, -8}, 66, mix(red, mould, 0.3)).detail().on(slice);
    }
    int i = 0;
    for (const Point at :
         {Point{590, 690}, Point{900, 300}, Point{960, 1010}, Point{250, 830}, Point{900, 690}}) {
        const double size = 60 + 34 * scatter(++i);
        for (int hair = 0; hair < 18; ++hair)
            d.line_to(at, at + towards(hair * 20) * (size + 16 + 12 * scatter(hair, i)), 5, fur)
                .detail()
                .on(slice);
        d.circle(at, size, fur).detail().on(slice);
        d.circle(at + Point{-12, -10}, size * 0.55, lit(fur, 0.45)).detail().on(slice);
    }
    d.part();
    d.stroke(curve({{1130, 90}, {1190, 420}, {1210, 800}, {1240, 1160}}),
             std::vector<double>(curve({{1130, 90}, {1190, 420}, {1210, 800}, {1240, 1160}}).size(), 84),
             crust)
        .depth(24);
    trodden(d, {{6, 866}, {256, 739}, {992, 4}, {1200, 4}});
}

// A hearse for somebody large. He had it buried with him.
void limousine(Drawing& d, const Moment& m) {
    const double w = m.width, bonnet = 99;
    const Color paint = mix(night, ink, 0.3), chrome = tin;
    d.outline = 6;
    for (const double x : {270.0, w - 330}) {
        d.part();
        d.circle({x, 330}, 106, ink).depth(10);
        d.circle({x, 330}, 56, chrome).depth(8);
        d.circle({x, 330}, 16, ink).detail();
    }
    d.part();
    const Shape& body = d.polygon({{3, bonnet},
                                   {128, bonnet},
                                   {224, 3},
                                   {512, 3},
                                   {608, bonnet},
                                   {w - 3, bonnet},
                                   {w - 3, 300},
                                   {w - 210, 300},
                                   {w - 240, 226},
                                   {w - 420, 226},
                                   {w - 450, 300},
                                   {390, 300},
                                   {360, 226},
                                   {180, 226},
                                   {150, 300},
                                   {3, 300}},
                                  paint, 6)
                            .depth(20);
    d.box(0, 186, w, 198, chrome).detail().on(body);
    d.part();
    d.polygon({{170, 122}, {240, 34}, {350, 34}, {350, 122}}, mix(ice, mould, 0.4), 8).flat();
    d.polygon({{374, 122}, {374, 34}, {496, 34}, {566, 122}}, mix(ice, mould, 0.4), 8).flat();
    for (const double x : {230.0, 300.0, 430.0, 500.0})  // curtains
        d.stroke(curve({{x - 20, 50}, {x, 74}, {x + 20, 50}}), {5}, mix(grape, mould, 0.2)).detail();
    d.part();
    d.ellipse({w - 40, 150}, 26, 32, lemon).depth(6);
    paint_text(d, "LAST RIDE", {700, 124}, 48, mix(honey, cream, 0.3));
    trodden(d,
            {{3, bonnet + 1}, {128, bonnet + 1}, {224, 4}, {512, 4}, {608, bonnet + 1}, {w - 3, bonnet + 1}});
}

const Table<Motif> pictures{
    {"spr_scrapyardmagnet", magnet, 1600, 736},
    {"spr_scrapyardlimousine", limousine, 1760, 448},
    {"spr_scrapyardslice", old_slice, 1344, 1264},
    {"spr_scrapyardzipslider", zip_slider},
    {"spr_scrapyardzip", zip},
    {"spr_scrapyardhat", buried_cowboy, 2816, 1152},
    {"spr_scrapyardpulse_calm", pulse_calm, 832, 224},
    {"spr_scrapyardpulse_quick", pulse_quick, 1504, 416},
    {"spr_scrapyardpulse_racing", pulse_racing, 768, 384},
    {"spr_scrapyardpulse_none", pulse_none, 960, 224},
};

}  // namespace

}  // namespace art
