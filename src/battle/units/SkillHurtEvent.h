#pragma once
// One use of a skill: whom it meets, and the hits that land on them.
class SkillInfo;

class SkillHurtEvent {
public:
  explicit SkillHurtEvent(SkillInfo&) {}
};
