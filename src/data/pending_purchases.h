#pragma once

namespace UIDataManager {

// The preference that names the latest order: with it a purchase that was paid but never delivered can still be found.
inline constexpr char pendingOrder[] = "randomDataKeyForPlayerPrefs";

// Asks the store, after so many seconds, for a purchase that was paid but never delivered, until none is left.
void CheckRecentOrderState(float seconds);

}  // namespace UIDataManager
