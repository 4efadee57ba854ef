#pragma once
// Troop types. `job` is the number of a general's troop type: 1 infantry, 2 cavalry, 3 archers, 4 siege engines.
// Don't rename this file or soldierArm(): hotfixes (Lua scripts) find the function by the name "arms.soldierArm".
#include <array>
#include <cstdint>

#include "data/building_types.h"
#include "protocol/core/PlayerRecords.h"

struct TroopType {
  const char* name;  // text key
  const char *icon, *largeIcon;

  // The following fields are empty for siege engines, because no barracks recruits them.
  EBuildingType barracks{};
  const char *recruits = nullptr, *upgrades = nullptr;  // navigation links to the barracks' tabs for recruiting and upgrades
  std::int64_t CLS_Info_Base::* stock = nullptr;

  std::int64_t owned() const;  // number of the player's soldiers of this troop type
};

inline constexpr std::array troopTypes{
    TroopType{"LangWarrior_07", "ui_common_icon_xtb_jian", "ui_wj_icon_bingzhong_dao", EBuildingType::步兵营,
              "FieldBuild_camp_saber_fuction", "FieldBuild_camp_saber_levelup", &CLS_Info_Base::SoldiersBu},
    TroopType{"LangWarrior_08", "ui_common_icon_xtb_qibing", "ui_wj_icon_bingzhong_qibing", EBuildingType::骑兵营,
              "FieldBuild_camp_rider_fuction", "FieldBuild_camp_rider_levelup", &CLS_Info_Base::SoldiersQi},
    TroopType{"LangWarrior_09", "ui_common_icon_xtb_gongbing", "ui_wj_icon_bingzhong_gongjian", EBuildingType::弓兵营,
              "FieldBuild_camp_archer_fuction", "FieldBuild_camp_archer_levelup", &CLS_Info_Base::SoldiersGong},
    TroopType{"LangWarrior_65", "arm_siege", "arm_siege"},
};

const TroopType& soldierArm(int job);  // returns an empty TroopType if `job` is unknown
const char* troopTypeName(int job);    // returns a text key; job 0: "no troop type", unknown jobs: "all troop types"
const TroopType& troopTypeOfBarracks(EBuildingType barracks);
