#pragma once
// A console for developers: the "`" key shows the log, frame rate and memory use, and other keys are shortcuts for testing.
// It also handles the device's back key. In release mode, only the back key works.
#include <deque>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/log.h"
#include "engine/node.h"
#include "engine/signal.h"

class UTFPS {
public:
  int fps = 0;
  void update(double frameSeconds);  // updates `fps` every half second

private:
  static constexpr double calcRate = 0.5;
  int frameCount = 0;
  double rateDuration = 0;
};

class UTConsole : public Singleton<UTConsole> {
  friend Singleton;
  UTConsole();

public:
  ~UTConsole() override;

  Signal<const logs::Entry&> entryAdded;  // sent for each new log entry, on the main thread

  const std::deque<logs::Entry>& entries() const { return entries_; }  // the latest entries; empty in release mode
  void clear();
  void show(bool show);
  bool shown() const { return bool(window_); }

private:
  static constexpr std::size_t mostEntries = 200;

  UTFPS fpsCounter;
  std::deque<logs::Entry> entries_;
  Ref<Node> window_;

  void HandleLog(const logs::Entry& entry);
  void update();
};
