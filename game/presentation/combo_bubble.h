#pragma once

// The combo's count in a bubble under the TV, and the fuse that burns down until the combo ends. The bubble
// drops in, swings to rest, hops when time gets short, and leaves upward.
struct ComboBubble {
    int combo_state = 0;  // dropping in, settling, holding
    double combo_posX = 0, combo_posY = -500, combo_vsp = 0;
    double combofill_x = 0, combofill_index = 0;

    static double foot_of_combo();  // how far down it hangs; 0: there is none
    void move_combo();
    void burn_fuse();  // while the bubble is shown
    void draw_combo(double hud_posY, double frame) const;
};
