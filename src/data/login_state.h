#pragma once
// How the player came in.

namespace UIDataManager {

inline bool mIsGuest = false;  // without an account at the platform
inline bool mIsAppleLogin = false;
inline bool mIsIgnoreAutoLogin = false;  // that account was just deleted: don't log in with it again

}  // namespace UIDataManager
