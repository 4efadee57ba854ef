#include "features/smithy/MaterialCost.h"

#include "data/LanguageManager.h"
#include "data/StoryLevelData.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "ui/Com_DecTipItem.h"

bool MaterialCost::show(std::int32_t item, std::int64_t need) {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const std::int64_t own = item != 0 ? UserDataManagerClient::GetItemNumer(item) : lord ? lord->Silver : 0;
  const auto kind = item != 0 ? EAwardType::道具 : EAwardType::银两;
  icon->SetIcon(item, kind, Com_PropIcon::ClickType::click, 0, [this, item, need](const auto&, Node& tapped) {
    StoryLevelData::Instance().mJumpItemId = item;  // raids tell how far they have got him
    StoryLevelData::Instance().mJumpItemNumer = int(need);
    FloatingTip::open<Com_DecTipItem>(*this, tapped)
        .CreatDecTip(item != 0 ? item : UIDataManager::GetItemIdByAwardType(EAwardType::银两));
  });
  TextResNumber->setText(LanguageManager::GetProgressString(1, own, need, true));
  mUIShowObj->setActive(true);
  return own >= need;
}
