#pragma once
// Content of the assistant: one row for each job that buildings, barracks and armies can do at the same time.
#include <functional>
#include <string>
#include <vector>

#include "protocol/economy/Help.h"

enum class EAssistantTitleType { None = -1, Building, Recruit, Battle };

struct AssistantJob {
  enum State { NotOpen, Free, NeedsVip, Working, Complete };

  const char* icon;
  State state = Free;
  std::string text;            // text or text key
  double rest = 0, total = 0;  // remaining and total time in seconds
  bool countsDown = true;      // false for an army that stays at its target
  bool asksAtEnd = true;       // true if the server must be asked for the result at the end

  std::function<void()> go = {};  // null if there is no screen to open
  const char* goLabel = "LangIns_0225_120";
  std::function<void()> speedUp = {}, collect = {};
};

struct AssistantTab {
  std::vector<AssistantJob> jobs;
  int busy = 0, room = 0;
};

AssistantTab assistantTab(EAssistantTitleType tab, const G2C_Help_Fast& info);
