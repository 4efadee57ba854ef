#include "data/screen_state.h"

#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

void UIDataManager::ResetUIName() {
  for (auto* tab : {&ui_name_tab0, &ui_name_tab1, &ui_name_tab2, &ui_name_tab3}) tab->clear();
  MainManager::Goto().ResetGoto();
}

void UIDataManager::ForgetChoices() {
  ResetUIName();
  ResetChargeId();
  Btn_CompleteImmediatelyDontTip = Btn_QuicklyBuildDontTip = Btn_lijizhaomuDontTip = false;
  gIsShowPassBox = gIsShowPrebattleBox = true;
  StrengthenToSweep = UpgradethenToSweep = false;
  CurrentSelectionGeneral = 0;
  CurOpenedClanIndex = 0;
  FirstShowMilitaryAffairsRedDot = true;
}

void UIDataManager::Close_InterfaceThatMightFlash() {
  for (const auto* screen : {"Page_Changansnatch", "Page_StoryChapt"})
    if (MainManager::UI().checkTargetUIActive(screen)) MainManager::UI().CloseUI(screen);
}
