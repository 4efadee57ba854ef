#pragma once
// Leaves the game and returns to the login screen.

void leaveAccount();
// Leaves the game like leaveAccount(), and also deletes the data that the game stores on this device. `ofPublisherToo`: also logs
// out of the publisher's account.
void logOut(bool ofPublisherToo);
