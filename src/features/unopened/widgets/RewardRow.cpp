/*
 * Fills one award row. The first call creates the icon under the given screen and later calls
 * reuse it, so a row can be refilled.
 */
#include "features/unopened/widgets/RewardRow.h"

#include "ui/Com_PropIcon.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

void RewardRow::SetItemInfo(EAwardType type, std::int32_t rewardId, std::int64_t count, std::int32_t lv, UIBase& screen) {
  if (!icon_) icon_ = MainManager::UI().createUI<Com_PropIcon>(screen, *iconParent);
  // The id is read from the icon when tapped, while the type is the one captured here.
  icon_->SetIcon(rewardId, type, Com_PropIcon::ClickType::click, 0, [this, type, owner = Ref(screen)](const auto&, Node& tapped) {
    openAwardTip(*owner, tapped, type, icon_->getPropId());
  });
  if (type == EAwardType::装备) icon_->AddTipInfo(Com_PropIcon::eAddInfo::Strenth, lv);
  numberText->setText(std::to_string(count));
}
