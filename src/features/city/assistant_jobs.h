#pragma once
// Jobs in the assistant's list (Assistant.cpp): construction, research, recruitment and armies. Each slot for a job has an entry,
// even if it is free or locked.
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
  bool countsDown = true;      // false: hides the remaining time; used for armies that stay at their target
  bool refreshesAtEnd = true;  // true: requests new data from the server when the job ends

  std::function<void()> go = {};  // action of the row's "go" button; null: no button
  const char* goLabel = "LangIns_0225_120";
  std::function<void()> speedUp = {}, collect = {};
};

struct AssistantTab {
  std::vector<AssistantJob> jobs;
  int busy = 0, room = 0;
};

AssistantTab assistantTab(EAssistantTitleType tab, const G2C_Help_Fast& info);
