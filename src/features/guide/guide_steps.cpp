/*
 * Interprets the texts of the guides' step tables: finds the screen and control of a coordinate,
 * checks whether a deed is done, and enters the scene of a step. A step whose screen is covered is
 * handed to whenShown(), which stores the screen in `awaited`. This variable is shared, so
 * isScreenCovered() tells only about the latest screen.
 */
#include "features/guide/guide_steps.h"

#include "app/GameSceneManager.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/tables/guide.h"
#include "features/buildings/CityManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "protocol/core/player_flags.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace guides {

static Ref<UIBase> awaited;

std::pair<std::string_view, std::string_view> parts(std::string_view coordinate) {
  const auto bar = coordinate.find('|');
  // Without a bar, substr(0, npos) returns the whole text as the screen. The check is needed
  // because npos + 1 wraps to 0, which would return the whole text as the control, too. Both views
  // point into the caller's text, so it must outlive them.
  return {coordinate.substr(0, bar), bar == coordinate.npos ? "" : coordinate.substr(bar + 1)};
}

UIBase* screenOf(std::string_view coordinate) { return MainManager::UI().GetTargetUI(parts(coordinate).first); }

const Node* controlOf(const UIBase& screen, std::string_view name) {
  const Node* shown = nullptr;
  screen.mUIShowObj->visit([&](const Node& node) {
    const auto* found = shown ? nullptr : node.find(name);
    if (found && found->active()) shown = found;
  });
  // If no visible control has the name, a hidden one may be returned, so callers can't assume that
  // the result is active.
  return shown ? shown : screen.mUIShowObj->findDeep(name);
}

bool isDone(const ConfigGuide& step) {
  if (step.Deed == "gift") return lordMisc().OnlineRewardInfo.ConfigId > 0;
  if (step.Deed == "victory") return lordMisc()[EFlagInt::最大关卡ID] > 0;
  const auto* building = UserDataManagerClient::GetFiefBuildingData().find(step.BuildID);
  // A building that is missing from the fief's data counts as done, and so does one that is being
  // built or is above level 1.
  return !building || (*building)->IsInBuilding || (*building)->Level > 1;
}

void whenShown(UIBase& screen, std::string_view page, std::function<void()> call) {
  if (screen.isActive) return call();
  if (auto* guide = MainManager::UI().GetTargetUI(page)) guide->HideUI();
  // The screen holds one callback, so a second call for the same screen replaces the first.
  screen.mShownCallBack = std::move(call);
  awaited = screen;
}

bool isScreenCovered() { return awaited && !awaited->isActive && awaited->mShownCallBack; }

bool isIn(std::string_view position) {
  const auto& scene = MainManager::Scene();
  return position == "1" ? scene.IsField() : position == "2" ? scene.IsBigMap() : position == "3" && scene.IsExileArmy();
}

bool enterScene(std::string_view position, std::function<void()> then) {
  // Both flags are computed before `then` is moved, and at most one is true. If neither is, `then`
  // isn't called, and the caller must go on by itself.
  const bool fief = position == "1" && !isIn(position), map = position == "2" && !isIn(position);
  if (fief) MainManager::City().EnterCityScene(CityManager::CityType::FIELD, std::move(then));
  if (map) MainManager::WMap().EnterMapSceneAfterRecive(std::move(then));
  return fief || map;
}

}  // namespace guides
