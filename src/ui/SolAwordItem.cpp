/*
 * Shows an award as one of two icons, a general's portrait or a prop icon, and wires its tap to
 * the award's tooltip. setItem() creates each icon when it is first needed and reuses it later.
 * The CommonAward functions choose the widget: a SolAwordItem for ordinary awards, a larger head
 * icon for generals.
 */
#include "ui/SolAwordItem.h"

#include "data/award_look.h"
#include "data/awards.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

namespace {

bool isWarrior(EAwardType type) { return type == EAwardType::武将 || type == EAwardType::绑定武将; }

}  // namespace

bool SolAwordItem::setItem(const CLS_AwardItem& data) {
  const bool warrior = isWarrior(data.Type);
  // An item can be filled again with another kind of award, so the icon of the other kind must be
  // hidden.
  if (P_Icon) P_Icon->node().setActive(!warrior);
  if (W_Icon) W_Icon->node().setActive(warrior);
  if (!awardLook(data.Type, data.ConfigId)) return false;
  // The tap comes after setItem() has returned, so the lambda keeps its own copy of the award.
  const auto openTip = [this, data](const auto&, Node& icon) {
    openAwardTip(*this, icon, data.Type, isWarrior(data.Type) ? data.ConfigId : P_Icon->getPropId());
  };
  if (warrior) {
    constexpr std::int64_t anyGeneral = 9999;  // any id except 0: for id 0, the icon shows the player's own portrait
    if (!W_Icon) W_Icon = MainManager::UI().createUI<Com_HeadIconNarrow>(*this, node());
    W_Icon->SetHeroHeadIcon({.Id = anyGeneral, .ConfigId = data.ConfigId, .Binding = data.Type == EAwardType::绑定武将}, false,
                            true, openTip);
    W_Icon->DoBoundImageShowCheck();
    return true;
  }
  if (!P_Icon) P_Icon = MainManager::UI().createUI<Com_PropIcon>(*this, node());
  P_Icon->SetIcon(data.ConfigId, data.Type, Com_PropIcon::ClickType::click, data.Count, openTip);
  if (data.Level != 0) P_Icon->AddTipInfo(Com_PropIcon::eAddInfo::Strenth, data.Level);
  return true;
}

// Has no effect until an award other than a general has been set, because only the prop icon has a
// count.
void SolAwordItem::setCountColor(Color color) {
  if (P_Icon) P_Icon->Txt_Num->setColor(color);
}

UIBase* CommonAward::OnCreatRewardComUI(const CLS_AwardItem& data, UIBase& screen, Node& parent) {
  const auto look = awardLook(data.Type, data.ConfigId);
  if (!look) return nullptr;
  if (!isWarrior(data.Type)) {
    auto& cell = MainManager::UI().createUI<SolAwordItem>(screen, parent);
    cell.setItem(data);
    return &cell;
  }
  auto& head = MainManager::UI().createUI<Com_HeroHeadIcon>(screen, parent);
  head.SetHeroHeadIcon({.ConfigId = data.ConfigId,
                        .Level = std::int32_t(data.Count),
                        .MarkName = look->Name,
                        .Binding = data.Type == EAwardType::绑定武将},
                       false, true,
                       [&screen, data](const auto&, Node& icon) { openAwardTip(screen, icon, data.Type, data.ConfigId); });
  return &head;
}

UIBase* CommonAward::OnCreatRewardComUI(std::string_view award, UIBase& screen, Node& parent) {
  // Only the first award in the text gets an icon, even if the text lists several.
  const auto awards = parseAwards(award);
  return awards.empty() ? nullptr : OnCreatRewardComUI(awards.front(), screen, parent);
}
