#pragma once
// A guest's account can't be used again after a logout. It becomes permanent if he connects it with an account of the publisher's
// platform.
#include <functional>

// Returns true if a guest is logged in to the platform.
bool isGuestAccount();
void connectGuestAccount(std::function<void()> connected);  // tells the player if it fails
