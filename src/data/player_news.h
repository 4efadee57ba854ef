#pragma once
// Events that tell listeners which of the player's data has changed. They are sent with notifyChanged() (app/news.h).
#include "app/news.h"

struct LordChanged {};      // the lord's level, name, resources and flags
struct GeneralsChanged {};  // the list of generals, their equipment, their strength
struct BagChanged {};       // items, and equipment that no general wears
struct FiefChanged {};      // buildings, their stored resources, recruiting and research
struct DayChanged {};       // midnight by the server's clock

// Sent together with LordChanged, GeneralsChanged and BagChanged, but only once if several of them are sent. Panels listen to
// this event if they show how much the player owns, or whether he can pay a price.
struct BelongingsChanged {};
