#pragma once
// How the player has logged in.

namespace UIDataManager {

inline bool mIsGuest = false;  // true if the player has no account on the platform
inline bool mIsAppleLogin = false;
inline bool mIsIgnoreAutoLogin = false;  // true after the account was deleted, so that the next login isn't automatic

}  // namespace UIDataManager
