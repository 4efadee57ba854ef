/*
 * Shows a general's HP, anger and fallen state, and passes taps on his portrait to the battle.
 * RefreshData() copies the values from the GroupInfo at the moment of the call, so it must be
 * called again after a change. The effect for full anger loads separately and may arrive before or
 * after the first RefreshData(), so both paths end in OnCheck_AngerSkill().
 */
#include "battle/screens/SolWarriorItemRight.h"

#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle/view/camp_colours.h"
#include "data/tables/warriors.h"
#include "resources/ResourceManager.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

void SolWarriorItemRight::OnLoadedUIObj() {
  Tran_die.setActive(false);
  setOnClick([this] { FightingWarriorClick(); }, Img_WarriorHead_Right);
  ResourceManager::LoadUIEffect("eff_ui_nuqi", Img_PlayerCD_Right.node(), [item = Ref(this)](const Resource& effect) {
    // The card may be gone when the effect arrives, so the callback holds a Ref and checks it
    // first.
    if (!item || !effect.object) return;
    effect.object->setParent(item->Img_PlayerCD_Right.node(), Keep::LocalPlace);
    item->angerEfeob = effect.object;
    item->OnCheck_AngerSkill();
  });
}

void SolWarriorItemRight::RefreshData(GroupInfo& info) {
  const auto& attribute = info.soldierFormation.mBattleAttribute;
  // Stops showing the general as fallen if he has soldiers again, or if the card now shows another general.
  if (info.ID != mWarriorId || attribute.CurrentHP() > 0) {
    SetDeadEffect(false);
    // SetDeadEffect(false) leaves the portrait grey, so its colour is restored separately.
    ChangeSpriteToGray(*Img_WarriorHead_Right, false);
  }
  mWarriorId = info.ID;
  mCurWarrior = &info;
  const auto& general = info.general();
  Img_WarriorBg_Right.show(UIDataManager::mItemQuality(general.Quality));
  Img_WarriorHead_Right.show(general.SmallIcon);
  Txt_WarriorName.say(general.Name);
  Txt_WarriorName->setColor(TextColorManager::GetColorByIndex(textColor::cream));
  Img_hp_Right.show(coloursOf(info.soldierFormation.mCamp).bar);
  Img_hp_Right->setFill(attribute.HpPer());
  Img_mp_Right->setFill(attribute.getAngerPer());
  OnCheck_AngerSkill();
}

void SolWarriorItemRight::SetDeadEffect(bool show) {
  Tran_die.setActive(show);
  if (!show) return;
  if (angerEfeob) angerEfeob->setActive(false);
  ChangeSpriteToGray(*Img_WarriorHead_Right, true);
}

void SolWarriorItemRight::OnCheck_AngerSkill() {
  if (angerEfeob) angerEfeob->setActive(mCurWarrior && mCurWarrior->soldierFormation.mBattleAttribute.IsAngerFull());
}

void SolWarriorItemRight::FightingWarriorClick() const {
  if (!BattleManager::Instance || !mCurWarrior || !mCurWarrior->formation) return;
  const auto& army = mCurWarrior->soldierFormation;
  const auto* skill = army.skillCtr ? army.skillCtr->GetAngerSkillInfo() : nullptr;
  // The general needs an idle skill and full anger, and his army must be neither silent nor
  // confused. Buffs set and clear these two flags (BuffExecut.cpp).
  if (!skill || !skill->IsIdle() || !army.mBattleAttribute.IsAngerFull() || army.IsSilent || army.IsConfusionIng) return;
  BattleManager::Instance->gPvxCtr->UseSkill(*mCurWarrior->formation, skill->ID);
}

void SolWarriorItemRight::RunSkill() {
  ResourceManager::LoadUIEffect("eff_ui_nuqi_bf", Tran_eff_ui_nuqi_bf.node(),
                                [place = Ref(Tran_eff_ui_nuqi_bf.node())](const Resource& effect) {
                                  if (!place || !effect.object) return;
                                  // Removes the effect of the previous use, so that effects don't
                                  // pile up under this node.
                                  place->removeChildren();
                                  effect.object->setParent(*place, Keep::LocalPlace);
                                });
}
