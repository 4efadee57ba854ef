#pragma once
// Ends the player's session and returns to the login screen.

void leaveAccount();
// Calls leaveAccount(), and also deletes all settings and passwords stored on this device, except those in data/lasting_keys.h.
// `ofPublisherToo`: also logs out of the publisher's account.
void logOut(bool ofPublisherToo);
