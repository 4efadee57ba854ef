/*
 * Shows a wall's strength, its repair costs and the time that it still burns. showFire() switches
 * the flame and the repair button together, so they can't contradict each other.
 */
#include "features/buildings/WallState.h"

#include <fmt/format.h>

#include <cmath>

#include "ui/item_looks.h"

void WallState::showHp(ui::Slider& bar, ui::Text& text, const CLS_CountInfo& hp) {
  bar.setRange(0, float(hp.Limit));
  bar.setValue(float(hp.Value));
  text.setText(fmt::format("{}/{}", hp.Value, hp.Limit));
}

void WallState::show(const CLS_CampWallInfo& camp, const std::vector<Cost>& costs) {
  node().setActive(true);
  showHp(*Sld_progress, *Txt_num, camp.WallHp);
  mCostList.show(costs, [&](SolCostItem& row, const auto& entry) {
    const auto& [type, id, amount] = entry;
    row.SetData(type, id, amount);
  });
  // Whole seconds, never negative: 12.7 becomes 12, and -3 becomes 0, which counts as not burning.
  const auto left = std::max(std::floor(camp.TsCooldownRepair.TotalSeconds()), 0.0);
  showFire(left > 0);
  Txt_repairTime->SetPrefixString("CityWall_Burning");
  Txt_repairTime->SetTime(left, {.rFunc = [this] { showFire(false); }});
}

void WallState::showFire(bool burning) {
  Img_fire.setActive(burning);
  UIDataManager::SetButtonToGrey(*Btn_repair, ButtonType::yellow5, !burning);
}
