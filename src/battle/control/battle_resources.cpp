/*
 * Collects the names of the assets that a battle, a script or a model needs, and queues them in
 * the resource loader. The add functions follow the data from a group to its model, voices,
 * soldiers and skills, and from a skill to its effects, script and buffs; they all end in
 * Needs::add(), which filters out empty entries and repetitions. loadBattleResources() reads the
 * armies from the BattleManager, so these must be filled before the call, or their generals are
 * left out.
 */
#include "battle/control/battle_resources.h"

#include <set>

#include "battle/control/BattleManager.h"
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillInfo.h"
#include "battle/view/BattleResidentSound.h"
#include "battle/view/GameConfigManager.h"
#include "battle/view/ModelArtInfo.h"
#include "battle/view/actions/ActorAtkInfo.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/skills.h"
#include "data/tables/sounds.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"
#include "resources/ResourcesPreload.h"

namespace {

const std::vector<std::string> effects{
    // armies and skills
    "eff_gongjian", "eff_bubing_atack", "eff_dunbing_atack", "eff_qi_qiangbing_atack", "eff_qiangbing_atack",
    "eff_gongbing_atack", "eff_battle_colours_b", "eff_battle_colours_r", "eff_pve_guwu_hongse", "eff_buff_chaofeng",
    "eff_wujiang_shangchang_c", "eff_chuansong_hong", "eff_chuansong_lan", "eff_chengmen_hit",
    // markers on the field
    "eff_pve_tishiquyu", "eff_ui_jiantou_jihuo", "eff_xuanzhong_blue", "eff_xuanzhong_red", "eff_xuanzhong_dianji",
    "eff_battle_aim", "eff_battle_way_march", "eff_battle_way_attack",
    // on the battle screen and the result screen
    "eff_ui_levelup", "eff_ui_zdtx_bg_ssr", "eff_ui_zidongzhandou", "eff_ui_nuqi", "eff_ui_siwang"};

// Filters the requests of one loading call. Repeated names are dropped within one instance, while
// actors and effects are also checked against CacheTempManager, which outlives it.
class Needs {
public:
  void add(BundleType type, const std::string& name) {
    if (name.size() < 2 || name == "-1") return;  // in the tables, "0" and "-1" mean no asset
    if (type == BundleType::ACTOR || type == BundleType::EFFECT) {
      auto& templates = CacheTempManager::Instance();
      // Must be asked before Register(), which would change the answer. A template that the cache
      // already knows only gets a higher load count and isn't queued again.
      const bool known = templates.IsExist(name);
      if (known) templates.AddLoadCount(name);
      else templates.Register(name);
      if (known) return;
    }
    // insert() returns false in `second` for a name that is already in the set, so two generals
    // with the same voice queue it once.
    if (names_.insert(name).second) MainManager::ResLoad().AddLoadFile(type, name);
  }
  // Checks the length before the lookup, so that an empty key or "0" never reaches
  // GetPlayVoiceName().
  void addSound(const std::string& key) {
    if (key.size() > 1) add(BundleType::AUDIO, MainManager::Music().GetPlayVoiceName(key));
  }
  // Queues all sounds of the group, not just one. Several rows can belong to a group, and each row
  // lists its sounds with '|' between them: "a1|a2" adds both a1 and a2.
  void addRandomSounds(const std::string& group) {
    for (const auto& row : ConfigUtil::mConfigRandomSoundData)
      if (row.RandomSound == group)
        for (const auto sound : split(row.Random, '|')) addSound(std::string(sound));
  }

private:
  std::set<std::string> names_;
};

// An id without a row in the buff table adds nothing.
void addBuff(Needs& needs, int id) {
  if (const auto* buff = ConfigUtil::mConfigBuffData.find(id)) needs.add(BundleType::EFFECT, buff->Resource);
}

// Goes through both lists of each action in the script. If the import fails, nothing is added.
void addScript(Needs& needs, const std::string& name, CharaConfigType family) {
  using enum RoleAtkInfo::InfoType;
  const auto script = ActorAtkInfo::Import(name, family);
  if (!script) return;
  for (const auto& action : script->atkInfo)
    for (const auto* items : {&action.planAtkInfoList, &action.artsAtkInfoList})
      for (const auto& item : *items) {
        // Camera items also name their asset in mEffPath, and it is loaded as an effect.
        if (item.m_type == Effect || item.m_type == Camera) needs.add(BundleType::EFFECT, item.mEffPath);
        if (item.m_type == Sound) needs.addSound(item.mSoundPath);
        // For this type, mSoundPath contains the name of a sound group and not of a single sound.
        if (item.m_type == RandomSound) needs.addRandomSounds(item.mSoundPath);
      }
}

void addSkill(Needs& needs, const SkillInfo& skill) {
  // The whole table is searched because several rows can have the same SkillTemplate, and each can
  // name its own effects.
  for (const auto& row : ConfigUtil::mConfigTemplaceData)
    if (row.SkillTemplate == skill.mSillConfig->SkillTemplate)
      for (const auto& effect : {row.EffSpell, row.EffFly, row.EffHit}) needs.add(BundleType::EFFECT, effect);
  // The template's number is also the name of the action script; 0 means that there is none.
  if (const int script = skill.mSillConfig->SkillTemplate)
    addScript(needs, std::to_string(script), CharaConfigType::SkillAndBuff);
  for (const auto& chance : skill.buffs) addBuff(needs, chance.buffId);
  // The effect's value is the id of a buff only if the code is givesBuff, so other codes have to
  // be skipped.
  for (const auto& slot : skill.slots)
    if (slot.effect.code == PassiveEvents::givesBuff) addBuff(needs, slot.effect.value);
}

// Adds a general or a tower, with the effects and sounds that artists have attached to the model.
void addModel(Needs& needs, const std::string& name) {
  // The battle uses the "_Low" model, while the art info is stored under the name without this
  // suffix.
  needs.add(BundleType::ACTOR, name + "_Low");
  for (const auto& asset : ModelArtInfo::Import(name).assets(true)) needs.add(asset.type, asset.filename);
}

void addGroup(Needs& needs, const GroupInfo& group) {
  const auto& general = group.general();
  addModel(needs, general.BattleModel);
  for (const auto& voice : {general.PutInVoice, general.SkillVoice, general.KillVoice, general.DeadVoice}) needs.addSound(voice);
  // The model of the soldiers depends on the camp, so the same general needs different assets as
  // attacker and as defender.
  needs.add(BundleType::ACTOR, soldierModel(GameConfigManager::GetSoldierType(general.Soldiers), group.soldierFormation.mCamp));
  if (const auto* soldiers = group.eneral.mSoldierInfo)
    for (const auto& sound : {soldiers->AtkSound, soldiers->MoveSound}) needs.addSound(sound);
  for (const auto& skill : group.soldierFormation.mSkillList) addSkill(needs, *skill);
}

}  // namespace

void loadBattleResources(const std::string& scene) {
  Needs needs;
  needs.add(BundleType::PREFABS, "pre_sceneConfig_" + scene);
  for (const auto* sound : BattleResidentSound) needs.addSound(sound);
  needs.addSound("notice_ui_button");
  addModel(needs, "cha_build_jianta");
  addScript(needs, "cha_build_jianta", CharaConfigType::Hero);
  for (const auto& effect : effects) needs.add(BundleType::EFFECT, effect);
  addBuff(needs, GlobalBuff::Inspire);
  // Without a BattleManager, or without an army for a camp, only the assets that don't depend on
  // the generals are queued.
  for (const auto camp : {Battle::BattleCamp::CampBlue, Battle::BattleCamp::CampYellow})
    if (const auto* army = BattleManager::Instance ? BattleManager::Instance->GetArmyData(camp) : nullptr)
      for (const auto& group : army->mAllSoldierMap) addGroup(needs, *group);
  needs.add(BundleType::UI, "Page_BattleUI");
}

void loadScriptResources(int script) {
  Needs needs;
  addScript(needs, std::to_string(script), CharaConfigType::SkillAndBuff);
}

// Covers the assets for battles and for other screens with one Needs, so a sound that is in both
// lists is queued once.
void loadModelResources(const std::string& model) {
  Needs needs;
  for (const bool inBattle : {true, false})
    for (const auto& asset : ModelArtInfo::Import(model).assets(inBattle)) needs.add(asset.type, asset.filename);
}
