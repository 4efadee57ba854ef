#pragma once
// Marks on the icons of generals. If the player chooses generals from a list, for example for a battle, the marks show which
// generals he can't choose, and why.
#include "protocol/core/WarriorRecords.h"
#include "ui/controls.h"

// Reasons why the player can't choose a general from a list. Normal: he can.
enum class WarriorState {
  Normal,
  ForcesInsufficient,
  War,
  ForcesMax,
  Shelves,
  Lock,
  LockSynthet,
  Recruit,
  CondNo,
  NoSyn,
  NoEvolve
};
WarriorState stateInRoster(const CLS_WarriorInfo& warrior);  // for the list that is open now (CurrentWarrioDataSyste)

// Shows a general's state as a text over his gray portrait. In the state Normal, the portrait is in colour and has no text.
struct WarriorStateMarks {
  const Image &picture, &background;
  const Text& text;
  const Image& ring;
  void show(WarriorState state) const;
};

namespace WarriorHelper {

void DoCheckInArmy(const CLS_WarriorInfo& warrior, const Image& inArmy, const Image& inDefend, bool show);

}  // namespace WarriorHelper
