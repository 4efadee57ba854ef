#pragma once
// The skills of an army on the field: one at a time, the others wait in line.
#include <deque>
#include <vector>

#include "battle/control/battle_types.h"
#include "engine/object.h"

class Formation;
class SkillInfo;

struct TempRollSkillData {  // a passive skill that waits for its moment
  SkillInfo* skill = nullptr;
  int useNum = 0;  // times left; 0: without end
};

class SkillManager {
public:
  explicit SkillManager(Formation& own);

  SkillInfo* GetSkillInfoById(int id) const;
  SkillInfo* GetAngerSkillInfo() const;
  SkillInfo* GetDefultSkillInfo() const;

  void UseSkill(int id);                  // once in line; anger stops what is being cast
  void UseSkillCompel(int id);            // first in line
  void UseSkillCompel(SkillInfo& skill);  // at once
  void UseDefultSkill();
  void StopSkill();
  bool IsSkilling() const { return excuteingSkill != nullptr; }
  bool waiting() const { return !mSkillCastQueue.empty(); }

  void OnUpdate();
  void OnLateUpdate();
  void OnTrrigerHurt(Formation& src, const SkillInfo& skill, Formation& hit, const HurtInfo& hurt);
  void OnSkill_Completed(SkillInfo& skill);

  // --- passive skills. Each has three slots, and what sets each of them off.
  void InitPassiveData();
  TempRollSkillData* FindPassiveAction(int slot, int eventId);  // slots 0 to 2
  void RemovePassiveSkill(int id);

private:
  std::deque<SkillInfo*> mSkillCastQueue;
  std::vector<SkillInfo*> mSkillExecuteing;
  SkillInfo* excuteingSkill = nullptr;
  std::vector<TempRollSkillData> mPassive_List;
};
