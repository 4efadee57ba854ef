#pragma once
// A skill of one army: its rows, read once.
#include <array>
#include <memory>
#include <vector>

#include "battle/units/SkillPer.h"

struct ConfigSkill;
struct ConfigSkillData;

struct SkillEffectInfo {
  int type = 0;
  float val = 0;
};

class SkillInfo {
public:
  static std::unique_ptr<SkillInfo> NewSkill(int id);  // skill * 1000 + level; none where the tables have none

  const int ID;
  const ConfigSkill* const mSillConfig;  // never none
  const ConfigSkillData* const mSkillConfigData;
  bool IsAnger() const;
  bool IsPassIve() const;

  std::vector<SkillPer> buffs;                        // what its hits may leave
  std::vector<SkillEffectInfo> skillEffectLogicList;  // what it adds to each hit

  bool IsIdle() const { return !inUse; }
  bool inUse = false;

  // --- a passive one waits for its moments: PassiveEvents.h
  bool waits = false;
  int useNum = 0;  // times left; 0: without end
  struct CodeValue {
    int code = -1, value = 0;  // -1: none
  };
  struct Slot {
    int action = 0;
    CodeValue condition, effect;
    float passed = 0;  // seconds, where it works again and again
  };
  std::array<Slot, 3> slots;

private:
  SkillInfo(int id, const ConfigSkill& skill, const ConfigSkillData& level);
};
