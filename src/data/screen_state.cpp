#include "data/screen_state.h"

#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

void UIDataManager::ResetUIName() {
  for (auto* tab : {&ui_name_tab0, &ui_name_tab1, &ui_name_tab2, &ui_name_tab3}) tab->clear();
  MainManager::Goto().ResetGoto();
}

UIDataManager::Link UIDataManager::takeLink(std::string_view place) {
  if (ui_name_tab0.empty() && ui_name_tab1.empty()) return {};
  if (!place.empty() && !ui_name_tab0.empty() && ui_name_tab0 != place) return {};
  const Link link{ui_name_tab0, ui_name_tab1, ui_name_tab2};
  ResetUIName();
  return link;
}

void UIDataManager::Close_InterfaceThatMightFlash() {
  for (const auto* screen : {"Page_Changansnatch", "Page_StoryChapt"})
    if (MainManager::UI().checkTargetUIActive(screen)) MainManager::UI().CloseUI(screen);
}
