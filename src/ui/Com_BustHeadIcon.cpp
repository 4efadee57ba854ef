/*
 * Fills a general's card from the config table. Both public overloads lead to show(), which stores
 * the callback and then sets the picture and texts; the tap handler is registered once and reads
 * the stored callback at each tap.
 */
#include "ui/Com_BustHeadIcon.h"

#include "data/LanguageManager.h"
#include "data/arms.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"

void Com_BustHeadIcon::OnLoadedUIObj() {
  setOnClick([this](const ui::PointerEvent& event) { ClickHeroItemEvent(event, node()); }, Img_Icon);
}

void Com_BustHeadIcon::SetBustHeadIcon(const CLS_WarriorInfo& wariorData, bool OpenClick, PointerCallback callBack) {
  show(wariorData.ConfigId, wariorData.Level, true, wariorData.AdvanceLv, OpenClick, std::move(callBack));
}

// Without a general's record, the card gets the small picture and no advance level.
void Com_BustHeadIcon::SetBustHeadIcon(std::int32_t configId, std::int32_t lv, bool OpenClick, PointerCallback callBack) {
  show(configId, lv, false, 0, OpenClick, std::move(callBack));
}

void Com_BustHeadIcon::show(std::int32_t configId, std::int32_t lv, bool wholeFigure, std::int32_t advance, bool OpenClick,
                            PointerCallback callBack) {
  if (callBack) ClickHeroItemEvent = std::move(callBack);
  Img_Icon->setHit(OpenClick);
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  // With an unknown id, the card keeps its previous picture and texts, but the callback and the
  // tap setting have already changed.
  if (!row) return;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, wholeFigure ? row->Icon : row->SmallIcon);
  Img_Profes.show(soldierArm(row->Job).icon);
  // Advance level 3 adds "3" to the name; 0 adds nothing.
  Txt_Name.show(LanguageManager::GetTextByKey(row->Name) + (advance >= 1 ? std::to_string(advance) : ""));
  Txt_Lv.show(lv);
}
