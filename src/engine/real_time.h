#pragma once
// Time that continues at any time scale, and while the app sleeps in the background. Game time stops in the background.
#include <functional>

class Scope;

double realTime();  // seconds since the start
void realTimeDelay(Scope& scope, double seconds, std::function<void()> run);

// --- for the frame loop
void sleptFor(double seconds);  // adds time that the frames have left out
void runRealTimeDelays();       // runs the delays that are due
double secondsSinceBoot();      // includes the time while the device sleeps
