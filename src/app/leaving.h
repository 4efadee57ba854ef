#pragma once
// The way out of the game, back to the login screen.

void leaveAccount();
void logOut(bool ofPublisherToo);  // forgets also what this device keeps
