/*
 * Fills a map mark from a station's config row and the player's progress, and handles taps on it.
 * The mark keeps only the station's id, so a tap looks up the state afresh.
 */
#include "features/jingzhou/SolActivityLevelStation.h"

#include "data/LanguageManager.h"
#include "data/tables/levels.h"
#include "stores/ActivityLevelData.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"

void SolActivityLevelStation::Init(const ConfigJingzhouStation& configData) {
  const auto& levels = ActivityLevelData::Instance();
  station_ = configData.Id;
  show({.name = LanguageManager::GetTextByKey(configData.DungeonName),
        .picture = configData.DungeonPic,
        .position = configData.Position,
        .state = levels.GetEStationState(station_),
        .stars = levels.starsOf(station_)});
}

void SolActivityLevelStation::OnClick() {
  // A failed check ends the tap before any shared state changes.
  if (!GameHelper::DoSpringActivityCheck()) return;
  auto& levels = ActivityLevelData::Instance();
  MainManager::Goto().gEStageState = levels.GetEStationState(station_);
  // Must be set before the details open, because that screen takes its station from the shared
  // data.
  levels.CurrentStationId = station_;
  MainManager::OpenUI().OpenActivityLevelInfo();
}
