/*
 * Loads the contest's scene, then starts the music, opens the main screen and shows the scenery of
 * the stage. The scenery depends on FirstOpen, SecondOpen and restToSecondTime, so these must be
 * up to date before Init() runs.
 */
#include "features/contests/KingdomBattleManager.h"

#include "app/GameSceneManager.h"
#include "data/server_clock.h"
#include "features/worldmap/WorldMapManager.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/UIManager.h"

KingdomBattleManager& MainManager::KingdomBattle() { return KingdomBattleManager::Instance(); }

void KingdomBattleManager::EnterKingdomBattleScene(Action LoadFinishCallback) {
  auto& scene = MainManager::Scene();
  // If the scene is already open, only the callback runs. Music, screen and scenery stay as they
  // are.
  if (scene.IsKingdomBattle()) {
    if (LoadFinishCallback) LoadFinishCallback();
    return;
  }
  scene.LoadScene(GameSceneName::MapOfTheKingdomBattle, GameSceneManager::SceneType::KingdomBattle, [=, this] {
    MainManager::Music().PlayBacksound(BGM::battle_gongcheng_bgm);
    OpenBaseUI();
    Init();
    if (LoadFinishCallback) LoadFinishCallback();
  });
}

void KingdomBattleManager::OpenBaseUI() {
  MainManager::UI().open("Page_KingdomBattleUI");
  MainManager::UI().refreshUI("Page_KingdomBattleUI");
}

bool KingdomBattleManager::GetKingdomBattleStateByTime(const std::optional<G2C_King_Info>& data) {
  if (!data) return false;
  const auto now = UIDataManager::ServerDateTime();
  const auto& times = data->KingInfo.InfoTime;
  FirstOpen = InTime(times.DtKingPvp1Start, times.DtKingPvp1End, now);
  SecondOpen = InTime(times.DtKingPvp2Start, times.DtKingPvp2End, now);
  // Spans both stages, so in the pause between them the result is true although FirstOpen and
  // SecondOpen are both false.
  return InTime(times.DtKingPvp1Start, times.DtKingPvp2End, now);
}

void KingdomBattleManager::Init() {
  // The pause already counts as the later stage. If no flag is set, the scenery doesn't change.
  const bool later = restToSecondTime || SecondOpen;
  if (FirstOpen || later) MainManager::WMap().siegeView.show(later ? SiegeView::Scenery::Inside : SiegeView::Scenery::Outside);
}
