#include "battle/control/battle_resources.h"

#include <set>

#include "battle/control/BattleManager.h"
#include "battle/units/SkillInfo.h"
#include "battle/view/BattleResidentSound.h"
#include "battle/view/GameConfigManager.h"
#include "battle/view/actions/ActorAtkInfo.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"
#include "resources/ResourcesPreload.h"

namespace {

const std::vector<std::string> effects{
    // armies and skills
    "eff_gongjian", "eff_bubing_atack", "eff_dunbing_atack", "eff_qi_qiangbing_atack", "eff_qiangbing_atack",
    "eff_gongbing_atack", "eff_battle_colours_b", "eff_battle_colours_r", "eff_battle_dust", "eff_pve_guwu_hongse",
    "eff_pve_guwu_lanse", "eff_buff_chaofeng", "eff_wujiang_shangchang_c", "eff_chuansong_hong", "eff_chuansong_lan",
    "eff_chengmen_hit",
    // markers on the field
    "eff_pve_tishiquyu", "eff_ui_jiantou_jihuo", "eff_xuanzhong_blue", "eff_xuanzhong_red", "eff_xuanzhong_dianji",
    "eff_battle_aim", "eff_battle_way_march", "eff_battle_way_attack",
    // on the battle screen and the result screen
    "eff_ui_levelup", "eff_ui_zdtx_bg_ssr", "eff_ui_zidongzhandou", "eff_ui_nuqi", "eff_ui_siwang"};

class Needs {
public:
  void add(BundleType type, const std::string& name) {
    if (name.size() < 2) return;  // in the tables, "0" means no asset
    if (type == BundleType::ACTOR || type == BundleType::EFFECT) {
      auto& templates = CacheTempManager::Instance();
      const bool known = templates.IsExist(name);
      if (known) templates.AddLoadCount(name);
      else templates.Register(name);
      if (known) return;
    }
    if (names_.insert(name).second) MainManager::ResLoad().AddLoadFile(type, name);
  }
  void addSound(const std::string& key) {
    if (key.size() > 1) add(BundleType::AUDIO, MainManager::Music().GetPlayVoiceName(key));
  }

private:
  std::set<std::string> names_;
};

void addBuffs(Needs& needs, const std::string& list) {
  for (const auto entry : split(list, '|')) {
    const auto* buff = ConfigUtil::mConfigBuffData.find(entry.substr(0, entry.find('_')));
    if (buff) needs.add(BundleType::EFFECT, buff->Resource);
  }
}

void addScript(Needs& needs, int script) {
  for (const auto file : {ActorAtkInfo::planFile, ActorAtkInfo::artFile})
    for (const auto& asset : GameConfigManager::GetAssetFromCfg(file(std::to_string(script), CharaConfigType::SkillAndBuff)))
      asset.type == BundleType::AUDIO ? needs.addSound(asset.filename) : needs.add(asset.type, asset.filename);
}

void addSkill(Needs& needs, const SkillInfo& skill) {
  for (const auto& row : ConfigUtil::mConfigTemplaceData)
    if (row.SkillTemplate == skill.mSillConfig->SkillTemplate)
      for (const auto& effect : {row.EffSpell, row.EffFly, row.EffHit}) needs.add(BundleType::EFFECT, effect);
  addScript(needs, skill.mSillConfig->SkillTemplate);
  const auto& level = *skill.mSkillConfigData;
  for (const auto& buffs : {level.AfterBuffId, level.AfterEnemyBuffId, level.AfterFriendBuffId, level.AfterSelfBuffId})
    addBuffs(needs, buffs);
}

void addGroup(Needs& needs, const GroupInfo& group) {
  const auto& general = group.general();
  needs.add(BundleType::ACTOR, general.BattleModel + "_Low");
  for (const auto& voice : {general.PutInVoice, general.SkillVoice, general.KillVoice, general.DeadVoice}) needs.addSound(voice);
  if (const auto* soldiers = group.eneral.mSoldierInfo) {
    needs.add(BundleType::ACTOR, soldierModel(GameConfigManager::GetSoldierType(general.Soldiers), group.soldierFormation.mCamp));
    for (const auto& sound : {soldiers->AtkSound, soldiers->MoveSound}) needs.addSound(sound);
  }
  for (const auto& skill : group.soldierFormation.mSkillList) addSkill(needs, *skill);
}

}  // namespace

void loadBattleResources(const std::string& scene) {
  Needs needs;
  needs.add(BundleType::PREFABS, "pre_sceneConfig_" + scene);
  for (const auto* sound : BattleResidentSound) needs.addSound(sound);
  needs.addSound("notice_ui_button");
  needs.add(BundleType::ACTOR, "cha_build_jianta_Low");
  for (const auto& effect : effects) needs.add(BundleType::EFFECT, effect);
  for (const auto camp : {Battle::BattleCamp::CampBlue, Battle::BattleCamp::CampYellow})
    if (const auto* army = BattleManager::Instance ? BattleManager::Instance->GetArmyData(camp) : nullptr)
      for (const auto& group : army->mAllSoldierMap) addGroup(needs, *group);
  needs.add(BundleType::UI, "Page_BattleUI");
}

void loadScriptResources(int script) {
  Needs needs;
  addScript(needs, script);
}
