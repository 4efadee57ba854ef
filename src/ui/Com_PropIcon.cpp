/*
 * Draws the icon of an item or another award, with its amount and marks. SetIcon() and
 * SetIconInUpgrade() go through showAward(), which looks up name, picture and quality, to
 * SetSprite(), which draws them and stores click type and callback; SetEmpty() calls SetSprite()
 * directly. SetSprite() also removes the gray tint, state text, enhancement level and fragment
 * mark, so callers must add these afterwards. The `propId` kept by showAward() tells
 * DoNormalRedHotShowCheck() which item to look at.
 */
#include "ui/Com_PropIcon.h"

#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/features.h"
#include "data/tables/items.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/item_looks.h"

void Com_PropIcon::OnLoadedUIObj() {
  Tran_Strenth.setActive(false);
  const auto tap = [this](const ui::PointerEvent& event) {
    if (curClickType == ClickType::click) OnClickObjEvent(event, node());
  };
  setOnClick(tap, Btn_Icon);
  setOnClick(tap, Img_Frame);  // for taps on the frame's corners, which the picture doesn't cover
}

// --- content ------------------------------------------------------------------------------------------------------------

void Com_PropIcon::SetIcon(std::int32_t rId, EAwardType rType, ClickType rClickType, std::int64_t rPropNum,
                           PointerCallback callBack, bool showQualityBg) {
  CurEAwardType = rType;
  showAward(rType, rId, rPropNum, rClickType, std::move(callBack), showQualityBg);
  ShowBound(rType == EAwardType::绑定武将);
}

void Com_PropIcon::SetIconInUpgrade(std::int32_t rId, EAwardType rType, ClickType rClickType, std::int64_t rPropNum,
                                    PointerCallback callBack, bool showQualityBg) {
  // Id 0 stands for the item that belongs to the award type. The look is then fetched as that of
  // an item, whatever `rType` is.
  if (rId == 0) rId = UIDataManager::GetItemIdByAwardType(rType);
  showAward(EAwardType::道具, rId, rPropNum, rClickType, std::move(callBack), showQualityBg);
  ShowBound(rType == EAwardType::绑定武将);
  // Must follow showAward(), because SetSprite() turns the colors back on.
  if (rPropNum == 0) gray(true);
}

void Com_PropIcon::showAward(EAwardType kind, std::int32_t id, std::int64_t num, ClickType click, PointerCallback callBack,
                             bool frame) {
  const auto look = awardLook(kind, id);
  // For an unknown award the icon keeps its old content, click type and callback.
  if (!look) return;
  propId = look->Id;
  mPropName = look->Name;
  SetSprite(look->Icon, look->Quality, num, click, std::move(callBack), frame);
  // Must follow SetSprite(), which hides the fragment mark.
  ShowDebris(!look->Fragment.empty(), look->Fragment);
}

void Com_PropIcon::SetSprite(std::string_view rIconName, std::int32_t rQua, std::int64_t rNum, ClickType rClickType,
                             PointerCallback callBack, bool showQualityBg) {
  Tran_StateBg.setActive(false);
  Tran_Strenth.setActive(false);  // hides the enhancement level of the previous item
  gray(false);
  SetClickType(rClickType);
  OnClickObjEvent = std::move(callBack);
  MainManager::LoadSprite().setImageSprite(picture(), rIconName, true);
  // Without `showQualityBg` the frame stays visible but keeps the sprite it had.
  if (showQualityBg) Img_Frame.show(UIDataManager::mItemQuality(rQua));
  Txt_Num.show(rNum);
  // An amount of 0 means "no number", so the text is hidden instead of showing 0.
  Txt_Num.setActive(rNum != 0);
  Img_Frame.setActive(true);
  Img_Debris.setActive(false);
}

void Com_PropIcon::SetEmpty(ClickType rType, std::int64_t num, PointerCallback callBack) {
  SetSprite("ui_common_daojukuang01", 1, num, rType, std::move(callBack));
}

// --- marks --------------------------------------------------------------------------------------------------------------

void Com_PropIcon::gray(bool gray) {
  ChangeSpriteToGray(picture(), gray);
  ChangeSpriteToGray(*Img_Frame, gray);
}

// With a type other than None the images catch the tap, but the handler from OnLoadedUIObj() runs
// the callback only for `click`.
void Com_PropIcon::SetClickType(ClickType rType) {
  curClickType = rType;
  picture().setHit(rType != ClickType::None);
  Img_Frame->setHit(rType != ClickType::None);
}

void Com_PropIcon::SetState(const std::string& str) {
  Txt_StateShow.show(str);
  Tran_StateBg.setActive(true);
  // The tint and the text stay until the next SetSprite() removes both.
  gray(true);
}

void Com_PropIcon::ShowDebris(bool isRight, std::string_view sprite) {
  Img_Debris.setActive(isRight);
  Img_Debris.show(sprite);
}

void Com_PropIcon::AddTipInfo(eAddInfo rType, std::int32_t rLevel) {
  if (rType != eAddInfo::Strenth) return;
  Txt_StrenthLevel.show("+" + std::to_string(rLevel));
  Tran_Strenth.setActive(true);
}

// Searches only the player's own equipment. A piece with Intensify 7 gets "+7"; an id that isn't
// found adds nothing.
void Com_PropIcon::AddTipInfo(std::int64_t equipId) {
  const auto& own = UserDataManagerClient::GetWarriorEquipInfos();
  if (const auto* equip = own.find(equipId)) AddTipInfo(eAddInfo::Strenth, (*equip)->Intensify);
}

void Com_PropIcon::SetEquipedName(const std::string& name) { Txt_eqName.say(name); }

void Com_PropIcon::ShowRedHot(bool isTrue) { Com_LittleRedDot::Show(*this, node(), isTrue, 0, {38.5f, 38.5f}); }

void Com_PropIcon::DoNormalRedHotShowCheck() {
  const auto* item = ConfigUtil::mConfigItemData.find(propId);
  // If `propId` matches no item, the dot stays as it is.
  if (item) ShowRedHot(GameHelper::hasRedDot(*item));
}
