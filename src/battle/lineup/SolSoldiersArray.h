#pragma once
// One of the six slots of the front row on the line-up screen. A slot can contain one general.
#include "battle/lineup/DropTarget.h"
#include "battle/lineup/SolSoldiersItem.h"
#include "layouts/Page_PreBattle.h"

class SolSoldiersArray : public layout::SolSoldiersArray<> {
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

  Widget<SolSoldiersItem> occupant{this, "Sol_SoldiersItem"};
};
