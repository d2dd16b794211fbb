#pragma once

#include <deque>
#include <vector>

#include "game/stand_ins/art/colors.h"
#include "runtime/geometry.h"
#include "runtime/picture.h"

namespace art {

inline Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }
inline Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
inline Point operator*(Point a, double by) { return {a.x * by, a.y * by}; }
inline Point blend(Point a, Point b, double share) { return a + (b - a) * share; }
inline double length(Point a) { return std::hypot(a.x, a.y); }

// Where a limb at this angle points: 0 hangs down, 90 points ahead (right), 180 up.
inline Point towards(double angle) { return {std::sin(angle * degrees), std::cos(angle * degrees)}; }

// As good as chance, and the same in every picture: from 0 up to 1
inline double scatter(int i, int salt = 0) {
    const double value = std::sin(i * 12.9898 + salt * 78.233) * 43758.5453;
    return value - std::floor(value);
}

// Moves, turns and scales what is drawn. Read it inside out: at(place).turned(20).scaled(2) scales first.
struct Placement {
    double xx = 1, xy = 0, yx = 0, yy = 1;
    Point offset;

    Placement at(Point point) const { return {xx, xy, yx, yy, of(point)}; }
    Placement turned(double angle) const;  // in degrees, clockwise
    Placement scaled(double x, double y) const { return {xx * x, xy * y, yx * x, yy * y, offset}; }
    Placement scaled(double by) const { return scaled(by, by); }
    Placement holding(const Placement& inner) const;  // the inner one, moved along with this one
    Point of(Point p) const { return Point{xx * p.x + xy * p.y, yx * p.x + yy * p.y} + offset; }
    double size() const { return std::sqrt(std::abs(xx * yy - xy * yx)); }
};

// One shape of a drawing. Its setters can be chained.
struct Shape {
    enum class Kind { stroke, ellipse, polygon };

    Shape& flat() { return shadow = 0, *this; }        // one colour all over
    Shape& bare() { return outlined = false, *this; }  // no outline: for what lies on something else
    Shape& detail() { return flat().bare(); }
    Shape& on(const Shape& other);                        // shows only where the other shape is
    Shape& fade(Color to) { return bottom = to, *this; }  // from its colour at the top to this one
    Shape& see_through(double share) { return alpha = share, *this; }
    Shape& soft(double pixels) { return blur = pixels, *this; }
    Shape& depth(double pixels) { return shadow = pixels, *this; }  // how wide its shadow side is

    Kind kind = Kind::stroke;
    std::vector<Point>
        points;  // in the picture; but an ellipse has its centre and its two radii, not yet placed
    std::vector<double> radii;  // a stroke: one for each point; a polygon: how round its corners are
    Placement place;
    Color color = 0, bottom = 0;
    double shadow = 0, alpha = 1, blur = 0;
    bool outlined = true;
    int part = 0, index = 0, inside = -1;
};

// A picture as a list of shapes. They are painted at the end, because one dark line runs around all of them
// together, and a thinner one around each part.
class Drawing {
  public:
    Drawing(int width, int height) : width_(width), height_(height) {}

    Placement place;             // for the shapes to come
    double outline = 2.2;        // around the whole figure, in pixels
    double inner_outline = 1.1;  // around each part
    Color line = ink;

    void part() { ++part_; }  // what follows until the next part is one piece: a sleeve, a head with its hair

    Shape& stroke(std::vector<Point> points, std::vector<double> radii, Color color);
    Shape& line_to(Point from, Point to, double radius, Color color) {
        return stroke({from, to}, {radius, radius}, color);
    }
    Shape& ellipse(Point center, double radius_x, double radius_y, Color color, double turned = 0);
    Shape& circle(Point center, double radius, Color color) { return ellipse(center, radius, radius, color); }
    Shape& polygon(std::vector<Point> points, Color color, double roundness = 0);
    Shape& box(double left, double top, double right, double bottom, Color color, double roundness = 0);
    Shape& blob(const std::vector<Point>& points, Color color);  // a smooth line through all points

    Picture paint() const;

  private:
    Shape& add(Shape shape);

    int width_, height_, part_ = 0;
    std::deque<Shape> shapes_;  // a deque: the shapes that setters and masks refer to stay where they are
};

// A smooth line through the points; closed, if it ends where it began.
std::vector<Point> curve(const std::vector<Point>& points, int steps = 5);

// Puts the upper picture over the lower one, which is as large.
void lay_over(Picture& lower, const Picture& upper);

}  // namespace art
