#include "ui/AwardIcons.h"

#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "ui/claims.h"
#include "ui/UIManager.h"

void AwardIcons::show(std::string_view awards) {
  const auto all = parseAwards(awards);
  while (cells_.size() < all.size()) cells_.push_back(MainManager::UI().createUI<SolAwordItem>("SolAwordItem", owner_, &node()));
  for (std::size_t i = 0; i < cells_.size(); ++i) cells_[i]->node().setActive(i < all.size() && cells_[i]->setItem(all[i]));
}

void AwardIcons::showCosts(std::string_view items) {
  show(items);
  for (auto cell = cells_.begin(); const auto& cost : parseAwards(items))
    if (auto* icon = (*cell++)->node().getBelow<Com_PropIcon>()) {
      icon->Txt_Num.setActive(true);
      icon->Txt_Num->setText(amountOf(UserDataManagerClient::GetItemNumer(cost.ConfigId), cost.Count));
    }
}
