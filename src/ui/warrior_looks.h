#pragma once
// How icons of generals show whether the player can choose them in the open roster. A roster is a list from which he chooses
// generals, for example for a battle.
#include "protocol/core/WarriorRecords.h"
#include "ui/controls.h"

// Reasons why a roster can't take a general.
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
WarriorState stateInRoster(const CLS_WarriorInfo& warrior);  // the general's state in the open roster

// Shows a general's state as a text over his gray picture. WarriorState::Normal shows the picture in colour, without a text.
struct WarriorStateMarks {
  const Image &picture, &background;
  const Text& text;
  const Image& ring;
  void show(WarriorState state) const;
};

namespace WarriorHelper {

void DoCheckInArmy(const CLS_WarriorInfo& warrior, const Image& inArmy, const Image& inDefend, bool show);

}  // namespace WarriorHelper
