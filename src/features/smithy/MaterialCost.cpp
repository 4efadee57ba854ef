/*
 * Keeps the cost last passed to show() and rewrites its numbers whenever the player's belongings
 * change. show() also returns whether the player has enough, but only for that moment: a later
 * change updates the text alone, so a caller that depends on the result must call show() again.
 */
#include "features/smithy/MaterialCost.h"

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "stores/StoryLevelData.h"
#include "ui/Com_DecTipItem.h"

namespace {

std::string amounts(std::int64_t own, std::int64_t need, bool isSilver, MaterialCost::Written how) {
  using namespace UIDataManager;
  // Owning exactly the required number is enough.
  const bool enough = own >= need;
  const auto judged = [enough](const std::string& text) {
    return UIBase::getTextColorString(text, enough ? "4ae798" : "fc4e31");
  };
  const auto shortly = [isSilver](std::int64_t count) {
    return isSilver ? GetFormatNum_decimals1(float(count)) : std::to_string(count);
  };
  switch (how) {
    // Only the required number is coloured. With 2 owned and 3 needed, this gives "2/3" and the
    // next case "3/2", both with a red 3.
    case MaterialCost::Written::OwnedFirst: return shortly(own) + "/" + judged(shortly(need));
    case MaterialCost::Written::NeededFirst:
      return judged(std::to_string(need)) + "/" +
             (!isSilver ? std::to_string(own)
              : enough  ? LargeNumbers(own)
                        : GetformatNum_Wan(own));
    // AsProgress ends up here.
    default: return LanguageManager::GetProgressString(1, own, need, true);
  }
}

}  // namespace

std::int64_t MaterialCost::Cost::owned() const { return item != 0 ? UserDataManagerClient::GetItemNumer(item) : lord().Silver; }

void MaterialCost::OnLoadedUIObj() {
  listen<BelongingsChanged>([this] { showAmounts(); });
}

void MaterialCost::showAmounts() {
  // Belongings can change before the first show(), when there is no cost yet.
  if (cost_) TextResNumber.show(amounts(cost_->owned(), cost_->need, cost_->item == 0, cost_->how));
}

bool MaterialCost::show(std::int32_t item, std::int64_t need, Written how) {
  // Must be set before showAmounts(), which reads only the stored cost.
  cost_ = {item, need, how};
  const auto kind = item != 0 ? EAwardType::道具 : EAwardType::银两;
  icon->SetIcon(item, kind, Com_PropIcon::ClickType::click, 0, [this, item, need](const auto&, Node& tapped) {
    // Stores the material and the required number for Page_RushAward. After a raid (an instant victory), that screen shows how
    // many units of the material the player has, and how many he needs.
    StoryLevelData::Instance().mJumpItemId = item;
    StoryLevelData::Instance().mJumpItemNumer = int(need);
    FloatingTip::open<Com_DecTipItem>(*this, tapped)
        .CreatDecTip(item != 0 ? item : UIDataManager::GetItemIdByAwardType(EAwardType::银两));
  });
  showAmounts();
  mUIShowObj->setActive(true);
  return cost_->owned() >= need;
}
