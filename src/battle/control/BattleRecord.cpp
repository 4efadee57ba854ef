/*
 * Collects a battle in memory as two separate texts: a compact record and a log of readable
 * sentences. begin() empties both and writes down the armies, then buff() and citadelHit() append
 * events, and text() joins everything. The separators are nested: "|" divides armies from events,
 * "#" divides entries, "@" divides the groups of an army, and "%" divides fields. begin() and the
 * event functions read BattleManager::Instance, so they need a running battle. The lists belong to
 * the whole process, so they keep their content until clear().
 */
#include "battle/control/BattleRecord.h"

#include <fmt/ranges.h>

#include <array>

#include "app/AppMain.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/units/SkillInfo.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/format.h"

namespace {

std::vector<std::string> armies, events, lines;

std::string time() { return BattleData::TransTimeSecondIntToString(BattleManager::Instance->TimeCtr.UsedTime()); }

int idOf(const SoldierFormationInfo& army) { return army.general().Id; }

// Writes 15 pairs of the form type:value, where the type is the number of the enum value.
// Renumbering BattleAttributeType therefore changes the record.
std::string getCombatProperty(const BattleAttribute& now) {
  using enum BattleAttributeType;
  const auto& base = now.base();
  // DODGE and DMGUP are written as 0, so their pairs are still present and the number of fields
  // stays the same.
  const std::array<std::pair<BattleAttributeType, float>, 15> values{{{ATK, now.Atk()},
                                                                      {DEF, now.Def()},
                                                                      {HP, float(now.CurrentHP())},
                                                                      {ASP, now.Asp()},
                                                                      {MSP, now.Msp()},
                                                                      {HIT, float(base.Hit)},
                                                                      {DODGE, 0},
                                                                      {CRIT, now.Crit()},
                                                                      {UNCRIT, float(base.UnCrit)},
                                                                      {UNBLOCK, float(base.UnBlock)},
                                                                      {BLOCK, now.Block()},
                                                                      {CRITDAMAGE, now.CritDamage()},
                                                                      {BLOCKREMIT, now.BlockRemit()},
                                                                      {DMGUP, 0},
                                                                      {DMGDOWN, now.Dmgdown()}}};
  std::vector<std::string> pairs;
  for (const auto& [type, value] : values) pairs.push_back(fmt::format("{}:{}", int(type), numberText(value)));
  return fmt::format("{}", fmt::join(pairs, "%"));
}

std::string textOf(const BattleArmyData& army) {
  std::vector<std::string> groups;
  for (const auto& group : army.mAllSoldierMap) {
    const auto& state = group->soldierFormation;
    // `groups` is empty only for the first group, which therefore gets 0 instead of its general's
    // id. Groups with the ids 11, 12 and 13 are written with 0, 12 and 13.
    groups.push_back(fmt::format("{}%{}", groups.empty() ? 0 : idOf(state), getCombatProperty(state.mBattleAttribute)));
  }
  return fmt::format("{}", fmt::join(groups, "@"));
}

std::string getRecordMsg(const SoldierFormationInfo& army) {
  const auto& general = army.general();
  // Any camp other than CampBlue is labelled as the yellow side.
  const auto* side = army.mCamp == Battle::BattleCamp::CampBlue ? "蓝方" : "黄方";
  return fmt::format("{}-武将-{}({})-本阵({})", side, general.Name, general.Id, army.mFormationIndex);
}

std::string getRecordMsg(const SkillInfo& skill) {
  return fmt::format("技能-{}({})", skill.mSillConfig->Name, skill.mSillConfig->Id);
}

void addLine(std::string sentence) {
  // This one test covers all three log functions.
  if (AppMain::mode != AppMode::Release) lines.push_back(std::move(sentence));
}

}  // namespace

void BattleRecord::begin() {
  clear();
  // The text of an army doesn't name its camp, so the order tells them apart: blue first, then
  // yellow.
  for (const auto camp : {Battle::BattleCamp::CampBlue, Battle::BattleCamp::CampYellow})
    armies.push_back(textOf(*BattleManager::Instance->GetArmyData(camp)));
}

void BattleRecord::buff(const SoldierFormationInfo& army, const ConfigBuff& buff) {
  // The first field tells the kinds of events apart: 3 for a buff, 4 for a hit against a camp. A
  // buff has five fields and a hit has six, because a hit names the camp that was struck and the
  // damage.
  events.push_back(fmt::format("3%{}%{}%{}%{}", time(), int(army.mCamp), idOf(army), buff.Id));
}

void BattleRecord::citadelHit(const SoldierFormationInfo& army, const CitadelData& camp, int hurt) {
  events.push_back(fmt::format("4%{}%{}%{}%{}%{}", time(), int(army.mCamp), idOf(army), int(camp.mCamp), hurt));
}

// Without events, the text still ends with "|", as in "A#B|".
std::string BattleRecord::text() { return fmt::format("{}|{}", fmt::join(armies, "#"), fmt::join(events, "#")); }

// BattleManager::Clear() calls this too, so text() must be read before the battle is cleared.
void BattleRecord::clear() {
  armies.clear();
  events.clear();
  lines.clear();
}

void BattleRecord::logSkill(const SoldierFormationInfo& army, const SkillInfo& skill) {
  addLine(fmt::format("{} 使用{}", getRecordMsg(army), getRecordMsg(skill)));
}
void BattleRecord::logHurt(const SoldierFormationInfo& att, const SoldierFormationInfo& def, const SkillInfo& by, int hurt) {
  // Only anger skills and passive skills are named. Everything else is logged as an ordinary
  // attack.
  const auto means = by.IsAnger() || by.IsPassIve() ? getRecordMsg(by) + "对" : "普通攻击对-";
  addLine(fmt::format("{} 使用{}{}造成{}点伤害", getRecordMsg(att), means, getRecordMsg(def), hurt));
}
void BattleRecord::logBuff(const SoldierFormationInfo& army, const ConfigBuff& buff, bool gained) {
  const auto* words = gained ? "{} 获得了-{}({})" : "{}-{}({})消失";
  // The pattern is chosen while the program runs, so fmt can't check it during compilation and
  // needs fmt::runtime. Both patterns must keep taking the same three arguments.
  addLine(fmt::format(fmt::runtime(words), getRecordMsg(army), buff.Name, buff.Id));
}
// Returns the live list, not a copy: later log calls extend it and clear() empties it.
const std::vector<std::string>& BattleRecord::sentences() { return lines; }
