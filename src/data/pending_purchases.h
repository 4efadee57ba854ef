#pragma once

namespace UIDataManager {

// Asks the store, after so many seconds, for a purchase that was paid but never delivered, until none is left.
void CheckRecentOrderState(float seconds);

}  // namespace UIDataManager
