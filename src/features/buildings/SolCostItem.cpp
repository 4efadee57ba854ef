/*
 * Shows a cost with an icon that SetData() creates on its first call and reuses afterwards.
 */
#include "features/buildings/SolCostItem.h"

#include "ui/Com_PropIcon.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

void SolCostItem::SetData(EAwardType type, std::int32_t id, const std::string& amount) {
  if (!icon_) icon_ = MainManager::UI().createUI<Com_PropIcon>(*this, Img_icon.node());
  icon_->SetIcon(id, type, Com_PropIcon::ClickType::click, 0,
                 [this, type](const auto&, Node& tapped) { openAwardTip(*this, tapped, type, icon_->getPropId()); });
  // The name comes from the icon, so SetIcon() must run first.
  Txt_name.say(icon_->getPropName());
  Txt_num.show(amount);
}
