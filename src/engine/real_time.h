#pragma once
// Real time. Unlike game time, it doesn't depend on the time scale, and it continues while the app is in the background.
#include <functional>

class Scope;

double realTime();  // seconds since the game's start
void realTimeDelay(Scope& scope, double seconds, std::function<void()> run);
// True for two seconds after the app has been in the background for at least this time. Messages that arrive now can be old.
bool hasJustSlept(double seconds);
void forgetSleep();  // makes hasJustSlept() false; call it before a request whose results can't be old

// --- for the frame loop
void sleptFor(double seconds);  // increases realTime() by time that passed without frames, for example while the device slept
void runRealTimeDelays();
double secondsSinceBoot();  // includes the time while the device sleeps
