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

  std::int32_t id{};  // id of a table row, such as ConfigStage::Id; the type of the battle decides which table
  // Identifies the battle. If two players fight live, this is the match's id (CLS_BattleInfo::BattleUid), otherwise the code from
  // G2C_Pve_GoBattle. 0 in an attack on a city's guards or wall. See battle_kinds.cpp for the results that contain this key.
  std::int64_t BattleKey{};
  LineUp ListWarrior, ListWarriorEnemy;
  std::vector<CLS_WarriorInfo> ListWarriorOther;  // enemies in a fight for a resource point: generals of the player who holds it
  CityNPCInfo cityNPC;
  CLS_BattleInfo pvpData;  // only set for battles between players
  std::int32_t gFreeFocusCount{};
};
