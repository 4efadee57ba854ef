#include "ui/Com_UiTitle.h"

#include "app/GameSceneManager.h"
#include "data/screen_state.h"
#include "engine/log.h"
#include "engine/ui/exit.h"
#include "features/contests/KingdomBattleManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

void Com_UiTitle::OnLoadedUIObj() {
  setOnClick([this] { BackCallBack(); }, Img_BackBtn);
  setOnClick([this] { CloseCallBack(); }, Img_CloseBtn);
  setOnClick(
      [this] {
        if (const auto help = helpFunc) help();
      },
      Img_Help);
}

void Com_UiTitle::SetData(std::string_view titelName, Action back, Action help, Action close) {
  ChangeTitleName(titelName);
  backFunc = std::move(back);
  helpFunc = std::move(help);
  closeFunc = std::move(close);
  Btn_Help.setActive(bool(helpFunc));
}

void Com_UiTitle::ChangeTitleName(std::string_view titelName) { Txt_TitleName.say(titelName); }

bool Com_UiTitle::back() {
  if (const auto leave = backFunc) leave();
  else if (mUIBase) MainManager::UI().CloseUI(*mUIBase);
  else return false;
  return true;
}

// Handles a tap on the back button. Like the back key, closes a panel or dialog first if one is open above the screen.
void Com_UiTitle::BackCallBack() {
  for (const auto& exit : ui::exits()) {
    if (!exit || &exit->node() == &outermost().node()) break;
    if (exit->leave()) return;
  }
  if (!back()) logs::error("the back button of \"{}\" does nothing: call SetUIBase()", GetTitleName());
}

// Handles a tap on the close button. Without a `closeFunc`, opens the main screen of the scene, such as the city screen.
void Com_UiTitle::CloseCallBack() {
  if (const auto close = closeFunc) return close();
  UIDataManager::ResetUIName();
  using Scene = GameSceneManager::SceneType;
  switch (MainManager::Scene().sceneType) {
    case Scene::MainCity:
    case Scene::Map:
    case Scene::Metro:
    case Scene::ExileArmy: return MainManager::OpenUI().OpenCityUIAfterCloseAll();
    case Scene::KingdomBattle: return MainManager::KingdomBattle().OpenBaseUI();
    default: return;
  }
}
