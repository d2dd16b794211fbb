/*
 * Finds the instances whose boxes meet a box or a shape, and runs the rules for those that touch.
 * Each question goes to the one shared grid, which first sorts in the noted changes if the kind
 * asked about is marked stale, then offers the instances whose boxes overlap the question's
 * bounding box; the shapes test these more closely. Rules collect in a list as they register and
 * are turned into a table by kind at the first run, so a rule added later has no effect.
 */
#include "runtime/collision.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "runtime/collision_grid.h"
#include "runtime/world.h"

CollisionGrid& collision_grid() {
    static CollisionGrid grid;
    return grid;
}

// The grid

void CollisionGrid::resize(int room_width, int room_height) {
    // A room 640 wide gets 11 columns: 640 >> 6 is 10, and the extra one takes what stands at or
    // beyond the right edge.
    columns_ = std::max(1, (room_width >> cell_bits) + 1);
    rows_ = std::max(1, (room_height >> cell_bits) + 1);
    cells_.assign(std::size_t(columns_) * std::size_t(rows_), {});
    stale_.clear();
    for (Kind kind : all_kinds()) kind->stale = false;
    for (Instance* instance : kind_of<Instance>->instances) {
        // An empty box means that it stands in no cell, so place() enters it afresh instead of
        // searching the cells just emptied.
        instance->grid_box_ = Box();
        instance->grid_stale_ = instance->awake();
        if (instance->awake()) note_stale(*instance);
    }
}

// Needs a box that is entered in the grid: the search in each cell counts on finding the instance.
// The last entry fills the gap, so a cell keeps no order, and whoever asks must sort or compare by
// creation.
void CollisionGrid::take_out(Instance& instance) {
    const Box cells = cells_of(instance.grid_box_);
    for (int row = cells.top; row <= cells.bottom; ++row)
        for (int column = cells.left; column <= cells.right; ++column) {
            auto& cell = cells_[std::size_t(row * columns_ + column)];
            const auto found = std::find_if(cell.begin(), cell.end(),
                                            [&](const Entry& entry) { return entry.instance == &instance; });
            *found = cell.back();
            cell.pop_back();
        }
    instance.grid_box_ = Box();
}

void CollisionGrid::place(Instance& instance) {
    instance.grid_stale_ = false;
    const Box box = instance.bbox();
    if (box == instance.grid_box_) return;
    // The parents count too, because a question about a parent also covers its derived kinds.
    for (Kind kind = instance.kind(); kind; kind = kind->parent) ++kind->changes;

    const Box old_cells = cells_of(instance.grid_box_), cells = cells_of(box);
    // While it reaches into the same cells, only the box in its entries is replaced. Moving from
    // pixels 10-29 to 20-39 stays in column 0; moving on to 50-69 adds column 1, so it is taken
    // out and entered again.
    const bool stays = !box.empty() && !instance.grid_box_.empty() && cells == old_cells;
    if (!stays && !instance.grid_box_.empty()) take_out(instance);
    instance.grid_box_ = box;
    if (box.empty()) return;
    for (int row = cells.top; row <= cells.bottom; ++row)
        for (int column = cells.left; column <= cells.right; ++column) {
            auto& cell = cells_[std::size_t(row * columns_ + column)];
            if (stays)
                std::find_if(cell.begin(), cell.end(), [&](const Entry& entry) {
                    return entry.instance == &instance;
                })->box = box;
            else
                cell.push_back({box, instance.kind()->number, &instance});
        }
}

void CollisionGrid::remove(Instance& instance) {
    // One without a place in the grid could not be met, so its going changes no answer and isn't
    // counted.
    if (!instance.grid_box_.empty()) {
        take_out(instance);
        for (Kind kind = instance.kind(); kind; kind = kind->parent) ++kind->changes;
    }
}

void CollisionGrid::refresh() {
    for (Instance* instance : stale_) {
        if (instance->awake())
            place(*instance);
        else
            instance->grid_stale_ = false;
        // note_stale() stops climbing at the first kind already marked. That works only because
        // the marks of the whole chain are dropped together with the list.
        for (Kind kind = instance->kind(); kind; kind = kind->parent) kind->stale = false;
    }
    stale_.clear();
}

// Questions

unsigned changes_of(Kind kind) {
    // A move that is only noted hasn't been counted yet, so it must be sorted in before the number
    // is read.
    collision_grid().refresh_for(kind);
    return kind->changes;
}

void instances_in(const Box& box, Kind kind, std::vector<Instance*>& found) {
    // Kept as an offset, since push_back may move the vector's storage. What the caller had in it
    // before stays unsorted in front.
    const auto before = std::ptrdiff_t(found.size());
    if (kind->awake == 0 || box.empty()) return;
    collision_grid().visit(box, kind, [&](Instance& instance) {
        found.push_back(&instance);
        return false;
    });
    std::sort(found.begin() + before, found.end(), created_before);
}

namespace {

// The first created of a kind that meets the box and passes the test
template <class Test>
Instance* first_in(const Box& box, Kind kind, const Instance* except, Test&& test) {
    Instance* found = nullptr;
    if (kind->awake == 0 || box.empty()) return found;
    collision_grid().visit(box, kind, [&](Instance& instance) {
        // Cells are visited by place, not by age, so the search can't end at the first hit. The
        // test comes last and is spared for those that wouldn't win anyway.
        if (&instance != except && (!found || created_before(&instance, found)) && test(instance.bbox()))
            found = &instance;
        return false;
    });
    return found;
}

// Right and bottom lie one past the last pixel: the point (3.7, 5.2) gives 3, 5, 4, 6, which is a
// single pixel.
Box box_around(double left, double top, double right, double bottom) {
    return {int(std::floor(left)), int(std::floor(top)), int(std::floor(right)) + 1,
            int(std::floor(bottom)) + 1};
}

double distance_to_box(double x, double y, const Box& box) {
    // Measures to the last pixel, not to the border behind it: for a box from 10 to 20, x = 25 is
    // 6 away and x = 15 is 0.
    const double dx = std::max({box.left - x, 0.0, x - (box.right - 1)});
    const double dy = std::max({box.top - y, 0.0, y - (box.bottom - 1)});
    return std::hypot(dx, dy);
}

// Does the line from a to b cross the box? Cuts off what lies outside, side by side.
bool line_meets_box(Point a, Point b, const Box& box) {
    // The part of the line still inside, as fractions of the way from a to b. From x = 0 to 10, a
    // box from 4 to 6 leaves 0.35 to 0.55; once from exceeds to, nothing is left.
    double from = 0, to = 1;
    const auto cut = [&](double start, double step, double low, double high) {
        // A line parallel to these sides is either between them all the way or not at all, and
        // dividing by its step would fail.
        if (step == 0) return low <= start && start <= high;
        double enter = (low - start) / step, leave = (high - start) / step;
        if (enter > leave) std::swap(enter, leave);
        from = std::max(from, enter);
        to = std::min(to, leave);
        return from <= to;
    };
    // A pixel's place is its middle, so that a line along an edge belongs to one side only.
    return cut(a.x, b.x - a.x, box.left - 0.5, box.right - 0.5) &&
           cut(a.y, b.y - a.y, box.top - 0.5, box.bottom - 0.5);
}

}  // namespace

Instance* instance_in(const Box& box, Kind kind, const Instance* except) {
    return first_in(box, kind, except, [](const Box&) { return true; });
}

bool any_in(const Box& box, Kind kind, const Instance* except) {
    bool found = false;
    if (kind->awake == 0 || box.empty()) return false;
    // Assigns and returns the same answer: the visit ends at the first one that isn't the
    // exception, as its age doesn't matter here.
    collision_grid().visit(box, kind, [&](const Instance& instance) { return found = &instance != except; });
    return found;
}

Instance* collision_point(double x, double y, Kind kind, const Instance* except) {
    return instance_in(box_around(x, y, x, y), kind, except);
}

Instance* collision_line(double x1, double y1, double x2, double y2, Kind kind, const Instance* except) {
    return first_in(box_around(std::min(x1, x2), std::min(y1, y2), std::max(x1, x2), std::max(y1, y2)), kind,
                    except, [&](const Box& box) {
                        return line_meets_box({x1, y1}, {x2, y2}, box);
                    });
}

Instance* collision_circle(double x, double y, double radius, Kind kind, const Instance* except) {
    return first_in(box_around(x - radius, y - radius, x + radius, y + radius), kind, except,
                    [&](const Box& box) { return distance_to_box(x, y, box) <= radius; });
}

Instance* collision_triangle(Point a, Point b, Point c, Kind kind, const Instance* except) {
    const auto [left, right] = std::minmax({a.x, b.x, c.x});
    const auto [top, bottom] = std::minmax({a.y, b.y, c.y});
    return first_in(box_around(left, top, right, bottom), kind, except,
                    [&](const Box& box) { return box_meets_triangle(box, a, b, c); });
}

// Looks at which side of each edge the point lies. Only mixed signs put it outside, so the corners
// may run either way round and a point on an edge is inside. For (0,0), (4,0), (0,4) and the point
// (1,1), the sides are 4, 8 and 4.
bool point_in_triangle(Point point, Point a, Point b, Point c) {
    const auto side = [&](Point from, Point to) {
        return (to.x - from.x) * (point.y - from.y) - (to.y - from.y) * (point.x - from.x);
    };
    const double ab = side(a, b), bc = side(b, c), ca = side(c, a);
    return !((ab < 0 || bc < 0 || ca < 0) && (ab > 0 || bc > 0 || ca > 0));
}

bool box_meets_triangle(const Box& box, Point a, Point b, Point c) {
    // Needed for a box wholly within the triangle, which no edge crosses. A triangle within the
    // box is already found by its edges.
    const Point middle{(box.left + box.right - 1) / 2.0, (box.top + box.bottom - 1) / 2.0};
    return line_meets_box(a, b, box) || line_meets_box(b, c, box) || line_meets_box(c, a, box) ||
           point_in_triangle(middle, a, b, c);
}

double distance_to(const Instance& a, const Instance& b) {
    const Box mine = a.bbox(), theirs = b.bbox();
    // Counts from last pixel to first pixel, so boxes side by side are 1 apart: with mine.right
    // and theirs.left both 10, it is 10 - 10 + 1.
    const double dx = std::max({theirs.left - mine.right + 1, mine.left - theirs.right + 1, 0});
    const double dy = std::max({theirs.top - mine.bottom + 1, mine.top - theirs.bottom + 1, 0});
    return overlap(mine, theirs) ? 0 : std::hypot(dx, dy);
}

double distance_to_point(const Instance& instance, double x, double y) {
    return distance_to_box(x, y, instance.bbox());
}

double point_distance(double x1, double y1, double x2, double y2) { return std::hypot(x2 - x1, y2 - y1); }

double point_direction(double x1, double y1, double x2, double y2) {
    if (x1 == x2 && y1 == y2) return 0;
    // y is turned round because it grows downward: straight up gives 90, and straight down gives
    // -90, which becomes 270.
    const double direction = std::atan2(y1 - y2, x2 - x1) / degrees;
    return direction < 0 ? direction + 360 : direction;
}

// Whoever goes straight to a side doesn't also rise by a hair: some look at the sign.
double lengthdir_x(double length, double direction) {
    // The remainder is 90 for 90 but -90 for 270, hence the abs.
    const bool upright = std::abs(std::remainder(direction, 180)) == 90;
    return upright ? 0 : length * std::cos(direction * degrees);
}
double lengthdir_y(double length, double direction) {
    const bool level = std::remainder(direction, 180) == 0;
    return level ? 0 : -length * std::sin(direction * degrees);
}

// Collision events

namespace {

std::vector<CollisionRule>& collision_rules() {
    // Made at the first call, so rules in other files can register in whatever order their globals
    // are built.
    static std::vector<CollisionRule> rules;  // they register before main
    return rules;
}

// The rules of each kind, its parents' included where it has none of its own for the same other kind. Sorted
// by the other kind, so that the order doesn't hang on how the program was linked.
const std::vector<std::vector<CollisionRule>>& rules_by_kind() {
    static const auto table = [] {
        std::vector<std::vector<CollisionRule>> rules(all_kinds().size());
        for (Kind kind : all_kinds()) {
            auto& own = rules[std::size_t(kind->number)];
            for (const CollisionRule& rule : collision_rules())
                if (rule.self == kind) own.push_back(rule);
            // Copies the parent's finished list, including what that inherited, so all_kinds()
            // must name parents before their children.
            if (kind->parent)
                for (const CollisionRule& inherited : rules[std::size_t(kind->parent->number)])
                    if (std::none_of(own.begin(), own.end(), [&](const CollisionRule& rule) {
                            return rule.other == inherited.other;
                        }))
                        own.push_back(inherited);
            std::stable_sort(own.begin(), own.end(), [](const CollisionRule& a, const CollisionRule& b) {
                return a.other->number < b.other->number;
            });
        }
        return rules;
    }();
    return table;
}

}  // namespace

void add_collision_rule(const CollisionRule& rule) { collision_rules().push_back(rule); }

void run_collision_events() {
    // Both lists hold bare pointers while rules run, so an instance may fall out of use meanwhile
    // but must not be freed.
    std::vector<Instance*> touching, met;
    const auto& rules = rules_by_kind();
    for (Kind kind : all_kinds())
        if (kind->awake > 0 && !rules[std::size_t(kind->number)].empty())
            with(kind, [&](Instance& instance) {
                // Taken only under its exact kind, so that nobody is listed twice; its parents'
                // rules are already in its own row.
                if (instance.kind() == kind) touching.push_back(&instance);
            });
    std::sort(touching.begin(), touching.end(), created_before);

    for (Instance* self : touching)
        for (const CollisionRule& rule : rules[std::size_t(self->kind()->number)]) {
            if (!self->awake()) break;
            met.clear();
            // Asked anew for each rule, so a move made by one rule counts for the next. Within one
            // rule the list stays as it was.
            instances_in(self->bbox(), rule.other, met);
            for (Instance* other : met)
                if (other != self && other->awake() && self->awake()) rule.act(rule.rule, *self, *other);
        }
}
