#pragma once
// Latest data from the server about the rank races: events in which players or clans compete for the first places of a ranking.
#include "data/account.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/social/Guild.h"

struct ScrambleManager {
  static ScrambleManager& Instance() { return account<ScrambleManager>(); }

  OrderedMap<std::int32_t, CLS_AcitvityRank_Info> m_ConfigActivityRank;  // competitions for ranks, keyed by their ConfigId
  std::vector<CLS_GuildTopInfo> ClanListTop;                             // ranking of the competition between clans, best first
};
