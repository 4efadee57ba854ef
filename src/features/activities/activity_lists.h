#pragma once
// Decides which activities a screen lists, and in which order.
#include <vector>

#include "protocol/activity/Acitvity.h"

enum class EActivityState { None = -1, Opening = 0, WillOpen = 1, Closed = 2, Permanent = 3 };

namespace activities {

// Values of ConfigActivity::Enter, which decides whether Page_Activity or Page_SpecialActivity lists an activity.
inline constexpr int hubEntrance = 1, specialEntrance = 2;

using List = std::vector<CLS_AcitvityInfo>;

EActivityState stateOf(const CLS_AcitvityInfo& activity);

// Returns the activities for Page_Activity. If the server hasn't sent one of them, adds it as an ended activity.
List hubActivities(const G2C_Acitvity_List& answer);
List special(const G2C_Acitvity_List& answer);  // activities for Page_SpecialActivity

// Removes activities that the server has closed, unless they will open later. Moves upcoming activities to the end of the list.
List sortedWithoutEnded(List all);

}  // namespace activities
