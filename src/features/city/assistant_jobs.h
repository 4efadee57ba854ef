#pragma once
// What the assistant tells of: a row for each thing that the city, the camps and the armies can do at the same time.
#include <functional>
#include <string>
#include <vector>

#include "protocol/economy/Help.h"

enum class EAssistantTitleType { None = -1, Building, Recruit, Battle };

struct AssistantJob {
  enum State { NotOpen, Free, NeedsVip, Working, Complete };

  const char* icon;
  State state = Free;
  std::string text;            // may be a key
  double rest = 0, total = 0;  // seconds of the work
  bool countsDown = true;      // an army that has arrived only stays
  bool asksAtEnd = true;       // whoever knows what comes then is the server

  std::function<void()> go = {};  // none: there is nowhere to go
  const char* goLabel = "LangIns_0225_120";
  std::function<void()> speedUp = {}, collect = {};
};

struct AssistantTab {
  std::vector<AssistantJob> jobs;
  int busy = 0, room = 0;
};

AssistantTab assistantTab(EAssistantTitleType tab, const G2C_Help_Fast& info);
