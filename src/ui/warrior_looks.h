#pragma once
// What the icons of generals have in common: what the open roster says of a general.
#include "protocol/core/WarriorRecords.h"
#include "ui/controls.h"

// Why a roster can't take a general.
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
WarriorState stateInRoster(const CLS_WarriorInfo& warrior);  // in the one that is open now

// The picture turns gray under the state's text. States without one change nothing.
struct WarriorStateMarks {
  const Image &picture, &background;
  const Text& text;
  const Image& ring;
  void show(WarriorState state) const;
};

namespace WarriorHelper {

void DoCheckInArmy(const CLS_WarriorInfo& warrior, const Image& inArmy, const Image& inDefend, bool show);

}  // namespace WarriorHelper
