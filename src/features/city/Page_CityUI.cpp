/*
 * Runs the main screen by passing each stage of its life on to the panels: load, refresh, update,
 * collapse and release are loops over panels_. At load, the panels are set up before their first
 * refresh, and missing data is requested last. Later, BelongingsChanged refreshes them all.
 * ResetPlane() is the shared way to fold open menus; camera movement triggers it, and panels can
 * call it too.
 */
#include "features/city/Page_CityUI.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UCamera.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "engine/log.h"
#include "features/buildings/CityManager.h"
#include "features/buildings/Com_OpnOfBuildingCnAndAnFun.h"
#include "features/guide/GuideManager.h"
#include "handlers/Guild.h"
#include "handlers/RedPacket.h"
#include "handlers/Warrior.h"
#include "sdk/SDKManager.h"
#include "stores/TaskCenter.h"
#include "ui/OpenUIManager.h"
#include "ui/UCameraTouch.h"
#include "ui/UIManager.h"

static const Screen<Page_CityUI> screen;

namespace {

// Requests data that the server doesn't send at login. Also reports a new character to the publisher's SDK.
void requestMissingData() {
  // An empty list is taken as not yet received.
  if (UserDataManagerClient::GetWarriorData().empty()) GameMsgHandler::Send_C2G_Warrior_WarriorList();
  // A Uid of 0 means that the clan's details haven't arrived. The membership test avoids a request
  // for a player who has no clan.
  if (UserDataManagerClient::IsInClan() && UserDataManagerClient::GetClanDetail().GuildInfoDetails.Uid == 0)
    GameMsgHandler::SendRequestClanDetails(lord().GuildUid, {}, false);
  if (UserDataManagerClient::IsInClan()) GameMsgHandler::updateRedEnvelopes();
  TaskCenter::Instance().OnRequestAllTask();
  SDKManager::Instance().CreateRole();
}

}  // namespace

void Page_CityUI::OnLoadedUIObj() {
  listen<BelongingsChanged>([this] { RefreshUserData(); });
  listen("Talent_NoticePlayer", [] { MainManager::UI().ShowPopUp(PopUpData{}, EUIOderType::TopUI); });
  listen(DispatcherName::UI_OptimizationOfBuildingConstructionAndAccelerationFunctions,
         [this](const BuildingMenu& menu) { showBuildingMenu(menu); });
  followCamera();
  Tran_NewbieTask.setActive(false);
  // All panels load before RefreshUserData(), so refresh() can rely on the handlers and start
  // states that load() has set.
  for (const auto& panel : panels_) panel->load();
  RefreshUserData();
  requestMissingData();
}

void Page_CityUI::followCamera() {
  auto* touches = UCameraTouch::main();
  if (!touches) return;
  // While the guide is still running, the touch setting is left as it is.
  if (GuideManager::Instance().GuideIsEnd()) touches->setEnable(true);
  // Menus over the scene are folded as soon as the player moves the view.
  touches->OnMove.add(scope(), [this] { ResetPlane(); });
}

void Page_CityUI::OnRelease() {
  for (const auto& panel : panels_) panel->release();
}

void Page_CityUI::onUpdate() {
  // Updates can come before the controls are loaded, and the panels use those controls.
  if (!isShowUILoaded()) return;
  for (const auto& panel : panels_) panel->update();
}

void Page_CityUI::RefreshUserData() {
  for (const auto& panel : panels_) panel->refresh();
}

void Page_CityUI::RefreshCityUI() {
  for (const auto& panel : panels_) panel->shown();
  OpenGameTips();
  TaskCenter::Instance().OnRequestAllTask();
  // Sent on each return to the city, so that the building labels check their locks and red dots
  // again. Page_BuildInfoUI answers the first event with DoSystemLockLevelCheck().
  for (const auto* event : {DispatcherName::Build_RefreshLevelLockTips, DispatcherName::Com_CityBuildInformationm_RedPoint})
    MessageDispatcher::SendMessage(event);
}

void Page_CityUI::ResetPlane() {
  // Hides the task list as well, so code that toggles a menu must read its state before it calls
  // ResetPlane().
  for (const auto& panel : panels_) panel->collapse();
  OpenGameTips();
  MainManager::City().HideOpnOfBuildingCnAndAnFunUI();
  // Closes the menu for the story levels, which belongs to the other screen. Without that screen,
  // no message is sent.
  if (MainManager::UI().GetTargetUI("Page_BuildInfoUI")) MessageDispatcher::SendMessage(DispatcherName::Build_HideLevel);
}

void Page_CityUI::SwitchPVP(bool show) { Tran_MoveUI.setActive(show); }

void Page_CityUI::OpenGameTips() {
  // The hint points at the task's control, so it needs this screen to be active and that control
  // to be visible.
  if (isActive && Tran_NewbieTask->activeSelf()) MainManager::OpenUI().OpenGameTipsUI(*this, Img_newbieTaskClick.node());
}

void Page_CityUI::HideGameTips() { MainManager::OpenUI().HideGameTipsUI(); }

// Opens the building's menu, and moves the camera to the building.
void Page_CityUI::showBuildingMenu(const BuildingMenu& menu) {
  if (auto* camera = UCamera::main()) camera->LookAt = MainManager::City().GetBuildPostionById(menu.buildPosId, true);
  // A reference to the manager's own variable: the widget created here is stored there, used again
  // for the next building and hidden through the manager in ResetPlane().
  auto& widget = MainManager::City().OpnOfBuildingCnAndAnFun;
  if (!widget) widget = MainManager::UI().createUI<Com_OpnOfBuildingCnAndAnFun>(*this, Tran_MoveUI.node());
  widget->SetData(menu);
}
