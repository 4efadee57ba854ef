#pragma once
// Writes new log entries to outLog.txt, and shows errors in red over the game. Not used in release mode.
#include <deque>
#include <string>

#include "engine/log.h"
#include "engine/node.h"

namespace ui {
class Text;
}

class OutLog : public Behaviour {
protected:
  void onCreate() override;
  void onUpdate() override;

private:
  static constexpr char file[] = "outLog.txt";
  static constexpr std::size_t mostLines = 21;

  std::string unwritten_;
  std::deque<std::string> lines_;
  Ref<ui::Text> shown_;

  void add(const logs::Entry& entry);
};
