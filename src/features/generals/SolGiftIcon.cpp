#include "features/generals/SolGiftIcon.h"

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"

void SolGiftIcon::OnLoadedUIObj() {
  setOnClick(
      [this] {
        if (const auto clicked = clicked_) clicked();
      },
      Img_Bg);
}

void SolGiftIcon::InitData(int giftId, bool locked, int unlockLevel, std::function<void()> clicked) {
  clicked_ = std::move(clicked);
  Select(false);
  Tran_Lock.setActive(locked);
  Txt_Lock->setText(Util::StringFormat("herotalent_5", unlockLevel));
  for (const auto* image : {&Img_Bg, &Img_Icon}) ChangeSpriteToGray(**image, locked);
  const auto* row = ConfigUtil::mConfigAdvanceTalentData[giftId];
  if (!row) return;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, row->Icon);
  Txt_GiftLevel->setText(std::to_string(row->Level));
}
