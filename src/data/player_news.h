#pragma once
// News of what the player owns, as app/news.h tells them. Each comes once for a whole message of the server.
#include "app/news.h"

struct LordChanged {};      // he himself, his resources, and what the server keeps of him
struct GeneralsChanged {};  // who they are, what they wear, how strong they are
struct BagChanged {};       // items, and equipment that nobody wears
struct FiefChanged {};      // buildings and what waits in them, recruits, sciences
struct DayChanged {};       // midnight by the server's clock
