#include "ui/AwardIcons.h"

#include <algorithm>
#include <cmath>

#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "engine/ui/layout.h"
#include "ui/UIManager.h"
#include "ui/claims.h"

void AwardIcons::show(std::span<const CLS_AwardItem> awards) {
  while (cells_.size() < awards.size())
    cells_.push_back(template_ ? template_->make() : MainManager::UI().createUI<SolAwordItem>(owner_, node()));
  for (std::size_t i = 0; i < cells_.size(); ++i) cells_[i]->node().setActive(i < awards.size() && cells_[i]->setItem(awards[i]));
  shrinkToFit();
}

// Makes the row smaller if its awards don't fit. On the screen, it still covers the same area as in its layout.
void AwardIcons::shrinkToFit() {
  const auto* layout = node().get<ui::Layout>();
  if (!layout || layout->settings().fitWidth) return;  // the player can scroll the row
  const auto& settings = layout->settings();
  const float gap = settings.spacing.x, room = node().size().x * relativeScale_;
  // In a grid with only one column, several awards become a square of 2 x 2 or 3 x 3 smaller icons.
  const bool isSquare = settings.kind == ui::Layout::Kind::Grid && room < 2 * settings.cell.x;
  if (room <= 0 || (settings.kind != ui::Layout::Kind::Row && !isSquare)) return;
  float width = -gap;
  for (const auto& cell : cells_)
    if (cell->node().activeSelf()) width += cell->node().size().x + gap;
  if (isSquare) width = std::ceil(std::sqrt(width / room) - 0.01f) * room;
  const float scale = room / std::max(room, width), change = scale / relativeScale_;
  if (change == 1) return;
  node().setScale(node().scale() * glm::vec3(change, change, 1));
  node().changeRect([&](Rect& rect) { rect.sizeDelta += node().size() / change - node().size(); });
  relativeScale_ = scale;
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
