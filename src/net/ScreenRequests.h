#pragma once
// Refreshes the scene and its open screens in the background: at midnight, when a countdown ends, when the server refuses a
// change, and when the answer to a change was lost. For this purpose, the class stores the read requests of the scene and its
// screens, and sends them again. The answers update the shown data, but open no screens (isBackgroundRefresh() in
// net/current_request.h).
#include <cstddef>
#include <map>
#include <set>
#include <span>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "app/Singleton.h"
#include "engine/date_time.h"
#include "net/SentRequest.h"

class UIBase;

class ScreenRequests : public Singleton<ScreenRequests> {
public:
  void keep(SentRequest answered);
  void forget(std::string_view screen);  // call it when the player opens a screen, because it will send its own requests

  void refresh();                             // refreshes the scene and all open screens now
  void refreshSoon();                         // like refresh(), but some seconds later, when the servers have processed a change
  void refreshSoon(const UIBase& countdown);  // refreshes the screen that contains `countdown`; call it when the countdown ends
  void refreshWithinMinute();                 // refreshes the scene after a random delay, so that not all clients do it at once
  void watchDay();                            // refreshes after midnight; call it once per frame while the player is in the game

  // False if the refresh that began at this time has already sent this request, or if the player is waiting for the answer to a
  // request of the same type.
  bool isNeeded(std::span<const std::byte> request, double refreshTime);

private:
  friend Singleton;
  ScreenRequests() = default;

  std::vector<SentRequest> kept_;                                // requests to repeat, in the order of their answers
  std::map<std::string, double> planned_;                        // when each screen refreshes; "" is the scene
  double refreshed_ = -100;                                      // when the last planned refresh began
  std::set<std::pair<double, std::vector<std::uint8_t>>> sent_;  // requests of the last refreshes, with the refresh's time
  DateTime day_{0};

  template <class Wanted>
  void refresh(Wanted wanted);
  void plan(const std::string& screen, double time);
  void planScreens(double time);
  void refreshDue();
  double soon() const;
};
