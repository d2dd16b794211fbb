#pragma once

void scr_editor_init_buttons();
bool scr_editor_update_buttons();  // every frame; is the mouse on one of them?
