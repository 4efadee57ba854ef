#pragma once
// Input of a battle. Fill it and call one of the `EnterBattleScene…` functions of BattleManager.
#include <cstdint>
#include <vector>

#include "protocol/core/MapRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/world/Camp.h"
#include "protocol/world/WorldRecords.h"

struct CityNPCInfo {                  // defenders of a city
  std::int32_t CityUid{}, CampUid{};  // camp 1 is the inner city
  CLS_CampNpc CampNpc;
  CLS_CountInfo wallHp;
  std::int32_t WallDef{};
};

struct BattleInitData {
  using LineUp = OrderedMap<std::int32_t, CLS_WarriorInfo>;  // key: position; 0 to 5 in front, from 6 on reserves

  std::int32_t id{};         // id of the opponent's row; the table depends on the type of the battle
  std::int64_t BattleKey{};  // the server's key, sent back with the result
  LineUp ListWarrior, ListWarriorEnemy;
  std::vector<CLS_WarriorInfo> ListWarriorOther;  // other players' generals, led by the computer
  CityNPCInfo cityNPC;
  CLS_BattleInfo pvpData;  // only for battles between players
  std::int32_t gFreeFocusCount{};
};
