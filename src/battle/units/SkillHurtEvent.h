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

  void OnUpdate();  // once a frame; the first begins the action

  // `rule` is the skill's RangeType.
  static std::vector<Formation*> FindTarget(Formation& caster, int rule, int count);
  static bool hasTarget(Formation& caster, const SkillInfo& skill);  // a living army, or a wall or tower

private:
  SkillInfo& skill;
  Formation& src;
  bool isExecuted = false;
  float runTime = 0;
  std::vector<Formation*> NeedHurtTarget;  // none: the wall
  std::vector<float> hits_;                // seconds until they land

  void Execute();
  void SkillComplete();
  void ExecuteHurt();
  bool hit(Formation& target);
  void heal(Formation& target, HurtInfo& hurt);
  void strike(Formation& target, HurtInfo& hurt);
  void strikeWall();
};
