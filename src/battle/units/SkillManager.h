#pragma once
// Uses the skills of an army on the field, one at a time. Further requested skills wait in a queue.
#include <memory>
#include <vector>

#include "engine/object.h"

class Formation;
class SkillHurtEvent;
class SkillInfo;

class SkillManager : public Object {
public:
  explicit SkillManager(Formation& own) : ownFormation(own) {}

  SkillInfo* GetSkillInfoById(int id) const;
  SkillInfo* GetAngerSkillInfo() const;
  SkillInfo* GetDefultSkillInfo() const;

  // Queues the skill; an anger skill interrupts the current skill. Returns false if an anger skill has no target.
  bool UseSkill(int id);
  void UseSkillCompel(int id);            // puts the skill first in the queue
  void UseSkillCompel(SkillInfo& skill);  // stops the current skill, and uses this one next
  void UseDefultSkill();
  void StopSkill() { use_ = nullptr; }
  void Clear();  // stops the current skill and empties the queue
  bool IsSkilling() const { return use_ != nullptr; }
  bool waiting() const { return !mSkillCastQueue.empty(); }

  void OnUpdate();
  void OnSkill_Completed(const SkillHurtEvent& use);

private:
  Formation& ownFormation;
  std::vector<SkillInfo*> mSkillCastQueue;
  std::shared_ptr<SkillHurtEvent> use_;
  float checkdTime = 0;

  void queueFirst(SkillInfo& skill) { mSkillCastQueue.insert(mSkillCastQueue.begin(), &skill); }
  void begin(SkillInfo& skill);
  void checkPassives();
};
