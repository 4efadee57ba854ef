#pragma once
// An area of the line-up screen where the player can drop a general.
#include "engine/node.h"
#include "stores/PreBattleData.h"

class DropTarget : public Component {
public:
  EWarriorAction area = EWarriorAction::Action;
  int slot = 0;
  Ref<Node> highlight;  // shown while the player drags a general over this area

  // Returns true if a general from the area `drag` can be dropped here. Within one area, the player can only move generals in the
  // front row (`area` is Action).
  bool serves(EWarriorAction drag) const;

  // Sets PreBattleData::mCurBoxObj to the target under the finger, or to null if the general can't be dropped there.
  static void aim(const std::vector<Ref<DropTarget>>& targets, glm::vec2 finger);
  static void leave();
};

struct BoxCollider_Backup : DropTarget {
  BoxCollider_Backup() { area = EWarriorAction::Backup; }
};

struct BoxCollider_WarriorBag : DropTarget {
  BoxCollider_WarriorBag() { area = EWarriorAction::Bag; }
};
