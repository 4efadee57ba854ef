/*
 * Fills the row of a recipe and lets the player choose how many products to make. SetFaceByInfo()
 * has to come first, because SetNumber() and showProductTip() read `makeInfo`. Each change of the
 * number passes through SetNumber(), which also updates the needed materials.
 */
#include "features/smithy/SolScrollItem.h"

#include <algorithm>

#include "data/award_look.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "ui/Com_DecTipItem.h"
#include "ui/TextColorManager.h"

void SolScrollItem::OnLoadedUIObj() {
  setOnClick([this] { SetNumber(mMakeNum - 1); }, Img_SubBtn);
  setOnClick([this] { SetNumber(mMakeNum + 1); }, Img_AddBtn);
  setOnClick([this] { make(mMakeNum); }, Img_Make);
  onCarriedOut<G2C_Smith_Do>([this] { SetNumber(1); });
}

void SolScrollItem::SetFaceByInfo(const MakeInfo& recipe) {
  // Must be compared before `makeInfo` is overwritten. The same recipe with a new state keeps the
  // chosen number, while another recipe starts at 1.
  const bool stays = makeInfo && makeInfo->row == recipe.row;
  makeInfo = recipe;
  const auto kind = recipe.makesEquip() ? EAwardType::装备 : EAwardType::道具;
  const auto look = awardLook(kind, recipe.product());
  mRewardIcon->SetIcon(recipe.product(), kind, Com_PropIcon::ClickType::click, 0,
                       [this](const auto&, Node&) { showProductTip(); });
  Txt_IconName.show(nameOf(look));
  Txt_IconName->setColor(TextColorManager::GetColorByQuality(look ? look->Quality : 1));
  Txt_IconNum.say("build_smithy_text_have", recipe.state.num);
  Img_SItem.setActive(recipe.state.Lock);  // `Lock` is true if the recipe is unlocked
  Img_Lock.setActive(!recipe.state.Lock);
  Txt_Lock.say("build_smithy_text_locking", recipe.row->BuildingLevel);
  SetNumber(stays ? mMakeNum : 1);
}

void SolScrollItem::SetNumber(int count) {
  // The buttons need no limits of their own: at 10, Img_AddBtn asks for 11 and the number stays
  // 10.
  mMakeNum = std::clamp(count, 1, mMaxNum);
  Txt_Number.show(mMakeNum);
  const auto& needs = makeInfo->state.ListItemNeedInfo;
  for (std::size_t i = 0; i < std::size(materials_); ++i)
    if (i >= needs.size()) materials_[i]->hide();
    else materials_[i]->show(needs[i].Id, std::int64_t(needs[i].CountNeed) * mMakeNum, MaterialCost::Written::OwnedFirst);
}

void SolScrollItem::showProductTip() {
  const auto product = makeInfo->product();
  if (!makeInfo->makesEquip()) FloatingTip::open<Com_DecTipItem>(*this, mRewardIcon->node()).CreatDecTip(product);
  else if (const auto* row = ConfigUtil::mConfigEquipData[product]) describe(*row);
}
