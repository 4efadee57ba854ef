#pragma once
// The player's generals on the battle screen: those on the field, and the reserve generals that he can place on the field.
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
  void update();  // call in each frame of the battle

  // --- for the tutorial, which points at these nodes and acts for the player
  bool mIsGuide = false;
  void enrage() const;  // gives the first general full anger, so that he can use his skill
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
  std::int64_t mClickWarriorId = 0;  // id of the reserve general that the player is placing on the field, or 0
  Ref<Node> mBirthRangeBox;          // area in which the player can place a reserve general
  std::set<std::int64_t> called_;    // ids of the reserves who were placed on the field, even if they haven't appeared yet
  double checkDtime = 0;

  bool fieldIsFull(std::int64_t reserve) const;
  void refreshFightList();
  void refreshBackupList();
  void BackupWarriorClick(SolWarriorItemLeft& item);
  void pick(SolWarriorItemLeft& item);
  void deploy(std::int64_t id, glm::vec3 at);
  void endPick();
  void tapField();
  void CheckAuto();
};
