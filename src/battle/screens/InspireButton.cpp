/*
 * Runs the button that strengthens the player's armies, and in the tutorial a second one made from
 * the same template. In battle, SkillBuffClick() asks gInspire to use the buff, and an event leads
 * to RefreshBtn(). In the tutorial, mIsGuide blocks both methods, and UseFocus() and UseInspire()
 * set the display themselves.
 */
#include "battle/screens/InspireButton.h"

#include "app/CommonTool.h"
#include "app/DispatcherName.h"
#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "battle/control/battle_constants.h"
#include "data/EGlobalId.h"
#include "resources/LoadSpriteManager.h"

void SolSkillBar::OnLoadedUIObj() {
  Img_bar.setActive(false);
  Img_fill_skill.setActive(false);
}

void SolSkillBar::showAsFocus() const {
  MainManager::LoadSprite().setImageSprite(Btn_skill.node().get<ui::Image>(), "battle_focus");
  if (auto* label = Img_desc.node().getBelow<ui::Text>()) CommonTool::SetString(*label, "Battle_Focus");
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
  screen.listen(DispatcherName::UI_Battle_UseBuff_Event, [this] { RefreshBtn(); });
  RefreshBtn();
}

void InspireButton::RefreshBtn() const {
  if (!mIsGuide) showAll("", BattleManager::Instance->gInspire.IsCanUse());
}

void InspireButton::showAll(const char* number, bool usable) const {
  // Both buttons show the same number and state. focus_ is null until the tutorial first begins.
  for (const auto& button : {button_, focus_})
    if (button) button->SetNum(number), button->SetBtnState(usable);
}

void InspireButton::SkillBuffClick() const {
  if (mIsGuide) return;
  auto& inspire = BattleManager::Instance->gInspire;
  if (inspire.IsUseing()) return prompt("LangIns_0225_172");
  if (inspire.IsCanUse()) inspire.TryUseBuff(inspire.itemId, inspire.buffId);
}

// --- tutorial

void InspireButton::setGuided(bool guided) {
  mIsGuide = guided;
  if (guided && !focus_) (focus_ = Sol_SkillBar.make())->showAsFocus();
  if (focus_) focus_->node().setActive(guided);
  if (guided) showAll("2", true);
  // Has an effect only when the tutorial ends: mIsGuide is false then, and the real state replaces
  // the one staged for the lessons.
  RefreshBtn();
}

void InspireButton::UseFocus() const {
  BattleManager::Instance->mEvents.OnUseing_SkillBaging(GlobalBuff::Focus);
  // The staged number falls from 2 in setGuided() to 1 here and 0 in UseInspire(), so the lessons
  // must use the focus first.
  showAll("1", true);
}

void InspireButton::UseInspire() const {
  BattleManager::Instance->mEvents.OnUseing_SkillBaging(GlobalBuff::Inspire);
  showAll("0", false);
}
