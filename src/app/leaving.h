#pragma once
// Leaves the game and returns to the login screen.

void leaveAccount();
void logOut(bool ofPublisherToo);  // also deletes the data that the game stores on this device
