#pragma once
// Decides which activities a screen lists, and in which order.
#include <vector>

#include "protocol/activity/Acitvity.h"

enum class EActivityState { None = -1, Opening = 0, WillOpen = 1, Closed = 2, Permanent = 3 };

namespace activities {

inline constexpr int hubEntrance = 1, specialEntrance = 2;  // values of ConfigActivity.Enter: the screen that lists the activity

using List = std::vector<CLS_AcitvityInfo>;

EActivityState stateOf(const CLS_AcitvityInfo& activity);  // uses the server's clock

List hubActivities(const G2C_Acitvity_List& told);  // adds activities that the server hasn't sent, from the design table
List special(const G2C_Acitvity_List& told);        // activities of the screen for special ones, sorted by id

// Removes activities that are over. Sorts the others by state (open, permanent, no state from the server, upcoming), then by id.
List sortedWithoutEnded(List all);

}  // namespace activities
