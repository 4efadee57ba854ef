/*
 * Sets up a talent icon in two stages: first what the arguments alone decide, then the picture and
 * level badge, which need the talent's config row.
 */
#include "features/generals/SolGiftIcon.h"

#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"

void SolGiftIcon::InitData(int giftId, int warriorAdvanceLevel, int unlockLevel, std::function<void()> clicked) {
  constexpr int badges = 4;
  // With the default arguments 0 < 0 is false, so a caller who passes just the id gets an unlocked
  // icon.
  const bool locked = warriorAdvanceLevel < unlockLevel;
  // Has to test `clicked` before the next line moves it away.
  Img_Icon->setHit(bool(clicked));
  clicked_ = std::move(clicked);
  Select(false);
  Txt_UnlockDes.setActive(false);
  Tran_Lock.setActive(locked);
  Txt_Lock.say("herotalent_5", unlockLevel);

  const auto* row = ConfigUtil::mConfigAdvanceTalentData[giftId];
  if (!row) return;
  auto& sprites = MainManager::LoadSprite();
  sprites.setImageSprite(*Img_Icon, row->Icon, false, locked);
  // Only levels 1 to 4 have a badge sprite; for other levels the badge is hidden.
  const bool hasBadge = row->Level >= 1 && row->Level <= badges;
  Img_GiftLevel.setActive(hasBadge);
  if (hasBadge) Img_GiftLevel.show(fmt::format("ui_wjtf_dj_{}", row->Level), false, locked);
  ChangeSpriteToGray(*Image_Bg, locked);
}
