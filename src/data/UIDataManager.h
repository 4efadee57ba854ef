#pragma once
// The state of the running game that isn't the player's own, and what screens ask of the design data. Its operations stand in
// a header for each concern; include only that where one is enough.
#include "data/awards.h"
#include "data/building_rows.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/number_texts.h"
#include "data/red_dots.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/unlocks.h"
