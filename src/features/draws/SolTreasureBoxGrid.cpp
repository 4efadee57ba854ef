/*
 * Shows a prize, after destroying the widget of the one before it.
 */
#include "features/draws/SolTreasureBoxGrid.h"

#include "ui/SolAwordItem.h"

void SolTreasureBoxGrid::InitData(const CLS_AwardItem& prize, UIBase& screen) {
  if (widget_) widget_->node().destroy();
  widget_ = CommonAward::OnCreatRewardComUI(prize, screen, *Tran_Item);
}
