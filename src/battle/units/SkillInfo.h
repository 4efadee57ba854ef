#pragma once
// A skill of one army: its rows, and where it stands between one use and the next.
#include <memory>
#include <string>
#include <vector>

#include "battle/units/SkillPer.h"

class SkillHurtEvent;
class SkillManager;
struct ConfigSkill;
struct ConfigSkillData;

enum class SkillState { None, Idle, Useing, CD };

struct SkillEffectInfo {
  int type = 0;
  float val = 0;
};

class SkillInfo {
public:
  static std::unique_ptr<SkillInfo> NewSkill(int id);  // skill * 1000 + level; none where the tables have none
  ~SkillInfo();

  int ID;
  const ConfigSkill* mSillConfig;  // never none
  const ConfigSkillData* mSkillConfigData;
  bool IsAnger() const;
  bool IsPassIve() const;

  std::vector<SkillPer> skillTargetBuffper, skillSelfBuffper, skillFriendBuffper, skillEnemyBuffper;
  std::vector<SkillEffectInfo> skillEffectLogicList;

  // --- one use. The manager that queued it runs it.
  void SetSkillCtr(SkillManager& manager) { skillCtr = &manager; }
  SkillManager* OwnSkillCtr() const { return skillCtr; }
  SkillState State() const { return mState; }
  bool IsIdle() const { return mState == SkillState::Idle; }
  void Play();
  void Stop();
  void OnUpdate();
  void OnLateUpdate();
  float ProgressUse() const;
  float ProgressCD() const { return cd / MaxCd; }

private:
  static constexpr float MaxCd = 1;
  SkillManager* skillCtr = nullptr;
  SkillState mState = SkillState::Idle;
  float cd = 0, runTime = 0;
  std::unique_ptr<SkillHurtEvent> hurt_;

  SkillInfo(int id, const ConfigSkill& skill, const ConfigSkillData& level);
};
