// Buffs of an army: how the army gains and loses them, and which armies receive the buffs of its skills.
#include <algorithm>

#include "app/AppMain.h"
#include "app/MessageDispatcher.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/Soldier.h"
#include "data/ConfigUtil.h"
#include "data/tables/skills.h"
#include "resources/CacheTempManager.h"

using namespace Battle;

// --- gaining

void Formation::BuffJudgment(Formation* src, const ConfigBuff& row) {
  const auto& battle = *BattleManager::Instance;
  const auto type = BuffType(row.BuffType);
  const bool immune = battle.BuffCtr.IsHaveInvincible(*this) || battle.BuffCtr.IsHaveImmune(*this);
  // Refuses weakening buffs for invincible or immune armies, and gains while IsCanStreng is false;
  // other types pass. A refused buff returns before the record and the log, so neither mentions
  // it.
  if (!alive() || (type == BuffType::Weakening && immune) || (type == BuffType::Gain && !mSolFormatInfo->IsCanStreng)) return;
  BattleRecord::buff(*mSolFormatInfo, row);
  BattleRecord::logBuff(*mSolFormatInfo, row, true);

  // Matches by EffectType instead of ID, so two different rows with the same effect compete for
  // one slot.
  const auto same = [&](const auto& buff) { return buff && buff->mBuffData->EffectType == row.EffectType; };
  if (const auto slot = std::ranges::find_if(mBuffDataList, same); slot != mBuffDataList.end()) {
    const auto old = *slot;  // keeps the buff alive, because renew() may remove it from the list
    enum { Replace = 1, ReplaceWeaker, Pile };
    const int rule = old->mBuffData->ReplaceRule;
    // The rule of the buff already held decides, not that of the new row. With ReplaceWeaker and a
    // held priority of 2, a row of priority 2 or 3 renews the buff with number 1, and priority 1
    // changes nothing.
    if (rule == Replace || (rule == ReplaceWeaker && row.Priority >= old->mBuffData->Priority)) old->renew(row, 1);
    // With a Pile of 3, the number goes from 1 to 2 to 3; after that, the same buff has no effect.
    if (rule == Pile && old->mNumber < old->mBuffData->Pile) old->renew(row, old->mNumber + 1);
  } else if (const auto free = std::ranges::find(mBuffDataList, nullptr); free != mBuffDataList.end()) {
    // The local copy keeps the buff alive even if Trigger() empties the slot again. The list
    // doesn't grow here: if no slot is null, the new buff is dropped.
    const auto buff = *free = std::make_shared<BattleBuffInfo>(row, src, *this);
    buff->Trigger();
  }
  battle.mEvents.OnChange_FormationBuffs(*this);
  if (AppMain::mode != AppMode::Release) MessageDispatcher::SendMessage("战斗调试", Ref(*this));
}

void Formation::ThisGotAddBuff(int buffId, Formation* src) {
  if (const auto* row = ConfigUtil::mConfigBuffData.find(buffId)) BuffJudgment(src ? src : this, *row);
  else logs::once(logs::Kind::Error, fmt::format("缺少buff配置 ID:{}", buffId));
}

void Formation::BuffMonitor() {
  // Goes by index, so that Update() may change slots. A buff that lands in a later slot is updated
  // in this same pass, one in an earlier slot at the next call.
  for (std::size_t i = 0; i < mBuffDataList.size(); ++i)
    if (const auto buff = mBuffDataList[i]) buff->Update();  // the copy keeps the buff alive, because Update() may remove it
}

int Formation::count(BuffType type) const {
  return int(
      std::ranges::count_if(mBuffDataList, [&](const auto& buff) { return buff && buff->mBuffData->BuffType == int(type); }));
}

void Formation::buffEffect(const ConfigBuff& row, int number) const {
  const auto type = BattleAttributeType(row.EffectType);
  // For a weakening row with EffectValue 20 and EffectValuePer 500, number 2 gives a flat change
  // of -40 and a share of -0.1, because EffectValuePer counts ten-thousandths.
  const int times = row.BuffType == int(BuffType::Weakening) ? -number : number;
  if (const float flat = float(int(row.EffectValue) * times); flat != 0)
    attribute().AddAttribute(type, BattleAttribute::Change::Flat, flat);
  if (const float share = float(row.EffectValuePer * times) / 10000; share != 0)
    attribute().AddAttribute(type, BattleAttribute::Change::Share, share);
}

Node* Formation::ShowBuffEffectFollow(const std::string& resName) const {
  if (!mLeader || resName.empty() || resName == "-1" || resName == "0") return nullptr;
  auto* effect = CacheTempManager::Instance().GetResobj(resName);
  if (!effect) {
    logs::once(logs::Kind::Error, "特效加载错误:" + resName);
    return nullptr;
  }
  effect->setParent(mLeader->node(), Keep::LocalPlace);
  effect->setPosition(glm::vec3(0));
  return effect;
}

// --- losing

void Formation::RemoveBuffs(const std::function<bool(const BattleBuffInfo&)>& which) {
  bool any = false;
  for (auto& slot : mBuffDataList)
    if (slot && which(*slot)) {
      BattleRecord::logBuff(*mSolFormatInfo, *slot->mBuffData, false);
      // Empties the slot before Eixt() runs, so that code called from there no longer finds the
      // buff in the list. Slots become null instead of being erased, which keeps this loop and the
      // index in BuffMonitor() valid.
      std::exchange(slot, nullptr)->Eixt();
      any = true;
    }
  if (any) BattleManager::Instance->mEvents.OnChange_FormationBuffs(*this);
}

void Formation::RemoveBuff(const BattleBuffInfo& buff) {
  RemoveBuffs([&](const BattleBuffInfo& other) { return &other == &buff; });
}
void Formation::RemoveBuffs(BuffType type) {
  RemoveBuffs([&](const BattleBuffInfo& buff) { return buff.mBuffData->BuffType == int(type); });
}
void Formation::RemoveAllBuff() {
  RemoveBuffs([](const BattleBuffInfo&) { return true; });
}

// --- targets of the army's own buffs

void Formation::CheckSkillBuffs(const SkillInfo& used, Formation& hit, const HurtInfo& hurt) {
  for (const auto& chance : used.buffs)
    if (chance.IsCanTrriger(hurt.type == AttackResultType::ResultCrit))
      BattleManager::Instance->gPvxCtr->TriggerBuff(*this, {&hit}, chance.buffId, chance.type);
}

Formation::Formations Formation::receivers(const Formations& needHurt, BuffMountType type) {
  Formations found;
  const auto standing = [&](BattleCamp camp) {
    for (const auto& army : BattleManager::Instance->FightingTroops(camp)) found.push_back(army.get());
  };
  switch (type) {
    case BuffMountType::None:
    case BuffMountType::Target: found = needHurt; break;
    case BuffMountType::Self: break;
    case BuffMountType::Friend: standing(camp()); break;
    case BuffMountType::Enemy: standing(opposite(camp())); break;
  }
  // With None, the buff goes to the armies that were hit, or to this army if the list is empty.
  // With Target, an empty list stays empty.
  if (type == BuffMountType::Self || (type == BuffMountType::None && needHurt.empty())) found = {this};
  // Comes last, so that it also drops this army if it has fallen.
  std::erase_if(found, [](const Formation* army) { return !army || !army->alive(); });
  return found;
}

void Formation::SetOneBuff(const Formations& needHurt, int buffId, BuffMountType type) {
  if (const auto* row = ConfigUtil::mConfigBuffData[buffId])
    for (auto* army : receivers(needHurt, type)) army->BuffJudgment(this, *row);
}
