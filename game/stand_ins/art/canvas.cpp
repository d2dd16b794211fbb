/*
 * Turns shapes into pixels without any graphics library. Each call on a Drawing adds a shape,
 * fixed in place by the placement of that moment, and nothing is painted until paint(). That goes
 * through the picture in bands of rows: it measures how far the pixels are from each shape's edge,
 * lays one outline around the whole figure, then the inner outlines and colours part by part, and
 * packs the result. Shapes added later cover earlier ones. Since everything is derived from the
 * same distances, edges, blur, shadows and clipping agree with each other.
 */
#include "game/stand_ins/art/canvas.h"

#include <climits>

namespace art {

namespace {

// Points towards the light, with y growing downwards. It has to come from above: measured() keeps
// extra rows only below a band for the shadows to look at.
constexpr Point light = {-0.42, -0.9};  // from above and a little from behind, so that faces stay bright

// Stands for a distance that nobody measured. It's big enough to give no coverage at all, and with
// a minus sign full coverage.
constexpr float far_away = 1e9f;
constexpr int band_pixels = 60'000;  // painted together, so that a large picture takes little memory

// The distances from a shape's edge of the pixels around it, negative inside. Measured once and used for its
// outlines, its colour and its shadow. Only what is near an edge is exact.
struct Tile {
    Box box;  // in the rows that are being painted, and those below them that its shadow depends on
    std::vector<float> distances;
    int top = 0, bottom = 0;  // of the whole shape, as far as it is in the picture

    // Gives the pixel at box.left, so callers either count from there or take box.left off the
    // pointer to index by the picture's x.
    float* row(int y) { return &distances[std::size_t(y - box.top) * std::size_t(box.width())]; }
    const float* row(int y) const { return &distances[std::size_t(y - box.top) * std::size_t(box.width())]; }
    // Beyond the tile counts as outside the shape, so a shadow may look past the edge without a
    // check of its own.
    float at(int x, int y) const {
        if (x < box.left || x >= box.right || y < box.top || y >= box.bottom) return far_away;
        return distances[std::size_t(y - box.top) * std::size_t(box.width()) + std::size_t(x - box.left)];
    }
};

struct Segment {
    Point from, along;
    double per_square;

    Segment(Point a, Point b) : from(a), along(b - a) {
        double square = along.x * along.x + along.y * along.y;
        // A segment without length gets 0 here instead of a division by zero. Its share is then 0
        // everywhere, and the distance is that to a single point.
        per_square = square > 0 ? 1 / square : 0;
    }
    // How far along the segment its nearest point lies, from 0 at the start to 1 at the end. The
    // clamp is what rounds off the ends of strokes.
    double share(double x, double y) const {
        return std::clamp(((x - from.x) * along.x + (y - from.y) * along.y) * per_square, 0.0, 1.0);
    }
};

// Visits the pixels that are no further than reach from the segment's box.
template <class Visit>
void near_segment(Tile& tile, Point a, Point b, double reach, Visit visit) {
    // The limits are cut to the tile, and right and bottom are one past the last pixel. Distances
    // are taken from the middle of a pixel, hence the halves below.
    int left = std::max(tile.box.left, int(std::min(a.x, b.x) - reach));
    int right = std::min(tile.box.right, int(std::max(a.x, b.x) + reach) + 1);
    int top = std::max(tile.box.top, int(std::min(a.y, b.y) - reach));
    int bottom = std::min(tile.box.bottom, int(std::max(a.y, b.y) + reach) + 1);
    for (int y = top; y < bottom; ++y) {
        float* row = tile.row(y) - tile.box.left;
        for (int x = left; x < right; ++x) visit(row[x], x + 0.5, y + 0.5);
    }
}

// Each piece is a line whose radius changes evenly, and the smallest distance wins, so the pieces
// join without seams. A stroke of a single point has no pieces and leaves nothing.
void measure_stroke(const Shape& shape, Tile& tile, double margin) {
    for (std::size_t i = 0; i + 1 < shape.points.size(); ++i) {
        Point a = shape.points[i], b = shape.points[i + 1];
        double radius = shape.radii[i], growth = shape.radii[i + 1] - radius;
        Segment segment(a, b);
        near_segment(
            tile, a, b, std::max(radius, radius + growth) + margin, [&](float& nearest, double x, double y) {
                double share = segment.share(x, y);
                double dx = x - a.x - segment.along.x * share, dy = y - a.y - segment.along.y * share;
                // Halfway between the radii 5 and 3 the edge is 4 from the line, so a pixel 6 away
                // gets 2 and one on the line -4.
                nearest = std::min(nearest, float(std::sqrt(dx * dx + dy * dy) - radius - growth * share));
            });
    }
}

// First come distances without a sign, near the edges only, then the inside is made negative.
// Pixels deep inside were never reached and turn into minus far_away, which is all that filling
// needs.
void measure_polygon(const Shape& shape, Tile& tile, double margin) {
    const auto& points = shape.points;
    double radius = shape.radii[0];
    auto each_edge = [&](auto&& visit) {
        // Starts with the edge from the last point to the first, so the outline is closed without
        // repeating a point.
        for (std::size_t i = 0, before = points.size() - 1; i < points.size(); before = i++)
            visit(points[before], points[i]);
    };
    each_edge([&](Point a, Point b) {
        Segment edge(a, b);
        near_segment(tile, a, b, radius + margin + 1, [&](float& nearest, double x, double y) {
            double share = edge.share(x, y);
            double dx = x - a.x - edge.along.x * share, dy = y - a.y - edge.along.y * share;
            nearest = std::min(nearest, float(std::sqrt(dx * dx + dy * dy)));
        });
    });
    std::vector<double> crossings;
    for (int y = tile.box.top; y < tile.box.bottom; ++y) {
        double middle = y + 0.5;
        crossings.clear();
        each_edge([&](Point a, Point b) {
            // A corner at exactly this height counts as below for both its edges, so crossings
            // stay in pairs. Level edges never pass, which also keeps the division from meeting
            // zero.
            if ((a.y > middle) != (b.y > middle))
                crossings.push_back(a.x + (b.x - a.x) * (middle - a.y) / (b.y - a.y));
        });
        std::sort(crossings.begin(), crossings.end());
        float* row = tile.row(y) - tile.box.left;
        for (std::size_t i = 0; i + 1 < crossings.size(); i += 2) {
            // The first pixel whose middle isn't left of the crossing: 10 for a crossing at 10.3,
            // and 11 for one at 10.6. Both ends round alike, so no pixel is flipped twice where
            // two spans meet.
            int from = std::max(tile.box.left, int(std::ceil(crossings[i] - 0.5)));
            int to = std::min(tile.box.right, int(std::ceil(crossings[i + 1] - 0.5)));
            for (int x = from; x < to; ++x) row[x] = -row[x];
        }
    }
    // Moves the edge outwards by the radius, which rounds the corners. The shape grows by it, and
    // box() draws its corners in beforehand to make up for that.
    if (radius > 0) {
        for (float& distance : tile.distances) distance -= float(radius);
    }
}

Placement inverse(const Placement& place) {
    double determinant = place.xx * place.yy - place.xy * place.yx;
    // A placement squashed flat has no inverse; the tiny number stands in so that the division
    // goes through.
    if (std::abs(determinant) < 1e-9) determinant = 1e-9;
    Placement back{
        place.yy / determinant, -place.xy / determinant, -place.yx / determinant, place.xx / determinant, {}};
    // Right only at this point, while the offset of back is still zero and of() does no more than
    // undo turning and scaling.
    back.offset = back.of(place.offset) * -1;
    return back;
}

// Works in the ellipse's own coordinates, since add() leaves its points unplaced, and fills each
// pixel of the tile.
void measure_ellipse(const Shape& shape, Tile& tile) {
    Placement back = inverse(shape.place);
    double size = shape.place.size();
    Point center = shape.points[0], per{1 / shape.points[1].x, 1 / shape.points[1].y};
    for (int y = tile.box.top; y < tile.box.bottom; ++y) {
        float* row = tile.row(y) - tile.box.left;
        for (int x = tile.box.left; x < tile.box.right; ++x) {
            Point to = back.of({x + 0.5, y + 0.5}) - center;
            double a = to.x * per.x, b = to.y * per.y, square = a * a + b * b;
            // Reach is 1 on the edge. What it has beyond that, divided by how fast it grows there,
            // is roughly a distance. For a circle of 10 and a pixel 12 from its middle: square
            // 1.44, reach 1.2, slope 0.12, so 2 pixels.
            double reach = std::sqrt(square);
            // Exact on the edge and good enough near it, which is where the outline lies.
            double slope = std::sqrt(a * a * per.x * per.x + b * b * per.y * per.y);
            // At the very middle the slope is zero, and the pixel is simply deep inside.
            row[x] = slope > 1e-9 ? float((square - reach) / slope * size) : -far_away;
        }
    }
}

Box bounds(const Shape& shape, double margin) {
    // Starts inside out, so the first point sets all four sides, and a shape without points ends
    // up empty.
    double left = 1e9, top = 1e9, right = -1e9, bottom = -1e9;
    auto include = [&](Point p, double x, double y) {
        left = std::min(left, p.x - x), right = std::max(right, p.x + x);
        top = std::min(top, p.y - y), bottom = std::max(bottom, p.y + y);
    };
    if (shape.kind == Shape::Kind::ellipse) {
        const Placement& place = shape.place;
        Point radii = shape.points[1];
        include(place.of(shape.points[0]), std::hypot(place.xx * radii.x, place.xy * radii.y),
                std::hypot(place.yx * radii.x, place.yy * radii.y));
    } else {
        for (std::size_t i = 0; i < shape.points.size(); ++i) {
            // A stroke has a radius for each point, but a polygon has a single one for all its
            // corners.
            double radius = shape.radii[shape.kind == Shape::Kind::stroke ? i : 0];
            include(shape.points[i], radius, radius);
        }
    }
    // Clamped first, because converting a double that doesn't fit into an int is undefined.
    auto pixel = [](double at) { return int(std::clamp(at, -1e6, 1e6)); };
    return {pixel(std::floor(left - margin)), pixel(std::floor(top - margin)),
            pixel(std::ceil(right + margin)), pixel(std::ceil(bottom + margin))};
}

// Some rows of a picture
struct Band {
    // Colours are kept multiplied by their alpha, in the range 0 to 255, until finish() divides
    // them again.
    struct Pixel {
        float red = 0, green = 0, blue = 0, alpha = 0;
    };
    // These have to stay above pixels, whose initial size is computed from them.
    int width, top, bottom;
    std::vector<Pixel> pixels = std::vector<Pixel>(std::size_t(width) * std::size_t(bottom - top));

    // Lays a colour over what is there. Red 200 at half alpha on an empty pixel leaves 100 with
    // alpha 0.5, and finish() makes 200 of it again.
    void lay(int x, int y, Color color, float alpha) {
        Pixel& pixel = pixels[std::size_t(y - top) * std::size_t(width) + std::size_t(x)];
        float rest = 1 - alpha;
        pixel.red = pixel.red * rest + float(red_of(color)) * alpha;
        pixel.green = pixel.green * rest + float(green_of(color)) * alpha;
        pixel.blue = pixel.blue * rest + float(blue_of(color)) * alpha;
        pixel.alpha = pixel.alpha * rest + alpha;
    }
};

// A ramp across the edge: half on it, full half a pixel inside, none half a pixel outside. A blur
// of 3 stretches this to 2 pixels on either side.
float coverage(float distance, float blur) { return std::clamp(0.5f - distance / (1 + blur), 0.0f, 1.0f); }

// What of the band a shape touches; nothing, if it lies outside
Tile measured(const Shape& shape, double outline, const Band& band, int height) {
    double size = shape.place.size(), margin = 1 + shape.blur * size + (shape.outlined ? outline : 0);
    // How far down lay_color may look for the shadow. The tile includes that many rows below the
    // band; without them a seam would show in the shading wherever two bands meet.
    const int shadow = int(std::ceil(-light.y * shape.shadow * size)) + 1;
    const Box whole = bounds(shape, margin);
    const int top = std::max(whole.top, 0), bottom = std::min(whole.bottom, height);
    const Box box{std::max(whole.left, 0), std::max(top, band.top), std::min(whole.right, band.width),
                  std::min(bottom, band.bottom + shadow)};
    // An empty tile also comes back if only those extra rows would be touched, since nothing of it
    // is painted in this band.
    if (box.empty() || box.top >= band.bottom) return {};
    Tile tile{box, std::vector<float>(std::size_t(box.width()) * std::size_t(box.height()), far_away), top,
              bottom};
    switch (shape.kind) {
        case Shape::Kind::stroke:
            measure_stroke(shape, tile, margin);
            break;
        case Shape::Kind::polygon:
            measure_polygon(shape, tile, margin);
            break;
        case Shape::Kind::ellipse:
            measure_ellipse(shape, tile);
            break;
    }
    return tile;
}

template <class Visit>
void each_pixel(const Band& band, const Tile& tile, Visit&& visit) {
    // Counting along works because the tile is gone through from its first row in full width. The
    // rows for the shadow are at its end and are left out.
    std::size_t next = 0;
    for (int y = tile.box.top; y < std::min(tile.box.bottom, band.bottom); ++y)
        for (int x = tile.box.left; x < tile.box.right; ++x) visit(x, y, tile.distances[next++]);
}

// Fills the whole shape, made wider by the line's width. It becomes an outline only once the
// colour is laid on top, so it has to come first.
void lay_line(Band& band, const Tile& tile, double width, Color color, double alpha) {
    each_pixel(band, tile, [&](int x, int y, float distance) {
        float share = coverage(distance - float(width), 0) * float(alpha);
        if (share > 0) band.lay(x, y, color, share);
    });
}

// All outlined shapes as one
Tile figure_of(const std::deque<Shape>& shapes, const std::vector<Tile>& tiles) {
    // The smallest distance to any outlined shape is the distance to all of them together. Hence
    // the outer line runs around the figure and not between its shapes.
    Tile figure{{INT_MAX, INT_MAX, 0, 0}, {}};
    Box& all = figure.box;
    for (std::size_t i = 0; i < tiles.size(); ++i)
        if (const Box& box = tiles[i].box; shapes[i].outlined && !box.empty())
            all = {std::min(all.left, box.left), std::min(all.top, box.top), std::max(all.right, box.right),
                   std::max(all.bottom, box.bottom)};
    if (all.empty()) return {};
    figure.distances.assign(std::size_t(all.width()) * std::size_t(all.height()), far_away);
    for (std::size_t i = 0; i < tiles.size(); ++i) {
        // Skipped here as well as above: the box was made for outlined shapes alone, and another
        // could reach out of it.
        if (!shapes[i].outlined) continue;
        const Box& box = tiles[i].box;
        for (int y = box.top; y < box.bottom; ++y) {
            const float* from = tiles[i].row(y);
            float* nearest = figure.row(y) + (box.left - all.left);
            for (int x = 0; x < box.width(); ++x) nearest[x] = std::min(nearest[x], from[x]);
        }
    }
    return figure;
}

void lay_color(Band& band, const Shape& shape, const Tile& tile, const Tile* mask) {
    double size = shape.place.size(), shift = shape.shadow * size;
    // In whole pixels, away from the light. A shadow of 10 at size 1 looks 4 to the right and 9
    // down.
    int shift_x = int(std::lround(-light.x * shift)), shift_y = int(std::lround(-light.y * shift));
    // Counted over the shape and not the band, so that a gradient goes on evenly from one band to
    // the next. At least 1, as it is divided by.
    double tall = std::max(1, tile.bottom - tile.top);
    float blur = float(shape.blur * size);
    Color dark = shaded(shape.color);
    each_pixel(band, tile, [&](int x, int y, float distance) {
        float alpha = coverage(distance, blur) * float(shape.alpha);
        // The other shape's coverage multiplies this one's, which clips it with an equally smooth
        // edge.
        if (alpha > 0 && mask) alpha *= coverage(mask->at(x, y), 0);
        if (alpha <= 0) return;
        Color color = shape.color;
        if (shape.bottom != shape.color) color = mix(color, shape.bottom, (y - tile.top) / tall);
        // A pixel is on the shadow side if the shape ends a few steps further away from the light.
        if (shift >= 1) {
            // Still inside over there gives 1 and the plain colour, outside gives 0 and the dark
            // one, with a soft change in between.
            float shade = coverage(tile.at(x + shift_x, y + shift_y), 0.5f);
            if (shade < 1) color = mix(shape.bottom != shape.color ? shaded(color) : dark, color, shade);
        }
        band.lay(x, y, color, alpha);
    });
}

void finish(const Band& band, Picture& picture) {
    // Runs on from row to row without a gap, so band and picture must have the same width.
    std::uint32_t* to = &picture.at(0, band.top);
    for (const Band::Pixel& pixel : band.pixels) {
        std::uint32_t& made = *to++;
        // So little alpha would round to 0 anyway, and this keeps the division below away from
        // zero. The picture's pixel stays as it was.
        if (pixel.alpha < 1 / 512.0f) continue;
        auto channel = [&](float value) {
            return std::uint32_t(std::min(255.0f, value / pixel.alpha + 0.5f));
        };
        // Red is in the lowest byte and alpha in the highest.
        made = channel(pixel.red) | channel(pixel.green) << 8 | channel(pixel.blue) << 16 |
               std::uint32_t(pixel.alpha * 255 + 0.5f) << 24;
    }
}

}  // namespace

// Turns around the placement's own zero, as the offset stays. Since y grows downwards, positive
// angles go clockwise.
Placement Placement::turned(double angle) const {
    double c = std::cos(angle * degrees), s = std::sin(angle * degrees);
    return {xx * c + xy * s, xy * c - xx * s, yx * c + yy * s, yy * c - yx * s, offset};
}

// The inner placement is applied first and this one to its result. Swapping them gives something
// else as soon as one turns or moves.
Placement Placement::holding(const Placement& inner) const {
    return {xx * inner.xx + xy * inner.yx, xx * inner.xy + xy * inner.yy, yx * inner.xx + yy * inner.yx,
            yx * inner.xy + yy * inner.yy, of(inner.offset)};
}

Shape& Shape::on(const Shape& other) {
    // An index and not a pointer, since paint() needs it to find the other shape's tile.
    inside = other.index;
    return bare();
}

// Strokes and polygons are moved to the picture's coordinates here, so changing place later
// doesn't affect them. Ellipses keep theirs along with the placement, because a squashed or turned
// one can't be described by moved points.
Shape& Drawing::add(Shape shape) {
    shape.place = place;
    shape.part = part_;
    shape.index = int(shapes_.size());
    // Top and bottom are the same unless the caller changes it, and lay_color takes that to mean
    // no gradient.
    shape.bottom = shape.color;
    if (shape.kind != Shape::Kind::ellipse) {
        for (Point& point : shape.points) point = place.of(point);
        for (double& radius : shape.radii) radius *= place.size();
    }
    shapes_.push_back(std::move(shape));
    // Callers go on to change the shape through this reference. It survives further shapes,
    // because a deque doesn't move its elements when it grows at the end.
    return shapes_.back();
}

Shape& Drawing::stroke(std::vector<Point> points, std::vector<double> radii, Color color) {
    Shape shape;
    double widest = 0;
    // Makes one radius for each point: a short list repeats its last entry, and a long one is cut.
    // It mustn't be empty.
    radii.resize(points.size(), radii.back());
    for (double radius : radii) widest = std::max(widest, radius);
    shape.points = std::move(points);
    shape.radii = std::move(radii);
    shape.color = color;
    shape.shadow = widest * 0.7;
    return add(std::move(shape));
}

Shape& Drawing::ellipse(Point center, double radius_x, double radius_y, Color color, double turned) {
    Shape shape;
    shape.kind = Shape::Kind::ellipse;
    // If it is turned, the centre goes into the placement instead, so that it turns around its own
    // middle. Radii are kept above zero, because measure_ellipse divides by them.
    shape.points = {turned == 0 ? center : Point{}, {std::max(radius_x, 0.01), std::max(radius_y, 0.01)}};
    shape.color = color;
    shape.shadow = std::min(radius_x, radius_y) * 0.45;
    Placement before = place;
    if (turned != 0) place = place.at(center).turned(turned);
    Shape& added = add(std::move(shape));
    place = before;
    return added;
}

Shape& Drawing::polygon(std::vector<Point> points, Color color, double roundness) {
    Shape shape;
    shape.kind = Shape::Kind::polygon;
    shape.points = std::move(points);
    shape.radii = {roundness};
    shape.color = color;
    shape.shadow = 3;
    return add(std::move(shape));
}

Shape& Drawing::box(double left, double top, double right, double bottom, Color color, double roundness) {
    // No more than half of the shorter side, or the corners would pass each other. A box 4 wide
    // with a roundness of 3 gets 2, and so a half circle at its end.
    double r = std::min({roundness, (right - left) / 2, (bottom - top) / 2});
    return polygon(
        {{left + r, top + r}, {right - r, top + r}, {right - r, bottom - r}, {left + r, bottom - r}}, color,
        r);
}

// A smooth line through all the points, of (points - 1) * steps + 1 points: 13 for four points and
// 4 steps. There must be at least one.
std::vector<Point> curve(const std::vector<Point>& points, int steps) {
    std::vector<Point> line;
    int last = int(points.size()) - 1;
    // A ring is recognised by its last point repeating the first. Neighbours are then looked up
    // around the seam, while an open line repeats its end points.
    bool closed = last > 2 && length(points.front() - points.back()) < 1e-9;
    auto at = [&](int i) { return points[std::size_t(closed ? (i + last) % last : std::clamp(i, 0, last))]; };
    for (int i = 0; i + 1 < int(points.size()); ++i) {
        Point a = at(i - 1), b = at(i), c = at(i + 1), d = at(i + 2);
        for (int step = 0; step < steps; ++step) {
            double t = double(step) / steps;
            // A Catmull-Rom spline between b and c, with a and d setting the direction at its
            // ends. At t = 0 it gives exactly b, and at t = 1 it would give c, which the next
            // piece starts with.
            line.push_back((b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) +
                            (b * 3 - a - c * 3 + d) * (t * t * t)) *
                           0.5);
        }
    }
    line.push_back(points.back());
    return line;
}

Shape& Drawing::blob(const std::vector<Point>& points, Color color) {
    // Walking a little further than once around makes the seam as smooth as the rest.
    std::vector<Point> around = points;
    // The last point goes in front and the first two behind, so there must be at least two. With
    // seven points the curve has 9 pieces.
    around.insert(around.begin(), points.back());
    around.insert(around.end(), points.begin(), points.begin() + 2);
    constexpr int steps = 4;
    std::vector<Point> line = curve(around, steps);
    // Cuts off the piece before the first point and everything from its return onwards. That
    // leaves 4 points for each one given, 28 for seven, and no point twice.
    line = {line.begin() + steps, line.end() - 1 - steps};
    return polygon(std::move(line), color);
}

Picture Drawing::paint() const {
    Picture picture(width_, height_);
    // At least one row, however wide the picture is. A width of 300 gives bands of 200 rows.
    const int rows = std::max(1, band_pixels / width_);
    for (int top = 0; top < height_; top += rows) {
        Band band{width_, top, std::min(top + rows, height_)};
        std::vector<Tile> tiles;
        // A tile for every shape, even an empty one, because tiles and shapes share their indices.
        for (const Shape& shape : shapes_) tiles.push_back(measured(shape, outline, band, height_));
        // The outer line goes under everything, so that only its rim is left to see.
        if (outline > 0) lay_line(band, figure_of(shapes_, tiles), outline, line, 1);
        std::size_t lined = 0;
        for (std::size_t i = 0; i < shapes_.size(); ++i) {
            const Shape& shape = shapes_[i];
            // Before the first colour of a part, the lines of all its shapes are laid. They show
            // on earlier parts, but within the part the colours cover them. This needs part
            // numbers that don't go down from one shape to the next.
            for (; lined < shapes_.size() && shapes_[lined].part <= shape.part; ++lined)
                if (shapes_[lined].outlined && inner_outline > 0)
                    lay_line(band, tiles[lined], inner_outline, line, shapes_[lined].alpha);
            lay_color(band, shape, tiles[i], shape.inside >= 0 ? &tiles[std::size_t(shape.inside)] : nullptr);
        }
        finish(band, picture);
    }
    return picture;
}

// Goes by position in the pixel array, so both pictures should have the same width. Otherwise rows
// would slip.
void lay_over(Picture& lower, const Picture& upper) {
    for (std::size_t i = 0; i < lower.pixels.size() && i < upper.pixels.size(); ++i) {
        std::uint32_t from = upper.pixels[i], to = lower.pixels[i];
        // Colours aren't multiplied by alpha here, so the upper one counts by its part of the sum.
        // Half over half gives 0.75 in all, two thirds of it from above.
        double above = (from >> 24) / 255.0, below = (to >> 24) / 255.0 * (1 - above), alpha = above + below;
        // Leaves the lower pixel untouched, and makes sure that alpha isn't zero when it is
        // divided by.
        if (above <= 0) continue;
        lower.pixels[i] =
            mix(to & 0xffffff, from & 0xffffff, above / alpha) | std::uint32_t(alpha * 255 + 0.5) << 24;
    }
}

}  // namespace art
