#pragma once
// Chance that a hit causes a buff.

enum class BuffMountType { None, Target, Self, Friend, Enemy };  // the army that receives the buff

struct SkillPer {
  int buffId = 0;
  bool crit = false;  // true: only for critical hits, false: only for others
  int per = 0;        // in 1/10000
  BuffMountType type = BuffMountType::None;

  bool IsCanTrriger(bool critical) const;
};
