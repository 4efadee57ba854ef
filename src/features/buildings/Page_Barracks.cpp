/*
 * Runs the recruiting tab of a barracks, which shows either a form for ordering soldiers or the
 * training in progress. Opening the tab asks the server for the recruiting state; later changes of
 * the fief or the lord reach RecruitBack, which picks one of the two views. The form recalculates
 * materials, duration and instant price when the chosen number changes. Its totals come from the
 * shared BarracksDataPro, which SetRecruitmentData gives the unit costs. The training view counts
 * down and then turns its button from speeding up into collecting.
 */
#include "features/buildings/Page_Barracks.h"

#include <cmath>
#include <utility>

#include "app/AppMain.h"
#include "app/prompt.h"
#include "data/BarracksDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/building_rows.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "features/buildings/finish_price.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Item.h"
#include "handlers/Recruit.h"
#include "handlers/Speedup.h"
#include "resources/LoadSpriteManager.h"
#include "rules/recruiting.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

static const Screen<Page_Barracks> screen;

namespace {

// Returns how much of a resource one soldier costs.
float costOf(EBuildingType barracks, EGlobalId rules::SoldierCost::* resource) {
  // Finds the position in troopTypes from the address, so troopTypeOfBarracks must return a
  // reference into that array, not a copy. soldierCosts must have the same order; at() throws if
  // it is too short.
  const auto index = std::size_t(&troopTypeOfBarracks(barracks) - troopTypes.data());
  return UIDataManager::constant<float>(rules::soldierCosts.at(index).*resource);
}

}  // namespace

void Page_Barracks::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  Tran_mubing.setActive(false);
  count->changed = [this](int) { SetNeedMateraildata(); };
  const bool instant = AppMain::Instance().SDKType != ESDKType::Korea;
  Btn_lijizhaomu.setActive(instant);
  Img_lijizhaomu.setActive(instant);

  const auto collect = [this] { GameMsgHandler::SendMsgToSeverByFiefBuildRes(place_.buildPosId); };
  setOnClick([this] { GameMsgHandler::SendRecruitStart(place_.buildPosId, count->value()); }, Btn_zhaomu);
  setOnClick([this] { Btn_lijizhaomuClick(); }, Btn_lijizhaomu);
  setOnClick(collect, Btn_zmwancheng);
  // ready_ is read at the click, so this one button changes from speeding up to collecting without
  // a new handler.
  setOnClick([this, collect] { ready_ ? collect() : GameMsgHandler::Send_Player_SpeedupInfo(place_.buildPosId, ESpeedup::募兵); },
             Btn_jiashuliji);

  listen<FiefChanged, LordChanged>([this] { RecruitBack(); });
}

std::vector<Com_BuildTag::Tab> Page_Barracks::tabs(const ConfigBuilding&) const {
  const auto* lock = ConfigUtil::mConfigInterfaceFunctionData.find(troopTypeOfBarracks(place_.type).recruits);
  return {{"levelup", "LangBuilding_10", nullptr, {}, "Tog_info"}, {"fuction", "LangBuilding_11", lock, {}, "Tog_mubing"}};
}

// Opens or closes the recruiting tab. The tab's content appears when the server has sent the data.
void Page_Barracks::open(std::string_view tab) {
  recruiting_ = tab == "fuction";
  if (!recruiting_) return Tran_mubing.setActive(false);
  SetRecruitmentData();
  GameMsgHandler::SendRecruitInfo(place_.buildPosId);
}

void Page_Barracks::SetRecruitmentData() {
  const auto* level = m_buildInfo->BuildInfo();
  Img_BuildHeader.show(level->Icon);
  for (const auto* icon : {&Img_xunlianshuoxutype, &Img_Barrackstypemb})
    MainManager::LoadSprite().setImageSprite(**icon, troopTypeOfBarracks(place_.type).largeIcon);
  using Cost = rules::SoldierCost;
  BarracksDataPro::Instance().GetMinnumRecruitment(lord().Wood, lord().Iron, lord().Food, costOf(place_.type, &Cost::wood),
                                                   costOf(place_.type, &Cost::iron), costOf(place_.type, &Cost::food));
  // Hides the order form so that the next RecruitBack treats it as newly begun and sets the number
  // to the suggestion, even if the player chose another number on an earlier visit.
  Tran_xunlianshuoxu.setActive(false);
}

void Page_Barracks::RecruitBack() {
  const auto building = UserDataManagerClient::GetFiefBuildingData().get(place_.buildPosId);
  const auto* level = m_buildInfo->BuildInfo();
  if (!recruiting_ || !building || !level) return;
  Tran_mubing.setActive(true);
  Txt_BuildLvmb.say("LangIns_209", level->Level, UIDataManager::GetBuildName(place_.type));
  Txt_Number.show(level->Capacity);
  Txt_nextNumber.show(troopTypeOfBarracks(place_.type).owned());

  const bool idle = ERecruitStatus(building->RecruitInfo.ERecruitStatus) == ERecruitStatus::不在募兵;
  Txt_UpdataresName.say(idle ? "Camp_need_tips" : "LangIns_190620_016");
  // Must be read before the next line shows the form, or it would never be true.
  const bool begins = idle && !Tran_xunlianshuoxu->activeSelf();
  Tran_xunlianshuoxu.setActive(idle);
  Tran_xunlianshizhu.setActive(!idle);
  if (!idle) return showTraining(building->RecruitInfo);
  count->SetRange(1, level->Recruit);  // updates the maximum, because the barracks may have been upgraded
  // Suggests as many soldiers as there is room for. Updates the number until the player changes it.
  const int room = level->Capacity - int(troopTypeOfBarracks(place_.type).owned());
  // With a capacity of 500, 480 soldiers and a limit of 50 per order, the suggestion is 20; a full
  // barracks gives 1. The inner maximum keeps the upper bound from falling below 1, which
  // std::clamp doesn't allow. The old suggestion is kept for the comparison below.
  const int before = std::exchange(suggested_, std::clamp(room, 1, std::max(level->Recruit, 1)));
  if (begins || count->value() == before) count->SetValue(suggested_);
  // Needed even if the number stays the same, because the player's resources may have changed.
  SetNeedMateraildata();
}

// --- order soldiers -----------------------------------------------------------------------------------------------------

void Page_Barracks::SetNeedMateraildata() {
  auto& data = BarracksDataPro::Instance();
  // Updates the totals that are read below and in instantPrice, so it must come first.
  data.GetNeedMaterial(count->value());
  const auto need = [](EUseEffect resource, float amount, const char* icon, const char* name) {
    return BuildResViewMgr::GetResourceNeed(resource, std::llround(amount), icon, name);
  };
  const BuildUpdateResInfo needs[]{need(EUseEffect::木材, data.NeedtotleMc, "ui_common_icon_mu", "LangBuilding_18"),
                                   need(EUseEffect::铁矿, data.NeedtotleTk, "ui_common_icon_tie", "LangBuilding_19"),
                                   need(EUseEffect::粮草, data.NeedtotleLc, "ui_common_icon_liangcao", "LangBuilding_20")};
  _updataNeedItemList.show(int(std::size(needs)), [&](SolUpdateRes& row, int i) { row.SetUpdateRes(needs[i]); });
  const bool met = std::ranges::all_of(needs, &BuildUpdateResInfo::met);
  for (const auto* button : {&Btn_zhaomu, &Btn_lijizhaomu}) UIDataManager::SetButtonToGrey(**button, ButtonType::yellow5, met);

  const int price = instantPrice();
  Txt_time.show(UIDataManager::GetExpendableTime(minutesNeeded() * 60, false, TimeState::HH_MM_SS, false));
  Txt_lijizhaomu11.show(price);
  Txt_lijizhaomu11->setColor(
      TextColorManager::GetColorByIndex(price > UserDataManagerClient::GetUserGold() ? textColor::red : textColor::white));
}

int Page_Barracks::minutesNeeded() const {
  const auto* level = m_buildInfo->BuildInfo();
  return level ? rules::minutesToTrain(count->value(), level->Yield) : 0;
}

int Page_Barracks::instantPrice() const {
  const auto& data = BarracksDataPro::Instance();
  // Uses the totals from the last GetNeedMaterial call, so the price fits the chosen number only
  // after SetNeedMateraildata has run for it. Fractions of the totals are cut off.
  return CalculateTheWing(
      minutesNeeded(),
      {.food = std::int64_t(data.NeedtotleLc), .wood = std::int64_t(data.NeedtotleMc), .iron = std::int64_t(data.NeedtotleTk)});
}

void Page_Barracks::Btn_lijizhaomuClick() {
  // The chooser allows up to the limit per order, which can be more than the free room. With 480
  // of 500 soldiers, 20 more are accepted and 21 are refused.
  if (troopTypeOfBarracks(place_.type).owned() + count->value() > m_buildInfo->BuildInfo()->Capacity)
    return prompt("LangIns_20190628_046");
  // The callback keeps its own copies of the site and the number, so it orders what the player saw
  // priced, even if the chooser changes while the window is open.
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("QuickPurchase_tips_7")
      .LoadWarningTips("QuickPurchase_tips_8")
      .LoadIngotInfo(instantPrice())
      .SetSureBtnClickCallback([place = place_.buildPosId, soldiers = count->value()] {
        // The training must be started first, because the next message speeds it up.
        GameMsgHandler::SendRecruitStart(place, soldiers);
        GameMsgHandler::Send_Recruit_Speedup(soldiers, place, int(ESpeedup::募兵), ESpeedupType::快速完成);
      });
}

// --- running order ------------------------------------------------------------------------------------------------------

void Page_Barracks::showTraining(const CLS_RecruitInfo& training) {
  const bool ready = ERecruitStatus(training.ERecruitStatus) == ERecruitStatus::募兵完成;
  // For a training from 12:00 to 12:10, at 12:07:30 the total is 600 seconds and 150 are left. An
  // end time in the past gives 0 left, not a negative number.
  const auto all = std::floor((training.DtRecruitEnd - training.DtRecruitStart).TotalSeconds());
  const auto left = std::floor(std::max((training.DtRecruitEnd - UIDataManager::ServerDateTime()).TotalSeconds(), 0.0));
  showReady(ready);
  // The total is at least 1 second, so the slider never gets an empty range. When the countdown
  // ends, showReady switches the view without waiting for a message from the server.
  comtime->SetTime(ready ? 0 : left,
                   {.allTime = std::max(all, 1.0), .slider = &*Sld_xunlianshichu, .rFunc = [this] { showReady(true); }});
}

void Page_Barracks::showReady(bool ready) {
  ready_ = ready;
  Txt_jiashuliji.say(ready ? "LangIns_235" : "LangIns_212");
  Txt_mubingzhongdec.setActive(!ready);
  Btn_zmwancheng.setActive(ready);
  if (!ready) return;
  Sld_xunlianshichu->setValue(1);
  comtime->ShowText(0);
}
