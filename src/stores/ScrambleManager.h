#pragma once
// Latest data of the rank races from the server.
#include "data/account.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/social/Guild.h"

struct ScrambleManager {
  static ScrambleManager& Instance() { return account<ScrambleManager>(); }

  OrderedMap<std::int32_t, CLS_AcitvityRank_Info> m_ConfigActivityRank;  // keyed by race id
  std::vector<CLS_GuildTopInfo> ClanListTop;                             // ranking of the race between clans, best first
};
