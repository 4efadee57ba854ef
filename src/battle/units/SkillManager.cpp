/*
 * Runs the skills of one army through a queue and a single current use. Requests put pointers to
 * the army's own skills into the queue, so those skills must outlive their entries. OnUpdate()
 * advances the current use and starts the next skill once use_ is empty, which StopSkill() and
 * OnSkill_Completed() bring about. It then checks the passive skills, which bypass the queue.
 */
#include "battle/units/SkillManager.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillHurtEvent.h"
#include "battle/units/SkillInfo.h"
#include "engine/engine.h"

namespace {

template <class Wanted>
SkillInfo* find(const Formation& army, Wanted wanted) {
  const auto& skills = army.mSolFormatInfo->mSkillList;
  const auto found = std::ranges::find_if(skills, [&](const auto& skill) { return wanted(*skill); });
  return found == skills.end() ? nullptr : found->get();
}

}  // namespace

SkillInfo* SkillManager::GetSkillInfoById(int id) const {
  return find(ownFormation, [&](const SkillInfo& skill) { return skill.ID == id; });
}
SkillInfo* SkillManager::GetAngerSkillInfo() const {
  return find(ownFormation, [](const SkillInfo& skill) { return skill.IsAnger(); });
}
SkillInfo* SkillManager::GetDefultSkillInfo() const {
  return find(ownFormation, [](const SkillInfo&) { return true; });
}

// False means only that an anger skill lacks a target. An unknown id or a skill that already waits
// changes nothing and still returns true.
bool SkillManager::UseSkill(int id) {
  auto* skill = GetSkillInfoById(id);
  if (!skill || std::ranges::find(mSkillCastQueue, skill) != mSkillCastQueue.end()) return true;
  if (!skill->IsAnger()) return mSkillCastQueue.push_back(skill), true;
  if (ownFormation.canDecide() && !SkillHurtEvent::hasTarget(ownFormation, *skill)) {
    // Frees the skill at once, instead of leaving it ordered until the time limit passes.
    skill->endOrder();
    return false;  // without a target the anger would be wasted
  }
  // With use_ empty, the next OnUpdate() starts this skill. Skills that already wait stay behind
  // it.
  StopSkill();
  queueFirst(*skill);
  return true;
}

// The current skill is not interrupted, so this one starts after it ends.
void SkillManager::UseSkillCompel(int id) {
  if (auto* skill = GetSkillInfoById(id)) queueFirst(*skill);
}

void SkillManager::UseSkillCompel(SkillInfo& skill) {
  StopSkill();
  queueFirst(skill);
}

void SkillManager::UseDefultSkill() {
  if (const auto* skill = GetDefultSkillInfo(); skill && skill->IsIdle()) UseSkill(skill->ID);
}

void SkillManager::Clear() {
  StopSkill();
  mSkillCastQueue.clear();
}

void SkillManager::OnUpdate() {
  if (const auto use = use_) use->OnUpdate();  // the copy keeps the object alive, because OnUpdate() may reset use_
  // Checked again after the update, so the next skill can start in the same frame in which the
  // last one ended.
  if (!use_ && waiting()) {
    auto& next = *mSkillCastQueue.front();
    mSkillCastQueue.erase(mSkillCastQueue.begin());
    begin(next);
  }
  checkPassives();
}

void SkillManager::OnSkill_Completed(const SkillHurtEvent& use) {
  // A report from a use that has already been replaced must not stop its successor.
  if (use_.get() == &use) StopSkill();
}

void SkillManager::begin(SkillInfo& skill) {
  // Set before the events are sent, so their handlers already see IsSkilling() as true. The anger
  // is likewise cleared before its change is announced.
  use_ = std::make_shared<SkillHurtEvent>(skill, ownFormation);
  const auto& events = BattleManager::Instance->mEvents;
  if (skill.IsAnger()) {
    ownFormation.attribute().clearAnger();
    events.OnChange_FormationMP(ownFormation);
  }
  events.OnDoSkilling_Fomation(ownFormation, skill);
}

// Once per second during a fight, runs the passive skills that react to low HP or to the number of attacks and hits. An army with
// several passive skills is checked several times.
void SkillManager::checkPassives() {
  if (ownFormation.CurrentState()->State() != FState::Figthing) return;
  checkdTime += float(engine().deltaTime());
  if (checkdTime <= 1) return;
  checkdTime = 0;
  for (const auto& skill : ownFormation.mSolFormatInfo->mSkillList) {
    // Read again for each skill, in case a handler has changed the army's state during the
    // previous check.
    const auto state = ownFormation.CurrentState()->State();
    if (skill->reactsToEvents && (state == FState::Figthing || state == FState::Move))
      BattleManager::Instance->mEvents.OnPassiveCheck(ownFormation);
  }
}
