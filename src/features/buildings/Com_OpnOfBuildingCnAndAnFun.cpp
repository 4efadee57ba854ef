/*
 * Shows one button per possible action of a building and carries out the tapped one: it opens a
 * page, follows a link, sends a request or starts a speed-up. SetData() keeps its own copy of the
 * menu's data, fills the buttons and shows the menu. When the fief changes, the listener compares
 * the stored actions with the current ones and calls SetData() again if they differ. The
 * building's record is looked up by buildPosId at each use, so that jobs are judged by current
 * data. onLateUpdate() keeps the menu over its object.
 */
#include "features/buildings/Com_OpnOfBuildingCnAndAnFun.h"

#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "engine/ui/exit.h"
#include "features/buildings/CityManager.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Speedup.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/world_anchor.h"

using enum OptimizeBuildingStatus;

namespace {

struct Look {
  const char *name, *icon;
};

// Text key and icon name for an action's button. Jianzao and Shengji differ only in their text.
Look lookOf(OptimizeBuildingStatus action) {
  switch (action) {
    case Jianzao: return {"LangBuilding_02", "ui_fd_icon_shengji"};
    case Shengji: return {"LangBuilding_01", "ui_fd_icon_shengji"};
    case Jiashu: return {"LangBuilding_08", "ui_ccxx_icon19"};
    case Shouhuo: return {"LangBuilding_05", "ui_fd_icon_jiasu"};
    case Yanjiu: return {"LangBuilding_04", "ui_fd_icon_yanjiu"};
    case Zhaomu: return {"LangBuilding_03", "ui_fd_icon_xunlian"};
    case Chuliang: return {"LangBuilding_06", "ui_fd_icon_xinxi"};
    case Defend: return {"LangBuilding_09", "ui_ccxx_icon16"};
    case Army: return {"LangBuilding_07", "ui_ccxx_icon15"};
  }
  return {};
}

// Returns the navigation link that opens the building's page on the tab for this action.
std::string linkOf(OptimizeBuildingStatus action, EBuildingType type) {
  // press() handles Jianzao, Shengji, Jiashu and Shouhuo itself, so they don't need a link here.
  // For Zhaomu, the link depends on the troop type of the barracks.
  switch (action) {
    case Yanjiu: return "FieldBuild_Science_study";
    case Chuliang: return "FieldBuild_depot_storage";
    case Defend: return "FieldBuild_yaosai_warrior";
    case Army: return "FieldBuild_yaosai_army";
    case Zhaomu: return troopTypeOfBarracks(type).recruits;
    default: return "";
  }
}

}  // namespace

void SolOpnOfBuildingCnAndAnFunBtn::SetData(OptimizeBuildingStatus action, bool pointedAt) {
  const auto look = lookOf(action);
  Txt_Btnname.say(look.name);
  Img_BtnIcon.show(look.icon);
  Img_effectpos.setActive(pointedAt);
}

void Com_OpnOfBuildingCnAndAnFun::OnLoadedUIObj() {
  // Updates the buttons if the building's actions change while the menu is open, for example because construction has ended.
  listen<FiefChanged>([this] {
    const auto building = UserDataManagerClient::GetFiefBuildingData().get(menu_.buildPosId);
    // Nothing to update if the site has no building or the menu is hidden; SetData() would show a
    // hidden menu again.
    if (!building || !mUIShowObj->activeSelf()) return;
    if (auto actions = actionsOf(*building); actions != menu_.actions) {
      menu_.actions = std::move(actions);
      // The pointer effect belongs to a position in the old list. In the new list, the same number
      // could mean another action, so it is cleared.
      menu_.showBtnType = 0;
      SetData(menu_);
    }
  });
  ui::Exit::of(node(), [] { MainManager::City().HideOpnOfBuildingCnAndAnFunUI(); });
}

void Com_OpnOfBuildingCnAndAnFun::SetData(const BuildingMenu& menu) {
  menu_ = menu;
  // Refers to the stored copy, not to the parameter.
  const auto& actions = menu_.actions;
  BtnList.show(actions, [&](SolOpnOfBuildingCnAndAnFunBtn& button, const auto& action, int i) {
    // showBtnType counts from 1, so 2 points at the second button and 0 at none.
    button.SetData(action, menu_.showBtnType == i + 1);
    // The handler keeps only the index and reads the action at the tap. This works because changed
    // actions go through SetData(), which fills the buttons again.
    setOnClick([this, i] { press(menu_.actions[std::size_t(i)]); }, button.node());
  });
  if (menu_.showBtnType >= 1 && menu_.showBtnType <= int(actions.size())) MainManager::OpenUI().HideGameTipsUI();
  auto* building = MainManager::City().GetBuildTransformById(menu_.buildPosId);
  // Without an object in the scene the anchor is empty, and onLateUpdate() leaves the menu where
  // it is.
  anchor_ = building ? Ref<Node>(*building) : Ref<Node>();
  moveButtonsBelowCountdowns();
  ShowUI();
}

// Moves the menu's buttons down, so that they don't cover the countdowns for construction and recruiting.
void Com_OpnOfBuildingCnAndAnFun::moveButtonsBelowCountdowns() {
  constexpr float top = -21, countdown = 20;
  const auto building = UserDataManagerClient::GetFiefBuildingData().get(menu_.buildPosId);
  const int works =
      building ? building->IsInBuilding + (ERecruitStatus(building->RecruitInfo.ERecruitStatus) == ERecruitStatus::募兵中) : 0;
  // Each running job moves the buttons down by 20: y is -21 without a job, -41 with one and -61
  // with both.
  Tran_BtnArea->changeRect([&](Rect& rect) { rect.anchoredPosition.y = top - countdown * float(works); });
}

void Com_OpnOfBuildingCnAndAnFun::onLateUpdate() {
  // Placed anew each frame, so that the menu stays over the object when the view moves.
  if (anchor_) placeOver(node(), anchor_->worldPosition());
}

void Com_OpnOfBuildingCnAndAnFun::press(OptimizeBuildingStatus action) {
  switch (action) {
    case Jianzao:
    case Shengji:
      UIDataManager::ResetUIName();  // so that the page doesn't open on a tab that was requested earlier
      return MainManager::City().OpenBuildInfo(menu_.system, menu_.type, menu_.buildPosId);
    case Jiashu: return speedUp();
    case Shouhuo:
      // The menu closes right after the request, without waiting for the answer.
      GameMsgHandler::SendMsgToSeverByFiefBuildRes(menu_.buildPosId);
      return MainManager::City().HideOpnOfBuildingCnAndAnFunUI();
    default: return MainManager::Goto().OnGoTo(linkOf(action, menu_.type));
  }
}

// Opens the speed-up screen for the building's current job: construction, recruiting or research. Closes the menu if there is no
// job.
void Com_OpnOfBuildingCnAndAnFun::speedUp() {
  using GameMsgHandler::Send_Player_SpeedupInfo;
  const int place = menu_.buildPosId;
  const auto building = UserDataManagerClient::GetFiefBuildingData().get(place);
  if (!building) return;
  // Construction comes first, then recruiting, then research. The first argument changes its
  // meaning: for construction and recruiting it is the building site, for research the type of the
  // science.
  if (building->IsInBuilding) Send_Player_SpeedupInfo(place, ESpeedup::建筑);
  else if (ERecruitStatus(building->RecruitInfo.ERecruitStatus) == ERecruitStatus::募兵中)
    Send_Player_SpeedupInfo(place, ESpeedup::募兵);
  else if (building->ScienceInfo.IsInLearning) Send_Player_SpeedupInfo(building->ScienceInfo.ScienceType, ESpeedup::兵法);
  else MainManager::City().HideOpnOfBuildingCnAndAnFunUI();
}
