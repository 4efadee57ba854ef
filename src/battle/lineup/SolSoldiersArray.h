#pragma once
// One of the six slots in front.
#include "battle/lineup/DropTarget.h"
#include "battle/lineup/SolSoldiersItem.h"

class SolSoldiersArray : public UIBase {
public:
  DropTarget& Init(int index) {
    auto& target = node().getOrAdd<DropTarget>();
    target.slot = index;
    target.highlight = Img_WarBattleArrayIconSelect.node();
    target.highlight->setActive(false);
    node().name = std::to_string(index);
    return target;
  }

  void show(const Warrior& general) {
    occupant.setActive(bool(general));
    if (general) occupant->Init(general);
  }

  Control<SolSoldiersItem> occupant{this, "Sol_SoldiersItem"};

private:
  Image Img_WarBattleArrayIconSelect{this, "Img_WarBattleArrayIconSelect"};
};
