// Buttons that lead to other scenes, and controls that are visible only in some scenes.
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "data/features.h"
#include "data/unlocks.h"
#include "features/buildings/CityManager.h"
#include "features/city/Page_CityUI.h"
#include "features/exile/ExileArmyManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "stores/BigMapPvpDataPro.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"

namespace {

class SceneButtons : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    for (const auto* button : {&screen.Btn_WorldBig, &screen.Btn_WorldSmall})
      screen.setOnClick([this] { Btn_newShijieClick(); }, *button);
    for (const auto* button : {&screen.Btn_FieldBig, &screen.Btn_FieldSmall})
      screen.setOnClick([] { Btn_newFengdiClick(); }, *button);
    for (const auto* button : {&screen.Btn_FightBig, &screen.Btn_FightSmall})
      screen.setOnClick([] { Btn_FightClick(); }, *button);
    screen.setOnClick(
        [] {
          if (UIDataManager::IsUnlock("BigMap_banditslist", true)) MainManager::OpenUI().OpenBanditsList();
        },
        screen.Btn_Bandits);
    UpdateSwtich();
  }

  void refresh() override { lockExile(); }

private:
  void UpdateSwtich();
  void lockExile();
  void Btn_newShijieClick();
  static void Btn_newFengdiClick();
  static void Btn_FightClick();
};

const CityPanel::Registration<SceneButtons> registration{CityPanel::Place::SceneButtons};

// Shows the buttons and other controls of the current scene.
void SceneButtons::UpdateSwtich() {
  const auto& scene = MainManager::Scene();
  const struct {
    bool here;
    std::vector<const ControlBase*> shown;
  } scenes[]{
      {scene.IsField(),
       {&screen.Btn_WorldBig, &screen.Btn_FightSmall, &screen.Tran_SpecialActivity, &screen.Tran_assistant, &screen.Btn_YiJian}},
      {scene.IsHost(), {&screen.Btn_WorldBig, &screen.Btn_FieldSmall, &screen.Tran_LD}},
      {scene.IsBigMap(),
       {&screen.Btn_FightBig, &screen.Btn_FieldSmall, &screen.Tran_SpecialActivity, &screen.Tran_MiniMapPos, &screen.Tran_RU,
        &screen.Tran_effdashijielight}},
      {scene.IsMetor(), {&screen.Btn_WorldBig, &screen.Btn_FieldSmall}},
      {scene.IsExileArmy(),
       {&screen.Btn_WorldBig, &screen.Btn_FieldSmall, &screen.Tran_SpecialActivity, &screen.Tran_assistant,
        &screen.Tran_ExileArmyMap}},
  };
  for (const auto* control : std::initializer_list<const ControlBase*>{
           &screen.Btn_WorldSmall, &screen.Btn_WorldBig, &screen.Btn_FieldSmall, &screen.Btn_FieldBig, &screen.Btn_FightSmall,
           &screen.Btn_FightBig, &screen.Tran_ExileArmyMap, &screen.Tran_SpecialActivity, &screen.Tran_assistant, &screen.Tran_LD,
           &screen.Tran_RU, &screen.Tran_MiniMapPos, &screen.Btn_YiJian, &screen.Tran_effdashijielight})
    control->setActive(false);
  for (const auto& [here, shown] : scenes)
    if (here)
      for (const auto* control : shown) control->setActive(true);
  if (!GameHelper::CheckIsSpecialActivityOpen()) screen.Tran_SpecialActivity.setActive(false);
  if (scene.IsMetor()) screen.Tran_RightBtn.setActive(false);
}

void SceneButtons::Btn_newFengdiClick() {
  MainManager::Music().PlayBacksound(BGM::bigMapPvp_bgm, false);
  MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
}

void SceneButtons::Btn_newShijieClick() {
  // If no siege is shown, the button opens the world map.
  if (!std::exchange(BigMapPvpDataPro::Instance().EnterBigMapPvp, false)) return MainManager::WMap().EnterMapSceneAfterRecive();
  MainManager::WMap().siegeView.show(SiegeView::Scenery::None);  // shows the map instead of the siege
  MessageDispatcher::SendMessage(DispatcherName::Page_BuildInfoUI_CreatCityInfoUI);
  MessageDispatcher::SendMessage("shezhiguanbizhujiemainTran_mask", true);
  screen.Tran_effdashijielight.setActive(true);
}

// Until the player has built a fort, locks the two buttons that open the exile maps. If his level is too low, the large button
// also shows the level that he needs. The small button has no space for this text.
void SceneButtons::lockExile() {
  constexpr const char* exile = "ExileArmy_main";
  std::optional<int> level;
  if (!ExileArmyManager::canEnter()) level = UIDataManager::requiredLevel(exile).value_or(0);
  const bool early = !UIDataManager::IsUnlock(exile, false);
  GameHelper::ShowLock(screen, screen.Btn_FightBig.node(), level, {.isShowLevelTips = early});
  GameHelper::ShowLock(screen, screen.Btn_FightSmall.node(), level, {.isShowLevelTips = false});
}

void SceneButtons::Btn_FightClick() { MainManager::ExileArmy().EnterExileAfterMsgRecive(-1, -1); }

}  // namespace
