#pragma once
// Real time. Unlike game time, it doesn't depend on the time scale, and it continues while the app is in the background.
#include <functional>

class Scope;

double realTime();  // seconds since the start
void realTimeDelay(Scope& scope, double seconds, std::function<void()> run);

// --- for the frame loop
void sleptFor(double seconds);  // adds time that passed without frames
void runRealTimeDelays();       // runs the delays that are due
double secondsSinceBoot();      // includes the time while the device sleeps
