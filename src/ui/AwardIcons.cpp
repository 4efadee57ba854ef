#include "ui/AwardIcons.h"

#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "ui/UIManager.h"
#include "ui/claims.h"

void AwardIcons::show(std::span<const CLS_AwardItem> awards) {
  while (cells_.size() < awards.size())
    cells_.push_back(template_ ? template_->make() : MainManager::UI().createUI<SolAwordItem>(owner_, node()));
  for (std::size_t i = 0; i < cells_.size(); ++i) cells_[i]->node().setActive(i < awards.size() && cells_[i]->setItem(awards[i]));
}

void AwardIcons::show(std::string_view awards) { show(parseAwards(awards)); }

void AwardIcons::showCosts(std::string_view items) {
  show(items);
  for (auto cell = cells_.begin(); const auto& cost : parseAwards(items))
    if (auto* icon = (*cell++)->node().getBelow<Com_PropIcon>()) {
      icon->Txt_Num.setActive(true);
      icon->Txt_Num.show(amountOf(UserDataManagerClient::GetItemNumer(cost.ConfigId), cost.Count));
    }
}
