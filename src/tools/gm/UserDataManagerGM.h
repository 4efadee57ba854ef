#pragma once
// Commands for testers. The client sends a command's number and arguments; the server executes the command.
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/script/operation.h"

class GMCommand {
public:
  using Arguments = std::vector<std::string>;  // whole numbers, such as "15"

  GMCommand(std::string_view name, std::int32_t id);  // scripts can call or replace UserDataManagerGM.<name>
  void operator()(const Arguments& arguments = {}) const;

private:
  struct Hook : script::Operation {
    const GMCommand* command;
  };
  std::string name_;
  mutable Hook hook_;
  std::int32_t id_;
};

namespace UserDataManagerGM {

inline constexpr std::int64_t ArmyPowerMax = 9999;

// The comment after a command names the command's arguments. ModifyGetZhuangBei needs a ConfigEquip::Id, and
// ModifyGetWarrior needs a ConfigWarrior::Id.

// --- the lord
inline const GMCommand ModifyLevel{"ModifyLevel", 1};        // level
inline const GMCommand ModifyOfficial{"ModifyOfficial", 2};  // id of the new title of nobility (ConfigNobility::Id)
inline const GMCommand ModifyWarriorSkillSkill{"ModifyWarriorSkillSkill", 3};
inline const GMCommand ModifyTianFu{"ModifyTianFu", 4};
inline const GMCommand ModifyZhuangBei{"ModifyZhuangBei", 5};               // id of the new equipment (ConfigEquip::Id)
inline const GMCommand ModifyPlayerPositions{"ModifyPlayerPositions", 31};  // the lord's rank or office, 0 (lowest) to 12 (king)
inline const GMCommand ModefyChangePlayerFu{"ModefyChangePlayerFu",
                                            32};  // id of the lord's new home state, a region of the world map (ConfigState::Id)

// --- one general; his id is the first argument
inline const GMCommand ModifyWarriorLevel{"ModifyWarriorLevel", 6};  // level
inline const GMCommand ModifyWarriorElite{"ModifyWarriorElite", 7};
inline const GMCommand ModifyWarriorManZiZhi{"ModifyWarriorManZiZhi", 8};
inline const GMCommand ModifyWarriorManShouMing{"ModifyWarriorManShouMing", 9};
inline const GMCommand ModifyWarriorZhuangBei{"ModifyWarriorZhuangBei", 10};  // id of the new equipment (ConfigEquip::Id)

// --- gifts
inline const GMCommand ModifyArmyPower{"ModifyArmyPower", 11};
inline const GMCommand ModifySugar{"ModifySugar", 12};
inline const GMCommand ModifyResouce{"ModifyResouce", 14};
// Gives the player tower tokens, which he needs for fights in the tower. Argument: the number of tokens.
inline const GMCommand ModyfyPlayerJunPai{"ModyfyPlayerJunPai", 33};
inline const GMCommand ModifyGetWoods{"ModifyGetWoods", 15}, ModifyGetWoods_DaoJ{"ModifyGetWoods_DaoJ", 15};  // item id, count
inline const GMCommand ModifyGetZhuangBei{"ModifyGetZhuangBei", 16}, ModifyGetZhuangBei_DaoJ{"ModifyGetZhuangBei_DaoJ", 16};
inline const GMCommand ModifyGetWarrior{"ModifyGetWarrior", 17}, ModifyGetWarrior_DaoJ{"ModifyGetWarrior_DaoJ", 17};

// --- for the player's own city (FengD) or his clan's cities (FuC): complete all buildings, remove waiting times or costs
inline const GMCommand ModifyJianZhuQuanMan_FengD{"ModifyJianZhuQuanMan_FengD", 18};
inline const GMCommand ModifyOffCD_FengD{"ModifyOffCD_FengD", 19};
inline const GMCommand ModifyOffXiaoHao_FengD{"ModifyOffXiaoHao_FengD", 20};
inline const GMCommand ModifyJiangZhuQuanMan_FuC{"ModifyJiangZhuQuanMan_FuC", 21};
inline const GMCommand ModifyOffCD_FuC{"ModifyOffCD_FuC", 22};
inline const GMCommand ModifyOffXiaoHao_FuC{"ModifyOffXiaoHao_FuC", 23};

// --- battles
inline const GMCommand ModifyDiTuMiaoSha{"ModifyDiTuMiaoSha", 24};
inline const GMCommand ModifySkillOffCD{"ModifySkillOffCD", 25};
inline const GMCommand ModifyShouShangTiaoZheng{"ModifyShouShangTiaoZheng", 26};  // damage taken, in percent; 100 is normal
inline const GMCommand ModifyShangHaiTiaoZheng{"ModifyShangHaiTiaoZheng", 27};    // damage dealt, in percent; 100 is normal

// --- features and tasks
inline const GMCommand OpenSystemFunc{"OpenSystemFunc", 28};  // id of the feature to unlock
inline const GMCommand ModifyRiChangWanCheng{"ModifyRiChangWanCheng", 29};
inline const GMCommand ModifyJuQingWanCheng{"ModifyJuQingWanCheng", 30};  // id of the task to complete

}  // namespace UserDataManagerGM
