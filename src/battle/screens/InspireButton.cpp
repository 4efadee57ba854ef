#include "battle/screens/InspireButton.h"

#include "app/DispatcherName.h"
#include "battle/control/BattleManager.h"
#include "battle/control/battle_constants.h"
#include "data/EGlobalId.h"
#include "ui/UIManager.h"

void SolSkillBar::OnLoadedUIObj() {
  Img_bar.setActive(false);
  Img_fill_skill.setActive(false);
}

void SolSkillBar::SetBtnState(bool usable) const {
  Img_fill_skill.setActive(usable);
  ChangeSpriteToGray(*Btn_skill.node().get<ui::Image>(), !usable);
  for (const auto* image : {&Img_skillIcon, &Img_fill_skill, &Img_desc}) ChangeSpriteToGray(**image, !usable);
}

void InspireButton::load() {
  using battle_constants::number;
  BattleManager::Instance->gInspire.SetData(int(number(EGlobalId::冲锋消耗道具ID)), int(number(EGlobalId::冲锋BuffId)));
  button_ = Sol_SkillBar.make();
  screen.setOnClick([this] { SkillBuffClick(); }, button_->Btn_skill);
  screen.listen(DispatcherName::UI_Battle_UseBuff_Event, [this](const Payload&) { RefreshBtn(); });
  RefreshBtn();
}

void InspireButton::RefreshBtn() const {
  button_->SetNum("");
  button_->SetBtnState(BattleManager::Instance->gInspire.IsCanUse());
}

void InspireButton::SkillBuffClick() const {
  auto& inspire = BattleManager::Instance->gInspire;
  if (inspire.IsUseing()) return MainManager::UI().setHurryPrompt("LangIns_0225_172");
  if (inspire.IsCanUse()) inspire.TryUseBuff(inspire.itemId, inspire.buffId);
}
