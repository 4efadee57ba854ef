#pragma once
// Variables that describe the player's login.

namespace UIDataManager {

inline bool mIsGuest = false;  // true if the player has logged in as a guest
inline bool mIsAppleLogin = false;
inline bool mIsIgnoreAutoLogin = false;  // true: skips the next automatic login, because the account was deleted

}  // namespace UIDataManager
