#pragma once
// How much is left of a wall, and its repair: not while it burns. Its layout is WallState.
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
    std::string amount;  // owned and needed, as players read it
  };

  static void showHp(ui::Slider& bar, ui::Text& text, const CLS_CountInfo& hp);
  void show(const CLS_CampWallInfo& camp, const std::vector<Cost>& costs);

protected:
  void OnLoadedUIObj() override { node().setActive(false); }  // until it is known

private:
  RowTemplate<SolCostItem> Sol_repairCost{this, "Tran_repairCost/SolCostItem"};
  Rows<SolCostItem> mCostList{Sol_repairCost};

  void showFire(bool burning);
};
