/*
 * Fills a front-row card and lets it leave its slot during a drag. SaveParentAndPos must run
 * before the card gets another parent, because ResetParentAndPos restores what was saved.
 */
#include "battle/lineup/SolSoldiersItem.h"

#include <array>

#include "app/combat_property.h"
#include "data/tables/warriors.h"

void SolSoldiersItem::Init(const Warrior& general) {
  constexpr std::array icons{"ui_bz_icon03", "ui_bz_icon05", "ui_bz_icon04", "ui_bz_icon06"};
  const auto* row = ConfigUtil::mConfigWarriorData[general->ConfigId];
  // Jobs count from 1 and the array from 0, so job 2 shows "ui_bz_icon05". A job outside 1 to 4
  // hides the icon.
  const bool hasIcon = row && row->Job >= 1 && row->Job <= int(icons.size());
  Img_ForcesIcon.setActive(hasIcon);
  if (hasIcon) Img_ForcesIcon.show(icons[std::size_t(row->Job - 1)]);
  Txt_Power.show(general->CombatPower);
  Txt_Hp.show(Util::GetCombatPropertyInt(int(EPassiveType::兵力), general->CombatProperty));
  showGeneralName(*Txt_WarriorName, *general);
  Tran_IconPar->Init(general, false);
}

void SolSoldiersItem::SaveParentAndPos() {
  mPar = node().parent();
  mPos = node().position();
}

void SolSoldiersItem::ResetParentAndPos() {
  if (!mPar) return;
  node().setParent(*mPar, Keep::LocalPlace);
  node().setPosition(mPos);
}
