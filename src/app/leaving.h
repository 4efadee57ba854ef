#pragma once
// Ends the player's session and returns to the login screen.

// Deletes the account's data from memory, logs out of the chat and ends the current match. Call it whenever the next login can be
// that of another player.
void endSession();
void leaveAccount();  // calls endSession(), closes all screens and opens the login screen
// Calls leaveAccount(), and also deletes all settings and passwords stored on this device, except those in data/lasting_keys.h.
// `ofPublisherToo`: also logs out of the publisher's account.
void logOut(bool ofPublisherToo);
