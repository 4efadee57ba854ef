#pragma once
// Hours of the world, not of the game: they pass at any time scale, and while the app sleeps in the background. Game time stops
// there.
#include <functional>

class Scope;

double realTime();  // seconds since the start
void realTimeDelay(Scope& scope, double seconds, std::function<void()> run);

// --- for whoever drives the frames
void sleptFor(double seconds);  // he tells what he has left out
void runRealTimeDelays();       // what is due
double secondsSinceBoot();      // of the device, asleep or not
