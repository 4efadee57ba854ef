#pragma once
// Which activities a list shows, in which order and in which state.
#include <vector>

#include "protocol/activity/Acitvity.h"

enum class EActivityState { None = -1, Opening = 0, WillOpen = 1, Closed = 2, Permanent = 3 };

namespace activities {

inline constexpr int hubEntrance = 1, specialEntrance = 2;  // ConfigActivity.Enter

using List = std::vector<CLS_AcitvityInfo>;

EActivityState stateOf(const CLS_AcitvityInfo& activity);  // by the server's clock

List ofTheHub(const G2C_Acitvity_List& told);  // with those that only the design data knows
List special(const G2C_Acitvity_List& told);   // by id

// Open ones, permanent ones, those of no known state, those to come; each by id. What is over is left out.
List inOrder(List all);

}  // namespace activities
