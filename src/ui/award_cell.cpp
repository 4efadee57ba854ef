/*
 * Looks the award up once and fills the cell from the result, or hides its icon and fragment mark
 * if there is none.
 */
#include "ui/award_cell.h"

#include "data/award_look.h"
#include "data/row_name.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIBase.h"
#include "ui/item_looks.h"

bool showAward(const AwardCell& cell, EAwardType type, std::int32_t id) {
  const auto look = awardLook(type, id);
  cell.icon.setActive(bool(look));
  cell.name->setText(nameOf(look));
  // A bound general gets the mark by his type alone, whatever his table row says about trading.
  cell.bound.setActive(type == EAwardType::绑定武将 || (look && !look->CanTrade));
  cell.fragment.setActive(look && !look->Fragment.empty());
  // The steps above run even for an unknown award, so a reused cell doesn't keep the icon of its
  // previous one.
  if (!look) return false;
  auto& sprites = MainManager::LoadSprite();
  sprites.setImageSprite(*cell.icon, look->Icon);
  sprites.setImageSprite(*cell.frame, UIDataManager::mItemQuality(look->Quality));
  sprites.setImageSprite(*cell.fragment, look->Fragment);
  return true;
}
