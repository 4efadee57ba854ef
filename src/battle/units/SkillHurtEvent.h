#pragma once
// One use of a skill: chooses the targets, plays the skill's action, and applies its hits.
#include <memory>
#include <vector>

#include "battle/control/battle_types.h"

class Formation;
class SkillInfo;

class SkillHurtEvent : public std::enable_shared_from_this<SkillHurtEvent> {
public:
  SkillHurtEvent(SkillInfo& skill, Formation& src);
  ~SkillHurtEvent();

  void OnUpdate();  // call once per frame; the first call starts the skill's action

  // `rule`: how to choose the targets (ConfigSkill::RangeType). `count`: number of targets, if they are chosen at random.
  static std::vector<Formation*> FindTarget(Formation& caster, int rule, int count);
  static bool hasTarget(Formation& caster, const SkillInfo& skill);  // true if the skill has a target: an army, a wall or a tower

private:
  SkillInfo& skill;
  Formation& src;
  bool isExecuted = false;
  float runTime = 0;
  std::vector<Formation*> NeedHurtTarget;  // armies that the skill hits; empty if it hits a wall or a tower
  std::vector<float> hits_;                // seconds until each hit takes effect

  void Execute();
  void SkillComplete();
  void ExecuteHurt();
  bool hit(Formation& target);
  void heal(Formation& target, HurtInfo& hurt);
  void strike(Formation& target, HurtInfo& hurt);
  void strikeWall();
};
