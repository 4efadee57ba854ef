/*
 * Builds a skill from its two table rows: the id finds the row in the level table, and that row's
 * SkillID finds the row of the skill itself. The constructor unpacks the text cells of the level
 * row into buffs, extra effects and the three passive slots, so fights need no parsing. The object
 * keeps pointers to both rows, which must outlive it. The last methods read the skill's type and
 * guard against a second order.
 */
#include "battle/units/SkillInfo.h"

#include "data/ConfigUtil.h"
#include "data/level_row.h"
#include "data/tables/skills.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/split.h"

std::unique_ptr<SkillInfo> SkillInfo::NewSkill(int id) {
  const auto* level = levelRow(ConfigUtil::mConfigSkillDataData, id, 1000);
  const auto* skill = level ? ConfigUtil::mConfigSkillData.find(level->SkillID) : nullptr;
  if (skill) return std::unique_ptr<SkillInfo>(new SkillInfo(id, *skill, *level));
  logs::once(logs::Kind::Info, fmt::format("技能配置Skillconfigdata读取出错：ID={}", id));
  return nullptr;
}

namespace {

// A cell "3_50" becomes code 3 and value 50. With fewer than two numbers the result keeps code -1,
// which marks the condition or effect as absent.
SkillInfo::CodeValue pair(const std::string& text) {
  const auto parts = splitInts(text, '_');
  return parts.size() < 2 ? SkillInfo::CodeValue{} : SkillInfo::CodeValue{parts[0], parts[1]};
}

}  // namespace

SkillInfo::SkillInfo(int id, const ConfigSkill& skill, const ConfigSkillData& level)
    : ID(id), mSillConfig(&skill), mSkillConfigData(&level), reactsToEvents(skill.UseType == 0), useNum(skill.UseNum) {
  // A cell holds entries divided by '|'. For example, "12_1_2500|13_0_500" adds buff 12 with a 25
  // % chance on critical hits, and buff 13 with a 5 % chance on other hits. Entries with fewer
  // than three numbers are skipped.
  const auto learn = [this](const std::string& chances, BuffMountType type) {
    for (const auto chance : split(chances, '|'))
      if (const auto parts = splitInts(chance, '_'); parts.size() >= 3)
        buffs.push_back({.buffId = parts[0], .crit = parts[1] == 1, .per = parts[2], .type = type});
  };
  learn(level.AfterBuffId, BuffMountType::Target);
  learn(level.AfterSelfBuffId, BuffMountType::Self);
  learn(level.AfterFriendBuffId, BuffMountType::Friend);
  learn(level.AfterEnemyBuffId, BuffMountType::Enemy);
  for (const auto effect : split(level.SkillEffect, '|'))
    if (const auto parts = split(effect, '_'); parts.size() >= 2)
      skillEffectLogicList.push_back({parseInt(parts[0]).value_or(0), parseFloat(parts[1]).value_or(0)});
  slots = {{{level.PassiveAction1, pair(level.PassiveCondition1), pair(level.PassiveEffect1)},
            {level.PassiveAction2, pair(level.PassiveCondition2), pair(level.PassiveEffect2)},
            {level.PassiveAction3, pair(level.PassiveCondition3), pair(level.PassiveEffect3)}}};
}

bool SkillInfo::IsIdle() const { return !inUse && engine().time() >= orderEnd_; }
// The lock expires by itself after three seconds, so a lost order cannot block the skill for good.
void SkillInfo::order() {
  constexpr double longestOrder = 3;  // seconds; the order may be lost
  orderEnd_ = engine().time() + longestOrder;
}

bool SkillInfo::IsAnger() const { return mSillConfig->SkillType == 2; }
bool SkillInfo::IsPassIve() const { return mSillConfig->SkillType == 3; }
