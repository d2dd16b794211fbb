#pragma once

#include <vector>

#include "game/enemies/framework/baddie.h"
#include "runtime/random.h"

// A boss who is fought like an enemy, against the clock of his room's obj_bosscontroller. Each hit makes him
// quicker, and a throw that doesn't end him only brings him back to his feet. A kind is one file in this
// folder: its states, when it leaps, and when it can't be hit.
struct EliteBoss : obj_baddie {
    OBJECT(EliteBoss, obj_baddie)
    EliteBoss();

    void room_start() override;
    void run_state() override;
    void look_for_trouble() override;

    virtual bool leaps() const { return false; }  // through everything
    virtual bool is_guarded() const { return false; }
    virtual void land_on_feet() {}  // after a throw

    double wastedhits() const { return 8 - elitehit; }  // that he has taken: they shorten his pauses

  private:
    bool savedthrown = false;
};

// One at random of those that will do; nullptr, if none will
template <class T, class Fits>
T* draw_one(Fits&& fits) {
    std::vector<T*> fitting;
    with<T>([&](T& each) {
        if (fits(each)) fitting.push_back(&each);
    });
    return fitting.empty() ? nullptr : fitting[std::size_t(chance.whole(0, int(fitting.size()) - 1))];
}
