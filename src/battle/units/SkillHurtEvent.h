#pragma once
// One use of a skill: whom it meets, and the hits that land on them. The action that is played says when.
#include <memory>
#include <vector>

#include "battle/control/battle_types.h"

class Formation;
class SkillInfo;

class SkillHurtEvent : public std::enable_shared_from_this<SkillHurtEvent> {
public:
  SkillHurtEvent(SkillInfo& skill, Formation& src);
  ~SkillHurtEvent();

  SkillInfo& skill;
  void Execute();
  void OnUpdate();  // once a frame
  bool completed = false;

  // `rule` is the skill's RangeType.
  static std::vector<Formation*> FindTarget(Formation& caster, int rule, int count);

private:
  Formation& src;
  std::vector<Formation*> NeedHurtTarget;  // none: the wall
  std::vector<float> hits_;                // seconds until they land

  void SkillComplete();
  void ExecuteHurt();
  bool hit(Formation& target);
  void heal(Formation& target, HurtInfo& hurt);
  void strike(Formation& target, HurtInfo& hurt);
  void strikeWall();
};
