/*
 * Fills a station's entry on the map from its table row and from its state and stars in the story
 * store. A click makes the station the current one and opens its details.
 */
#include "features/story/SolStoryLevelSation.h"

#include "data/LanguageManager.h"
#include "data/features.h"
#include "data/tables/levels.h"
#include "stores/StoryLevelData.h"
#include "ui/OpenUIManager.h"

void SolStoryLevelSation::Init(const ConfigStation& configData) {
  const auto& story = StoryLevelData::Instance();
  station_ = configData.Id;
  const char* const kind = GameHelper::GetStationType(station_) == 2 ? "LangBattle_014" : "LangBattle_013";
  show({.name = LanguageManager::GetTextByKey(kind) + " " + GameHelper::GetStationIndexString(station_),
        .picture = configData.DungeonPic,
        .position = configData.Position,
        .state = story.GetEStationState(station_),
        .stars = story.starsOf(station_)});
}

void SolStoryLevelSation::OnClick() {
  // Must come first, because the call below isn't given the id.
  StoryLevelData::Instance().mCurrentStationId = station_;
  MainManager::OpenUI().OpenStoryLevelInfo();
}
