#pragma once
// Panel that shows a wall's remaining strength and the cost of repairing it. The player can't repair a wall while it burns.
#include "features/buildings/SolCostItem.h"
#include "layouts/WallState.h"
#include "protocol/economy/Wall.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

class WallState : public layout::WallState<> {
public:
  struct Cost {
    EAwardType type{};
    std::int32_t id = 0;
    std::string amount;  // displayed text with the owned and the required number
  };

  static void showHp(ui::Slider& bar, ui::Text& text, const CLS_CountInfo& hp);
  void show(const CLS_CampWallInfo& camp, const std::vector<Cost>& costs);

protected:
  void OnLoadedUIObj() override { node().setActive(false); }  // hidden until the data arrives

private:
  RowTemplate<SolCostItem> Sol_repairCost{this, "Tran_repairCost/SolCostItem"};
  Rows<SolCostItem> mCostList{Sol_repairCost};

  void showFire(bool burning);
};
