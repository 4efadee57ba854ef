/*
 * Fills a slot with a general's picture, frame, experience and army marks, or empties it if there
 * is no general or no table row for him.
 */
#include "features/generals/Com_UpLvIcon.h"

#include "data/tables/warriors.h"
#include "features/generals/experience.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"
#include "ui/warrior_looks.h"

void Com_UpLvIcon::SetHeroHeadIcon(const CLS_WarriorInfo* warriorData, std::function<void()> callBack) {
  ClickHeroItemEvent = std::move(callBack);
  const auto* row = warriorData ? ConfigUtil::mConfigWarriorData[warriorData->ConfigId] : nullptr;
  Img_Icon.setActive(row);
  // A row exists only if warriorData isn't null, so testing row first also protects the access.
  Img_Bound.setActive(row && warriorData->Binding);
  Img_Frame.show(row ? UIDataManager::mItemQuality(row->Quality) : "ui_common_icon_di");
  Txt_exp.show(row ? fmt::format("+{}", materialExp(*warriorData)) : "");
  WarriorHelper::DoCheckInArmy(warriorData ? *warriorData : CLS_WarriorInfo{}, Img_InArmy, Img_InDefend, row);
  if (row) MainManager::LoadSprite().setImageSprite(*Img_Icon, row->SmallIcon);
}
