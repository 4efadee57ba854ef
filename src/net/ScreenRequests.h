#pragma once
// Keeps the read requests whose answers the scene and its open screens show, and repeats them in the background: at midnight,
// after a lost or refused change, and when a countdown ends. A background refresh updates what is open. It can't open anything,
// and lists, panels and windows stay as the player has them (isBackgroundRefresh(), net/current_request.h).
#include <cstddef>
#include <set>
#include <span>
#include <string>
#include <vector>

#include "app/GameSceneManager.h"
#include "app/Singleton.h"
#include "engine/date_time.h"
#include "net/SentRequest.h"

class UIBase;

class ScreenRequests : public Singleton<ScreenRequests> {
public:
  void keep(SentRequest answered);

  void refresh();                             // everything that is open, now
  void refreshSoon();                         // the same, after the servers have settled a change
  void refreshSoon(const UIBase& countdown);  // the screen with this countdown, which has ended
  void refreshWithinMinute();                 // the scene; a random delay spreads the load that all clients cause at one time
  void watchDay();                            // once a frame, while the player is in the game: refreshes after midnight

  // False if the running refresh has sent this request already, or if the same request of the player is waiting for its answer.
  bool isNeeded(std::span<const std::byte> request);

private:
  friend Singleton;
  ScreenRequests() = default;

  struct Kept {
    SentRequest request;
    GameSceneManager::SceneType scene;

    bool isOpen() const;
  };
  std::vector<Kept> kept_;                    // in the order in which they were answered
  std::set<std::vector<std::uint8_t>> sent_;  // by the running refresh
  std::set<std::string> soon_;                // screens that wait for the next refreshSoon()
  double lastSoon_ = -100;                    // when the last one began
  DateTime day_{0};

  template <class Wanted>
  void refresh(Wanted wanted);
  void planRefresh();
};
