#pragma once

#include <vector>

#include "runtime/instance.h"

// Which boxes lie where. The room is cut into square cells, and each knows what reaches into it; what stands
// outside the room counts to the nearest cell. Instances that changed are only noted, and sorted in before
// the next question that could be about them.
class CollisionGrid {
  public:
    void resize(int room_width, int room_height);  // empties it: everybody is noted as changed

    void note_stale(Instance& instance) {
        stale_.push_back(&instance);
        for (Kind kind = instance.kind(); kind && !kind->stale; kind = kind->parent) kind->stale = true;
    }
    void remove(Instance& instance);
    void refresh();  // sorts in what was noted; must happen before any of it is freed

    void refresh_for(Kind kind) {
        if (kind->stale) refresh();
    }

    // Calls visit(instance, its box) for each of a kind that meets the box, until it returns true. One that
    // reaches into several cells is visited once.
    template <class Visit>
    void visit(const Box& box, Kind kind, Visit&& visit) {
        refresh_for(kind);
        const Box cells = cells_of(box);
        for (int row = cells.top; row <= cells.bottom; ++row)
            for (int column = cells.left; column <= cells.right; ++column)
                for (const Entry& entry : cells_[std::size_t(row * columns_ + column)]) {
                    if (entry.kind < kind->number || entry.kind > kind->last || !overlap(box, entry.box))
                        continue;
                    // The cell that speaks for it is the first of those that both reach into.
                    const Box theirs = cells_of(entry.box);
                    if (std::max(theirs.left, cells.left) != column || std::max(theirs.top, cells.top) != row)
                        continue;
                    if (visit(*entry.instance)) return;
                }
    }

  private:
    struct Entry {
        Box box;
        int kind;
        Instance* instance;
    };

    static constexpr int cell_bits = 6;  // 64 pixels

    Box cells_of(const Box& box) const {  // right and bottom included
        return {std::clamp(box.left >> cell_bits, 0, columns_ - 1),
                std::clamp(box.top >> cell_bits, 0, rows_ - 1),
                std::clamp((box.right - 1) >> cell_bits, 0, columns_ - 1),
                std::clamp((box.bottom - 1) >> cell_bits, 0, rows_ - 1)};
    }
    void place(Instance& instance);
    void take_out(Instance& instance);

    int columns_ = 1, rows_ = 1;
    std::vector<std::vector<Entry>> cells_{1};
    std::vector<Instance*> stale_;
};

CollisionGrid& collision_grid();
