#pragma once
// The chance that a hit leaves a buff.

enum class BuffMountType { None, Target, Self, Friend, Enemy };  // who gets it

struct SkillPer {
  int buffId = 0;
  bool crit = false;  // of critical hits, else of all others
  int per = 0;        // in 1/10000
  BuffMountType type = BuffMountType::None;

  bool IsCanTrriger(bool critical) const;
};
