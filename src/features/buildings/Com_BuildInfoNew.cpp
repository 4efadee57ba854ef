/*
 * Shows one fief building in a panel: its level and yields, what the next level requires, or the
 * progress of running work. `ShowFieFBuildInfo` chooses the building, draws what is already known
 * and asks the server for fresh data; later changes to the fief or the lord redraw everything
 * through `ShowFaceInfo`. Between redraws, `onUpdate` only keeps the price of finishing at once up
 * to date. Both depend on `mBuildConfigInfo`, which is null until a table row is found, and on
 * `minutes_`, the duration behind the last price.
 */
#include "features/buildings/Com_BuildInfoNew.h"

#include <cmath>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/building_rows.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/buildings.h"
#include "engine/log.h"
#include "features/buildings/Page_FastFace.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Item.h"
#include "handlers/Speedup.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

using enum BuildSystemType;

void Com_BuildInfoNew::OnLoadedUIObj() {
  for (const auto* part : {&Tran_MaxLevel, &Tran_Updating}) part->setActive(false);
  // The handlers read `mBuildPos` when clicked, so they needn't be set again when the panel
  // changes to another building.
  setOnClick([this] { GameMsgHandler::SendMsgToSeverByFiefBuildRes(mBuildPos); }, Btn_LeftBtn);
  setOnClick([this] { UpdateBuildLvBtnCallBack(); }, Btn_RightBtn);
  setOnClick([this] { GameMsgHandler::Send_Player_SpeedupInfo(mBuildPos, ESpeedup::建筑); }, Btn_SpeedBtn);
  finishNow_.load();

  listen(DispatcherName::UI_BuildFeifMsg_Event, [this] {
    if (mBuildInfoCallBack) mBuildInfoCallBack();
  });
  // Redraws first, because the callback reads the new level through `BuildInfo()`. `BuildingPage`
  // dereferences that pointer, hence the check for null.
  listen<FiefChanged, LordChanged>([this] {
    ShowFaceInfo();
    if (mUpLvSuccCall && mBuildConfigInfo) mUpLvSuccCall();
  });
  listen("UI_FastDataToSever_Event", [this](const G2C_Player_SpeedupInfo& info) { SpeedInfoByServer(info); });
  listen([](const G2C_BuildingPlayer_Harvest& harvest) {
    // A harvest that brought nothing shows no tip.
    if (harvest.CountHarvest > 0)
      UIDataManager::ShowHarvestTip(EBuildingType(harvest.Building.BuildingType), harvest.CountHarvest);
  });
}

void Com_BuildInfoNew::ShowFieFBuildInfo(EBuildingType type, int place, bool collects) {
  mBuildType = type;
  mBuildPos = place;
  mLeftShow = collects;
  // Without this check, an empty list would make `building()` report level 0, and a finished
  // building would briefly look unbuilt.
  if (!UserDataManagerClient::GetFiefBuildingData().empty()) ShowFaceInfo();
  GameMsgHandler::SendMsgToSeverByBuildInfo(Fief);
}

// Returns the last known data of the building. If the server hasn't sent any, returns a building of level 0 (not built yet).
CLS_BuildingPlayerInfo Com_BuildInfoNew::building() const {
  const auto known = UserDataManagerClient::GetFiefBuildingData().get(mBuildPos);
  return known ? *known : CLS_BuildingPlayerInfo{.Id = mBuildPos, .BuildingType = int(mBuildType)};
}

bool Com_BuildInfoNew::IsBuilded() const { return building().Level > 0; }

void Com_BuildInfoNew::ShowFaceInfo() {
  if (mBuildPos == 0) return;  // no building was chosen yet
  const auto known = building();
  mBuildConfigInfo = UIDataManager::GetBuildingInfoByStateAndType(Fief, mBuildType, known.Level);
  // The row is null from here on, so `onUpdate` and the level callback do nothing until a later
  // redraw finds one.
  if (!mBuildConfigInfo) return logs::error("there is no building of type {} and level {}", int(mBuildType), known.Level);

  Img_BuildHeader.show(UIDataManager::GetBuildIcon(Fief, mBuildType));
  Txt_BuildLv.say("LangIns_229", LanguageManager::GetTextByKey(mBuildConfigInfo->Name), known.Level);
  Txt_Des.say(mBuildConfigInfo->Desc);
  const auto yields = BuildResViewMgr::GetResourcesData(known);
  Tran_ResData.setActive(!yields.empty());
  mResList.show(yields, &SolTranRes::SetResData);

  // Exactly one of the three parts below is visible, and running work takes precedence over the
  // other two.
  const bool running = known.IsInBuilding, canUpgrade = UIDataManager::IsBuildCanUpdateLevel(Fief, mBuildType, known.Level);
  Tran_UpdateInfo.setActive(!running && canUpgrade);
  Tran_Updating.setActive(running);
  Tran_MaxLevel.setActive(!running && !canUpgrade);
  // `ShowUpdateData` also fills the list of requirements, and it is skipped during work or at the
  // highest level. Running work counts as ready because it has already been started. This and
  // `ShowUpdating` set `minutes_`, so both must precede `showPrices`.
  const bool ready = running || (canUpgrade && ShowUpdateData(known));
  if (running) ShowUpdating(known);

  Btn_LeftBtn.setActive(mLeftShow && known.Level > 0 && !running);
  // Without the first condition, a building with no storage would count as full, since 0 >= 0.
  Img_LeftState.setActive(known.Capacity > 0 && known.Stock >= known.Capacity);
  SetRightBtnState(known, canUpgrade, ready);
  Tran_fastBuild.setActive(running || canUpgrade);
  finishNow_.showPrices(known, minutes_, ready, mBuildConfigInfo->RoleLevel);
}

// Updates the button that starts construction. If the building isn't built yet, enables the button even if requirements aren't
// met, because the server's refusal tells the player what is missing.
void Com_BuildInfoNew::SetRightBtnState(const CLS_BuildingPlayerInfo& building, bool canUpgrade, bool ready) {
  const bool built = building.Level > 0, running = building.IsInBuilding;
  // Hidden only while an existing building is upgraded. During the first construction it stays
  // visible but grey, with its own text.
  Btn_RightBtn.setActive(!(built && running));
  // The name of the node depends on the state, so anything that looks it up by name must allow for
  // both.
  Btn_RightBtn.node().name = built ? "Btn_RightBtn" : "Btn_RightBtnOnly";
  Txt_UpPrompt.setActive(built && running);
  Txt_RightBtnText.say(built ? "btn_build_levelup02" : running ? "btn_build_levelup03" : "btn_build_levelup01");
  // Example with unmet requirements and no running work: the button is enabled at level 0 and grey
  // at level 4.
  UIDataManager::SetButtonToGrey(*Btn_RightBtn, ButtonType::yellow5, canUpgrade && !running && (ready || !built));
}

bool Com_BuildInfoNew::ShowUpdateData(const CLS_BuildingPlayerInfo& building) {
  const auto needs = BuildResViewMgr::GetUpdateResInfo(building, mBuildConfigInfo->RoleLevel);
  mUpdateList.show(needs, &SolUpdateRes::SetUpdateRes);
  // In minutes, with fractions: 5400 seconds give 90.
  minutes_ = float(building.CostTime.TotalSeconds()) / 60;
  // An empty list counts as met, and so does a required time, which `met()` always accepts.
  return std::ranges::all_of(needs, &BuildUpdateResInfo::met);
}

void Com_BuildInfoNew::ShowUpdating(const CLS_BuildingPlayerInfo& building) {
  // Despite its name, `BuildEndMs` is used as the time left, not as a point in time: 90500 gives
  // 90 seconds, or 1.5 minutes. Negative values become 0.
  const auto left = std::max<std::int64_t>(building.BuildEndMs / 1000, 0);
  const auto all = std::int64_t(building.CostTime.TotalSeconds());
  minutes_ = float(left) / 60;
  const auto ended = [this] { Tran_Updating.setActive(false); };  // hides the progress; the server sends the new level later
  mTimeCom->SetTime(double(left), {.allTime = double(all), .slider = &*Sld_Updating, .rFunc = ended});
}

// Updates the price of finishing the work at once. The price becomes lower as time passes.
void Com_BuildInfoNew::onUpdate() {
  // The progress part is inactive when no work runs or the countdown has ended, which stops the
  // updates.
  if (!mBuildConfigInfo || !Tran_Updating->activeSelf()) return;
  const float left = float(mTimeCom->GetTime()) / 60;
  // Calculates a new price only when the minutes, rounded up, change. From 12.4 to 12.1 both give
  // 13, so nothing happens; at 12.0 the result is 12 and the price is updated.
  if (left < 0 || std::ceil(left) == std::ceil(minutes_)) return;
  minutes_ = left;
  finishNow_.showPrices(building(), minutes_, true, mBuildConfigInfo->RoleLevel);
}

void Com_BuildInfoNew::UpdateBuildLvBtnCallBack() {
  GameMsgHandler::SendMsgToSeverByFiefBuildUpdate(mBuildPos);
  // Returns to the city without waiting for the server's answer.
  MainManager::OpenUI().OpenCityUIAfterCloseAll();
}

void Com_BuildInfoNew::SpeedInfoByServer(const G2C_Player_SpeedupInfo& info) {
  // The level is needed for the total duration of the work. The page opens only now because the
  // answer supplies its items and the cost of completion.
  const auto known = building();
  MainManager::OpenUI().OpenWith("Page_FastFace",
                                 FastData{.m_eBuildState = Fief,
                                          .m_iPos = mBuildPos,
                                          .m_Time = info.EndMs,
                                          .m_lAllTime = UIDataManager::GetBuildAllTime(Fief, mBuildType, known.Level),
                                          .m_iNumber = info.CompleteNeed,
                                          .m_iNowNumber = lord().Gem,
                                          .m_FastList = info.ListItem});
}
