#include "features/buildings/Com_BuildInfoNew.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/buildings.h"
#include "engine/log.h"
#include "features/buildings/Page_FastFace.h"
#include "features/buildings/finish_price.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Item.h"
#include "handlers/Speedup.h"
#include "resources/LoadSpriteManager.h"
#include "stores/GeneralSpeedDataPro.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

using enum BuildSystemType;

namespace {

constexpr int white = 1, green = 10, red = 11;  // text colours

}  // namespace

void Com_BuildInfoNew::OnLoadedUIObj() {
  for (const auto* part : {&Tran_MaxLevel, &Tran_Updating, &Tran_ShowTimeCost}) part->setActive(false);
  setOnClick([this] { GameMsgHandler::SendMsgToSeverByFiefBuildRes(mBuildPos); }, Btn_LeftBtn);
  setOnClick([this] { UpdateBuildLvBtnCallBack(); }, Btn_RightBtn);
  setOnClick([this] { GameMsgHandler::Send_Player_SpeedupInfo(mBuildPos, ESpeedup::建筑); }, Btn_SpeedBtn);
  setOnClick([this] { Btn_QuicklyBuildClick(); }, Btn_QuicklyBuild);
  setOnClick([this] { Btn_CompleteImmediatelyClick(); }, Btn_CompleteImmediately);
  setOnClick(
      [this] {
        UIDataManager::Btn_CompleteImmediatelyDontTip = Tog_ShowTimeCostTog->on();
        completeImmediately();
      },
      Btn_ShowTimeCostOK);
  for (const auto* away : {&Btn_ShowTimeCostcancel, &Btn_ShowTimeCostclose})
    setOnClick([this] { Tran_ShowTimeCost.setActive(false); }, *away);

  listen(DispatcherName::UI_BuildFeifMsg_Event, [this] {
    ShowFaceInfo();
    if (mBuildInfoCallBack) mBuildInfoCallBack();
  });
  for (const auto* event : {DispatcherName::Build_RefreshBuildingData, DispatcherName::UI_local_ShowFaceInfo})
    listen(event, [this] { ShowFaceInfo(); });
  listen(DispatcherName::UI_BuildUpdateEnd_Event, [this](const CLS_BuildingPlayerInfo& building) {
    if (building.Id != mBuildPos) return;
    Tran_ShowTimeCost.setActive(false);  // its price holds no more
    if (mUpLvSuccCall && mBuildConfigInfo) mUpLvSuccCall();
  });
  listen(DispatcherName::UI_FastDataToSever_Event, [this](const G2C_Player_SpeedupInfo& info) { SpeedInfoByServer(info); });
  listen(DispatcherName::UI_FiefHarvest_Event, [](const G2C_BuildingPlayer_Harvest& harvest) {
    if (harvest.CountHarvest > 0)
      UIDataManager::ShowHarvestTip(EBuildingType(harvest.Building.BuildingType), harvest.CountHarvest);
  });
}

void Com_BuildInfoNew::ShowFieFBuildInfo(EBuildingType type, int place, bool collects) {
  mBuildType = type;
  mBuildPos = place;
  mLeftShow = collects;
  GameMsgHandler::SendMsgToSeverByBuildInfo(Fief);
}

std::shared_ptr<CLS_BuildingPlayerInfo> Com_BuildInfoNew::building() const {
  return UserDataManagerClient::GetFiefBuildingData().get(mBuildPos);
}

bool Com_BuildInfoNew::IsBuilded() const {
  const auto known = building();
  return known && known->Level > 0;
}

void Com_BuildInfoNew::ShowFaceInfo() {
  const auto known = building();
  if (!known) return;
  mBuildConfigInfo = UIDataManager::GetBuildingInfoByStateAndType(Fief, mBuildType, known->Level);
  if (!mBuildConfigInfo) return logs::error("there is no building of type {} and level {}", int(mBuildType), known->Level);

  MainManager::LoadSprite().setImageSprite(*Img_BuildHeader, UIDataManager::GetBuildIcon(Fief, mBuildType));
  Txt_BuildLv->setText(Util::StringFormat("LangIns_229", LanguageManager::GetTextByKey(mBuildConfigInfo->Name), known->Level));
  Txt_Des->setText(LanguageManager::GetTextByKey(mBuildConfigInfo->Desc));
  const auto yields = BuildResViewMgr::GetResourcesData(*known);
  Tran_ResData.setActive(!yields.empty());
  mResList.show(int(yields.size()), [&](SolTranRes& row, int i) { row.SetResData(yields[std::size_t(i)]); });

  const bool running = known->IsInBuilding, grows = UIDataManager::IsBuildCanUpdateLevel(Fief, mBuildType, known->Level);
  Tran_UpdateInfo.setActive(!running && grows);
  Tran_Updating.setActive(running);
  Tran_MaxLevel.setActive(!running && !grows);
  const bool ready = running || (grows && ShowUpdateData(*known));
  if (running) ShowUpdating(*known);

  Btn_LeftBtn.setActive(mLeftShow && known->Level > 0 && !running);
  Img_LeftState.setActive(known->Capacity > 0 && known->Stock >= known->Capacity);
  SetRightBtnState(*known, grows, ready);
  Tran_fastBuild.setActive(running || grows);
  showPrices(*known, ready);
}

// The first stone can always be asked for: the server then tells what is missing.
void Com_BuildInfoNew::SetRightBtnState(const CLS_BuildingPlayerInfo& building, bool grows, bool ready) {
  const bool built = building.Level > 0, running = building.IsInBuilding;
  Btn_RightBtn.setActive(!(built && running));
  Btn_RightBtn.node().name = built ? "Btn_RightBtn" : "Btn_RightBtnOnly";
  Txt_UpPrompt.setActive(built && running);
  Txt_RightBtnText->setText(LanguageManager::GetTextByKey(built     ? "btn_build_levelup02"
                                                          : running ? "btn_build_levelup03"
                                                                    : "btn_build_levelup01"));
  UIDataManager::SetButtonToGrey(*Btn_RightBtn, ButtonType::yellow5, grows && !running && (ready || !built));
}

bool Com_BuildInfoNew::ShowUpdateData(const CLS_BuildingPlayerInfo& building) {
  const auto needs = BuildResViewMgr::GetUpdateResInfo(building, mBuildConfigInfo->RoleLevel);
  mUpdateList.show(int(needs.size()), [&](SolUpdateRes& row, int i) { row.SetUpdateRes(needs[std::size_t(i)]); });
  minutes_ = float(building.CostTime.TotalSeconds()) / 60;
  return std::ranges::all_of(needs, &BuildUpdateResInfo::met);
}

void Com_BuildInfoNew::ShowUpdating(const CLS_BuildingPlayerInfo& building) {
  const auto left = std::max<std::int64_t>(building.BuildEndMs / 1000, 0);
  const auto all = UIDataManager::GetBuildAllTime(Fief, mBuildType, building.Level);
  minutes_ = float(left) / 60;
  GeneralSpeedDataPro::Instance().AllTime = all;
  const auto ended = [this] { Tran_Updating.setActive(false); };  // the new level comes with the server's word
  mTimeCom->SetTime(double(left), {.allTime = double(all), .slider = &*Sld_Updating, .rFunc = ended});
}

void Com_BuildInfoNew::SpeedInfoByServer(const G2C_Player_SpeedupInfo& info) {
  const auto known = building();
  if (!known) return;
  MainManager::OpenUI().OpenWith("Page_FastFace", int(EUIOderType::SupUI),
                                 FastData{.m_eBuildState = Fief,
                                          .m_iPos = mBuildPos,
                                          .m_Time = info.EndMs,
                                          .m_lAllTime = UIDataManager::GetBuildAllTime(Fief, mBuildType, known->Level),
                                          .m_iNumber = info.CompleteNeed,
                                          .m_iNowNumber = UserDataManagerClient::GetUserInfoBase()->Gem,
                                          .m_FastList = info.ListItem});
}

// --- paying -------------------------------------------------------------------------------------------------------------

bool Com_BuildInfoNew::inFreeTime() const { return minutes_ <= float(GetFreeTime()); }

void Com_BuildInfoNew::showPrices(const CLS_BuildingPlayerInfo& building, bool ready) {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const auto show = [](const Text& price, const Image& mark, const Text& free, bool isFree, int cost, int color) {
    mark.setActive(!isFree);
    free.setActive(isFree);
    price->setText(std::to_string(cost));
    price->setColor(TextColorManager::GetColorByIndex(color));
  };
  const int gold = FreeNumberOfGoldPiecesNeed(minutes_);
  show(Txt_QuicklyBuildIngotcount, Img_QuicklyBuildIngot, Txt_QuicklyBuildIngotfree, inFreeTime(), gold,
       lord->Gold < gold ? red : white);
  UIDataManager::SetButtonToGrey(*Btn_QuicklyBuild, ButtonType::yellow5, ready);

  constexpr int opensAtVip = 2;
  const bool paid = building.IsInBuilding;  // its resources
  const Resources need{building.CostGold, building.CostFood, building.CostWood, building.CostIron};
  const int ingots = GetTimeCostIngot(minutes_) + (paid ? 0 : GetConsumeCost(need));
  const bool offered = lord->VipLevel >= opensAtVip, isFree = inFreeTime() && (paid || CheckIsMatEnough(need));
  show(Txt_CompleteImmediatelyIngotcount, Img_CompleteImmediatelyIngot, Txt_CompleteImmediatelyIngotfree, isFree, ingots,
       lord->Gem < ingots ? red : green);
  Btn_CompleteImmediately.setActive(offered);
  if (!offered) {
    Img_CompleteImmediatelyIngot.setActive(false);
    Txt_CompleteImmediatelyIngotfree.setActive(false);
  }
  const bool levelReached = building.IsInBuilding || lord->Level >= mBuildConfigInfo->RoleLevel;
  UIDataManager::SetButtonToGrey(*Btn_CompleteImmediately, ButtonType::green6, levelReached && (isFree || lord->Gem >= ingots));
}

void Com_BuildInfoNew::UpdateBuildLvBtnCallBack() {
  GameMsgHandler::SendMsgToSeverByFiefBuildUpdate(mBuildPos);
  MainManager::OpenUI().OpenCityUIAfterCloseAll();
}

void Com_BuildInfoNew::Btn_QuicklyBuildClick() {
  const auto build = [place = mBuildPos, begun = building()->IsInBuilding] {
    if (!begun) GameMsgHandler::SendRequestQuicklyBuild(place);
    GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(place, ESpeedupType::快速完成);
  };
  if (inFreeTime()) return build();
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("QuickPurchase_tips_1")
      .LoadWarningTips("QuickPurchase_tips_2")
      .LoadIngotInfo(FreeNumberOfGoldPiecesNeed(minutes_))
      .SetSureBtnClickCallback(build);
}

void Com_BuildInfoNew::Btn_CompleteImmediatelyClick() {
  if (UIDataManager::Btn_CompleteImmediatelyDontTip || inFreeTime()) return completeImmediately();
  MainManager::LoadSprite().setImageSprite(*Img_ShowTimeCostIcon, "ui_icon_yuanbao");
  Txt_ShowTimeCostdesc->setText(Txt_CompleteImmediatelyIngotcount->text());
  Tog_ShowTimeCostTog->setOn(false);
  Tran_ShowTimeCost.setActive(true);
}

void Com_BuildInfoNew::completeImmediately() {
  Tran_ShowTimeCost.setActive(false);
  GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(mBuildPos, ESpeedupType::立即完成);
}
