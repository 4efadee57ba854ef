#pragma once
// How the player has logged in.

namespace UIDataManager {

inline bool mIsGuest = false;  // true without an account on the platform
inline bool mIsAppleLogin = false;
inline bool mIsIgnoreAutoLogin =
    false;  // true after the player has deleted his account, so that the client doesn't log in with it again

}  // namespace UIDataManager
