#pragma once
// The places of the line-up screen where a dragged general can be let go.
#include "engine/node.h"
#include "stores/PreBattleData.h"

class DropTarget : public Component {
public:
  EWarriorAction area = EWarriorAction::Action;
  int slot = 0;
  Ref<Node> highlight;  // shows while a general is over it

  // Only the slots take generals of their own area.
  bool serves(EWarriorAction drag) const;

  // Makes the one under the finger the line-up's target; none where the finger is elsewhere.
  static void aim(const std::vector<Ref<DropTarget>>& targets, glm::vec2 finger);
  static void leave();
};

struct BoxCollider_Backup : DropTarget {
  BoxCollider_Backup() { area = EWarriorAction::Backup; }
};

struct BoxCollider_WarriorBag : DropTarget {
  BoxCollider_WarriorBag() { area = EWarriorAction::Bag; }
};
