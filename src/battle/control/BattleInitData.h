#pragma once
// Input of a battle. Fill it and call one of the `EnterBattleScene…` functions of BattleManager.
#include <cstdint>
#include <vector>

#include "protocol/core/MapRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/world/Camp.h"
#include "protocol/world/WorldRecords.h"

struct CityNPCInfo {                  // defenders of a city or stronghold
  std::int32_t CityUid{}, CampUid{};  // CampUid 1 is the inner city
  CLS_CampNpc CampNpc;
  CLS_CountInfo wallHp;
  std::int32_t WallDef{};
};

struct BattleInitData {
  using LineUp = OrderedMap<std::int32_t, CLS_WarriorInfo>;  // key: position; generals from position 6 on are reserves

  std::int32_t id{};         // id of a table row, such as ConfigStage::Id; the type of the battle decides which table
  std::int64_t BattleKey{};  // the server's key for this battle; the client sends it back with the result
  LineUp ListWarrior, ListWarriorEnemy;
  std::vector<CLS_WarriorInfo> ListWarriorOther;  // enemies in a fight for a resource point: generals of the player who holds it
  CityNPCInfo cityNPC;
  CLS_BattleInfo pvpData;  // only set for battles between players
  std::int32_t gFreeFocusCount{};
};
