/*
 * Paints a heap of loose forms, with a stamp standing on top. The sheets are strewn by number over
 * the heap's shape, and the stamp comes last so that nothing buries it.
 */
#include "game/stand_ins/art/ground.h"

// Twelve floors of forms slid down when the tower fell over. They were in order before.
namespace art {

namespace {

void paperwork(Drawing& d, const Moment&) {
    d.part();
    const Shape& heap =
        d.polygon({at(1, 5), at(3, 3), at(7, 1), at(10, 1), at(14, 3), at(16, 5), at(16, 5.3), at(1, 5.3)},
                  smoke, 1)
            .depth(8);
    for (int i = 0; i < 46; ++i) {
        const Point corner = at(1.4 + 13.6 * scatter(i, 1), 1 + 3.8 * scatter(i, 2));
        // Both angles take the same scatter value, so they stay 90 apart and the sheet stays a
        // rectangle of 40 by 26, however it lies.
        const Point along = towards(70 + 40 * scatter(i, 3)) * 40,
                    down = towards(-20 + 40 * scatter(i, 3)) * 26;
        constexpr Color sheets[] = {cream, smoke, cream, lemon, cream, rose};
        d.polygon({corner, corner + along, corner + along + down, corner + down}, sheets[i % 6], 1)
            .flat()
            .on(heap);
        // Three lines of writing at a quarter, half and three quarters of the sheet, counted along
        // its own sides so that they turn with it.
        for (int line = 1; line < 4; ++line)
            d.line_to(corner + along * 0.12 + down * (line * 0.25),
                      corner + along * 0.8 + down * (line * 0.25), 1, steel)
                .detail()
                .on(heap);
    }
    // Somebody had just stamped one.
    d.part();
    d.stroke({at(8.5, 2.2), at(8.5, 3)}, {7, 9}, cocoa).depth(3);
    d.box(7.9 * cell, 3 * cell, 9.1 * cell, 3.4 * cell, red, 3).depth(3);
}

const Table<Motif> pictures{
    {"city_paperwork", paperwork, 544, 176},
};

}  // namespace

}  // namespace art
