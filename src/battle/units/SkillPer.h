#pragma once
// Chance that a hit causes a buff.

// Armies that get a buff. Friend: all armies of the caster's side. Enemy: all armies of the other side.
enum class BuffMountType { None, Target, Self, Friend, Enemy };

struct SkillPer {
  int buffId = 0;
  bool crit = false;  // true: only critical hits cause the buff; false: only other hits do
  int per = 0;        // chance that the hit causes the buff; 10000 is 100 %
  BuffMountType type = BuffMountType::None;

  bool IsCanTrriger(bool critical) const;
};
