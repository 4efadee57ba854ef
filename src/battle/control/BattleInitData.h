#pragma once
// What a battle begins with. Whoever starts one fills this and calls an entry of BattleManager.
#include <cstdint>
#include <vector>

#include "protocol/core/MapRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/world/Camp.h"
#include "protocol/world/WorldRecords.h"

struct CityNPCInfo {                  // the defenders of a city
  std::int32_t CityUid{}, CampUid{};  // camp 1 is the inner city
  CLS_CampNpc CampNpc;
  CLS_CountInfo wallHp;
  std::int32_t WallDef{};
};

struct BattleInitData {
  using LineUp = OrderedMap<std::int32_t, CLS_WarriorInfo>;  // by position: 0 to 5 in front, from 6 on in reserve

  std::int32_t id{};         // the row that tells whom one fights: of which table depends on the type
  std::int64_t BattleKey{};  // goes back with the result
  LineUp ListWarrior, ListWarriorEnemy;
  std::vector<CLS_WarriorInfo> ListWarriorOther;  // other players' generals, whom the computer leads
  CityNPCInfo cityNPC;
  CLS_BattleInfo pvpData;  // of a battle between players
  std::int32_t gFreeFocusCount{};
};
