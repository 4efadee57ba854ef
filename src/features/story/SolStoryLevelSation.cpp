#include "features/story/SolStoryLevelSation.h"

#include "data/LanguageManager.h"
#include "data/StoryLevelData.h"
#include "data/features.h"
#include "data/tables/levels.h"
#include "engine/script/hook.h"
#include "engine/split.h"
#include "resources/LoadSpriteManager.h"
#include "ui/OpenUIManager.h"

void SolStoryLevelSation::OnLoadedUIObj() {
  setOnClick([this] { OnClick(); }, Btn_Station);
}

void SolStoryLevelSation::Init(const ConfigStation& configData) {
  HOTFIX(this, configData);
  const auto& story = StoryLevelData::Instance();
  station_ = configData.Id;
  mStationState = story.GetEStationState(station_);

  auto place = splitInts(configData.Position, '|');
  place.resize(2);
  node().changeRect([&](Rect& rect) {
    rect.anchorMin = rect.anchorMax = {0, 1};
    rect.anchoredPosition = {place[0], -place[1]};
  });
  const char* const kind = GameHelper::GetStationType(station_) == 2 ? "LangBattle_014" : "LangBattle_013";
  Txt_StationName->setText(LanguageManager::GetTextByKey(kind) + " " + GameHelper::GetStationIndexString(station_));

  auto& sprites = MainManager::LoadSprite();
  sprites.setImageSprite(*Btn_Station1, configData.DungeonPic, true, !story.IsUnlock(station_));
  const auto* fought = story.GetStationInfo(station_);
  for (int i = 0; const auto& star : stars_) {
    const bool earned = fought && fought->StationState & int(StoryLevelData::GetFlag(i++));
    sprites.setImageSprite(*star, earned ? "ui_common_icon_star1" : "ui_common_icon_star2");
  }
  Tran_Star.setActive(mStationState == EStationState::已通关);
  Img_Lock.setActive(mStationState == EStationState::不可战斗);
  Tran_Effect.setActive(mStationState == EStationState::未通关可战斗);
}

void SolStoryLevelSation::OnClick() {
  HOTFIX(this);
  StoryLevelData::Instance().mCurrentStationId = station_;
  MainManager::OpenUI().OpenStoryLevelInfo();
}
