#pragma once
// The player's generals: those who fight, and those in reserve, whom he calls to the field.
#include <cstdint>
#include <set>

#include "battle/screens/BattlePart.h"
#include "battle/screens/SolWarriorItemLeft.h"
#include "battle/screens/SolWarriorItemRight.h"
#include "ui/Rows.h"

class BattleGenerals : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void update();  // each frame of the battle

  // --- the tutorial points at these, where they are, and acts for the player
  bool mIsGuide = false;
  void enrage() const;  // so that the first can use his skill
  Node* firstFighter() const;
  Node* firstReserve() const;
  Node* landingZone() const { return mClickWarriorId ? mBirthRangeBox.get() : nullptr; }
  void UseSkill() const;
  void BackupSelectWarrior() { pick(*mLeftSol_WarriorList.front()); }
  void BackupSelectPosition() { deploy(mClickWarriorId, mBirthRangeBox->worldPosition()); }

private:
  RowTemplate<SolWarriorItemRight> Sol_WarriorItem_Right{&screen,
                                                         "Tran_BattleMain/Tran_down/Tran_rightWarrior/Sol_WarriorItem_Right"};
  RowTemplate<SolWarriorItemLeft> Sol_WarriorItem_Left{&screen, "Tran_leftWarrior/Sol_WarriorItem_Left"};

  Rows<SolWarriorItemRight> mRightSol_WarriorList{Sol_WarriorItem_Right};
  std::vector<Ref<SolWarriorItemLeft>> mLeftSol_WarriorList;
  std::int64_t mClickWarriorId = 0;  // the reserve who is being placed; 0: none
  Ref<Node> mBirthRangeBox;          // where he may land
  std::set<std::int64_t> called_;    // between players a reserve comes a moment later
  double checkDtime = 0;

  bool fieldIsFull(std::int64_t reserve) const;  // for him
  void refreshFightList();
  void refreshBackupList();
  void BackupWarriorClick(SolWarriorItemLeft& item);
  void pick(SolWarriorItemLeft& item);
  void deploy(std::int64_t id, glm::vec3 at);
  void endPick();
  void tapField();
  void CheckAuto();
};
