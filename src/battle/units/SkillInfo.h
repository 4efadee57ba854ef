#pragma once
// A skill of an army, with the skill's table rows.
#include <array>
#include <memory>
#include <vector>

#include "battle/units/SkillPer.h"
#include "engine/object.h"

struct ConfigSkill;
struct ConfigSkillData;

struct SkillEffectInfo {
  int type = 0;
  float val = 0;
};

class SkillInfo : public Object {
public:
  static std::unique_ptr<SkillInfo> NewSkill(int id);  // `id`: ConfigSkillData::Id. Returns null if there is no such skill

  const int ID;
  const ConfigSkill* const mSillConfig;           // never null
  const ConfigSkillData* const mSkillConfigData;  // never null
  bool IsAnger() const;
  bool IsPassIve() const;

  std::vector<SkillPer> buffs;                        // buffs that the skill's hits may cause
  std::vector<SkillEffectInfo> skillEffectLogicList;  // additional effects of each hit

  bool IsIdle() const;  // true if the skill is neither in use nor ordered
  bool inUse = false;
  // In battles between players, an order to use an anger skill first travels through the fight server. Until then, the anger
  // stays full, so a second order would give a second use.
  void order();
  void endOrder() { orderEnd_ = 0; }

  // --- passive skills, which react to events (PassiveEvents.h)
  bool reactsToEvents = false;
  int useNum = 0;  // remaining uses; 0 from the start if the skill can be used without limit
  struct CodeValue {
    int code = -1, value = 0;  // code -1: the cell in the table is empty or invalid
  };
  struct Slot {
    int action = 0;
    CodeValue condition, effect;
    float passed = 0;  // seconds since the last run, for effects that run at intervals
  };
  std::array<Slot, 3> slots;

private:
  double orderEnd_ = 0;  // game time until which the skill counts as ordered

  SkillInfo(int id, const ConfigSkill& skill, const ConfigSkillData& level);
};
