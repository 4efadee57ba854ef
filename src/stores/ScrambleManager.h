#pragma once
// The rank races, as the server told them last.
#include "data/account.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/social/Guild.h"

struct ScrambleManager {
  static ScrambleManager& Instance() { return account<ScrambleManager>(); }

  OrderedMap<std::int32_t, CLS_AcitvityRank_Info> m_ConfigActivityRank;  // by race
  std::vector<CLS_GuildTopInfo> ClanListTop;                             // of the race of the clans, best first
};
