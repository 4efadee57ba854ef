#pragma once
// Marks on the portraits of generals. They show why the player can't choose a general from a list, and which generals are busy.
#include "protocol/core/WarriorRecords.h"
#include "ui/controls.h"

// Reasons why the player can't choose a general from a list. `Normal` means that he can choose the general.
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
WarriorState stateInRoster(const CLS_WarriorInfo& warrior);  // depends on the purpose of the list, such as selling generals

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
