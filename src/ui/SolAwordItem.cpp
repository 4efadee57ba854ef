#include "ui/SolAwordItem.h"

#include "data/award_look.h"
#include "data/awards.h"
#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/Com_WarriorAttributeShow.h"

bool SolAwordItem::setItem(const CLS_AwardItem& data) {
  mData = data;
  const bool warrior = data.Type == EAwardType::武将 || data.Type == EAwardType::绑定武将;
  if (P_Icon) P_Icon->node().setActive(!warrior);
  if (W_Icon) W_Icon->node().setActive(warrior);
  const auto look = awardLook(data.Type, data.ConfigId);
  if (!look) return false;
  if (warrior) {
    showWarrior(look->Name);
    return true;
  }
  if (!P_Icon) P_Icon = MainManager::UI().createUI<Com_PropIcon>("Com_PropIcon", *this, &node());
  P_Icon->SetIcon(data.ConfigId, data.Type, Com_PropIcon::ClickType::click, data.Count,
                  [this](const auto&, Node& icon) { tell(icon); });
  P_Icon->Tran_Strenth.setActive(data.Level != 0);
  P_Icon->AddTipInfo(data.Level != 0 ? Com_PropIcon::eAddInfo::Strenth : Com_PropIcon::eAddInfo::None, data.Level);
  return true;
}

// The count of a general is his level.
void SolAwordItem::showWarrior(const std::string& name) {
  if (!W_Icon) W_Icon = MainManager::UI().createUI<Com_HeroHeadIcon>("Com_HeroHeadIcon", *this, &node());
  const CLS_WarriorInfo warrior{.ConfigId = mData.ConfigId,
                                .Level = std::int32_t(mData.Count),
                                .MarkName = name,
                                .Binding = mData.Type == EAwardType::绑定武将};
  W_Icon->SetHeroHeadIcon(warrior, false, true, [this](const auto&, Node& icon) { tell(icon); });
}

void SolAwordItem::tell(const Node& icon) {
  switch (mData.Type) {
    case EAwardType::武将:
    case EAwardType::绑定武将:
      return MainManager::UI()
          .createUI<Com_WarriorAttributeShow>("Com_WarriorAttributeShow", *this)
          .SetWarriorInUi(mData.ConfigId, true);
    case EAwardType::装备: return FloatingTip::open<Com_DecTip>(*this, icon).CreatEquipTip(mData.ConfigId);
    default: return FloatingTip::open<Com_DecTipItem>(*this, icon).CreatDecTip(P_Icon->getPropId());
  }
}

SolAwordItem* CommonAward::OnCreatRewardComUI(const CLS_AwardItem& data, UIBase& screen, Node& parent) {
  auto& cell = MainManager::UI().createUI<SolAwordItem>("SolAwordItem", screen, &parent);
  if (cell.setItem(data)) return &cell;
  cell.node().destroy();
  return nullptr;
}

SolAwordItem* CommonAward::OnCreatRewardComUI(std::string_view award, UIBase& screen, Node& parent) {
  const auto awards = parseAwards(award);
  return awards.empty() ? nullptr : OnCreatRewardComUI(awards.front(), screen, parent);
}
