#pragma once
// The skills of an army on the field: one at a time, the others wait in line.
#include <memory>
#include <vector>

class Formation;
class SkillHurtEvent;
class SkillInfo;

class SkillManager {
public:
  explicit SkillManager(Formation& own) : ownFormation(own) {}

  SkillInfo* GetSkillInfoById(int id) const;
  SkillInfo* GetAngerSkillInfo() const;
  SkillInfo* GetDefultSkillInfo() const;

  void UseSkill(int id);                  // once in line; anger stops what is being cast, and needs a target
  void UseSkillCompel(int id);            // first in line
  void UseSkillCompel(SkillInfo& skill);  // at once
  void UseDefultSkill();
  void StopSkill() { use_ = nullptr; }
  void Clear();  // the line, too
  bool IsSkilling() const { return use_ != nullptr; }
  bool waiting() const { return !mSkillCastQueue.empty(); }

  void OnUpdate();
  void OnSkill_Completed(const SkillHurtEvent& use);

private:
  Formation& ownFormation;
  std::vector<SkillInfo*> mSkillCastQueue;
  std::shared_ptr<SkillHurtEvent> use_;
  float checkdTime = 0;

  void first(SkillInfo& skill) { mSkillCastQueue.insert(mSkillCastQueue.begin(), &skill); }
  void begin(SkillInfo& skill);
  void checkPassives();
};
