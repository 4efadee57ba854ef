#pragma once
// Leaves the game and returns to the login screen.

void leaveAccount();
// Leaves the game like leaveAccount(), and also deletes the preferences and secrets stored on this device, except unfinished
// purchases. `ofPublisherToo`: also logs out of the publisher's account.
void logOut(bool ofPublisherToo);
