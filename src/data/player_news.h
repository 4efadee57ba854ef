#pragma once
// Events for changes in the player's data. app/news.h explains when they are sent.
#include "app/news.h"

struct LordChanged {};      // the lord himself, his resources, his flags
struct GeneralsChanged {};  // the list of generals, their equipment, their strength
struct BagChanged {};       // items, and equipment that no general wears
struct FiefChanged {};      // buildings and their stocks, recruits, sciences
struct DayChanged {};       // midnight by the server's clock
