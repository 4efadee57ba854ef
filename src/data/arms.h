#pragma once
// The arms of soldiers, by the number that generals carry as their job: 1 infantry, 2 cavalry, 3 archers, 4 siege engines.
#include <array>
#include <cstdint>

#include "data/building_types.h"
#include "protocol/core/PlayerRecords.h"

struct SoldierArm {
  const char* name;  // a text key
  const char *icon, *largeIcon;

  // Siege engines are recruited nowhere.
  EBuildingType barracks{};
  const char *recruits = nullptr, *upgrades = nullptr;  // where links lead: to the tabs of its barracks
  std::int64_t CLS_Info_Base::* stock = nullptr;

  std::int64_t owned() const;  // by the player
};

inline constexpr std::array soldierArms{
    SoldierArm{"LangWarrior_07", "ui_common_icon_xtb_jian", "ui_wj_icon_bingzhong_dao", EBuildingType::步兵营,
               "FieldBuild_camp_saber_fuction", "FieldBuild_camp_saber_levelup", &CLS_Info_Base::SoldiersBu},
    SoldierArm{"LangWarrior_08", "ui_common_icon_xtb_qibing", "ui_wj_icon_bingzhong_qibing", EBuildingType::骑兵营,
               "FieldBuild_camp_rider_fuction", "FieldBuild_camp_rider_levelup", &CLS_Info_Base::SoldiersQi},
    SoldierArm{"LangWarrior_09", "ui_common_icon_xtb_gongbing", "ui_wj_icon_bingzhong_gongjian", EBuildingType::弓兵营,
               "FieldBuild_camp_archer_fuction", "FieldBuild_camp_archer_levelup", &CLS_Info_Base::SoldiersGong},
    SoldierArm{"LangWarrior_65", "arm_siege", "arm_siege"},
};

const SoldierArm& soldierArm(int job);  // an empty one where there is no such arm
const char* armName(int job);           // a text key, also for none (0) and for all
const SoldierArm& armOfBarracks(EBuildingType barracks);
