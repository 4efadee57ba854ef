#pragma once
// The assistant, a panel that lists the player's work in progress: construction, research, recruiting, gathering of resources
// and fights against bandits.
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct CLS_ResourcesInfo {
  std::int32_t ConfigID{};
  std::int64_t LearnEndS{};  // seconds until the army leaves the resource point (not about learning, despite the name)
};

struct CLS_MapEnemyInfo {
  std::int32_t Uid{};
  std::int32_t ConfigID{};
  bool bWin{};
  std::int64_t EndTime{};  // seconds until the fight ends
};

struct C2G_Help_Fast : EmptyMessage<2345> {};

struct G2C_Help_Fast {
  static constexpr EProtocolId ProtocolId{2346};
  std::vector<CLS_BuildingPlayerInfo> ListBuilding;
  std::vector<CLS_ScienceInfo> ListScience;
  std::vector<CLS_ResourcesInfo> ListResource;
  std::vector<CLS_MapEnemyInfo> ListMapEnemy;
  CLS_RecruitInfo RecruitInfoBu;    // infantry
  CLS_RecruitInfo RecruitInfoQi;    // cavalry
  CLS_RecruitInfo RecruitInfoGong;  // archers
};
