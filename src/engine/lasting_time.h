#pragma once
// Seconds since the start on a clock that runs on while the app sleeps in the background, and at any time scale. Game time
// stops there.
double lastingTime();

void sleptFor(double seconds);  // whoever drives the frames tells what they left out
double secondsSinceBoot();      // of the device, asleep or not
