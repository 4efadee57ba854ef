#include "features/buildings/Page_Barracks.h"

#include <cmath>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/BarracksDataPro.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/buildings.h"
#include "engine/script/hook.h"
#include "features/buildings/GeneralSpeedDataPro.h"
#include "features/buildings/finish_price.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Recruit.h"
#include "handlers/Speedup.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_Barracks> screen;

namespace {

using enum EBuildingType;

std::int64_t soldiersOf(EBuildingType barracks) {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  if (!lord) return 0;
  return barracks == 步兵营 ? lord->SoldiersBu : barracks == 骑兵营 ? lord->SoldiersQi : lord->SoldiersGong;
}

// What a soldier costs: grain, wood and iron stand in this order in the constants, arm by arm.
float costOf(EBuildingType barracks, int resource) {
  const auto id = EGlobalId(int(EGlobalId::步兵募兵每人消耗粮草) + 3 * (int(barracks) - int(步兵营)) + resource);
  const auto values = UIDataManager::GetGlobalConfigDataList(id);
  return values.empty() ? 0 : values[0];
}

}  // namespace

void Page_Barracks::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  Tran_mubing.setActive(false);
  count->changed = [this](int) { SetNeedMateraildata(); };
  const bool instant = AppMain::Instance().SDKType != ESDKType::Korea;
  Btn_lijizhaomu.setActive(instant);
  Img_lijizhaomu.setActive(instant);
  setOnClick([this] { GameMsgHandler::SendRecruitStart(place_.buildPosId, count->value()); }, Btn_zhaomu);
  setOnClick([this] { lijizhaomu(); }, Btn_lijizhaomu);
  setOnClick([this] { GameMsgHandler::Send_Player_SpeedupInfo(place_.buildPosId, ESpeedup::募兵); }, Btn_jiashuliji);
  setOnClick([this] { GameMsgHandler::SendMsgToSeverByFiefBuildRes(place_.buildPosId); }, Btn_zmwancheng);
  for (const auto* event : {DispatcherName::UI_G2C_Recruit_Start, DispatcherName::UI_G2C_Recruit_Speedup, DispatcherName::Build_RefreshBuildingData,
                            DispatcherName::UI_G2C_Item_ResourcesUse})
    listen(event, [this](const Payload&) {
      if (Tran_mubing->activeSelf()) show();
    });
}

void Page_Barracks::open(std::string_view tab) {
  Tran_mubing.setActive(tab == "fuction");
  if (tab == "fuction") show();
}

void Page_Barracks::show() {
  HOTFIX(this);
  const auto building = UserDataManagerClient::GetFiefBuildingData().get(place_.buildPosId);
  const auto* level = building ? UIDataManager::GetBuildingInfoByType(place_.type, building->Level) : nullptr;
  if (!level) return;
  MainManager::LoadSprite().setImageSprite(*Img_BuildHeader, level->Icon);
  Txt_BuildLvmb->setText(Util::StringFormat("LangIns_229", UIDataManager::GetBuildName(place_.type), building->Level));
  const auto soldiers = soldiersOf(place_.type);
  Txt_Number->setText(std::to_string(level->Capacity));
  Txt_nextNumber->setText(std::to_string(soldiers));

  const bool idle = ERecruitStatus(building->RecruitInfo.ERecruitStatus) == ERecruitStatus::不在募兵;
  const bool wasOrdering = Tran_xunlianshuoxu->activeSelf() && count->value() > 0;
  Tran_xunlianshuoxu.setActive(idle);
  Tran_xunlianshizhu.setActive(!idle);
  if (!idle) return showTraining(building->RecruitInfo);

  // As many as he has room and resources for, unless the player has chosen already.
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const float affordable = BarracksDataPro::Instance().GetMinnumRecruitment(lord->Wood, lord->Iron, lord->Food, costOf(place_.type, 1),
                                                                            costOf(place_.type, 2), costOf(place_.type, 0));
  const int room = int(std::clamp<std::int64_t>(level->Capacity - soldiers, 1, level->Recruit));
  count->SetRange(1, room);
  if (!wasOrdering) count->SetValue(int(std::min(float(room), affordable)));
  SetNeedMateraildata();
}

// --- ordering -----------------------------------------------------------------------------------------------------------

void Page_Barracks::SetNeedMateraildata() {
  HOTFIX(this);
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  auto& data = BarracksDataPro::Instance();
  data.GetNeedMaterial(count->value());
  const auto need = [](EUseEffect resource, float amount) { return BuildResViewMgr::GetResourceNeed(resource, std::llround(amount)); };
  const BuildUpdateResInfo needs[]{need(EUseEffect::木材, data.NeedtotleMc), need(EUseEffect::铁矿, data.NeedtotleTk), need(EUseEffect::粮草, data.NeedtotleLc)};
  _updataNeedItemList.show(int(std::size(needs)), [&](SolUpdateRes& row, int i) { row.SetUpdateRes(needs[i]); });
  const bool ready = std::ranges::all_of(needs, &BuildUpdateResInfo::met);
  UIDataManager::SetButtonToGrey(*Btn_zhaomu, ButtonType::yellow5, ready);
  UIDataManager::SetButtonToGrey(*Btn_lijizhaomu, ButtonType::green6, ready);

  const int price = FreeNumberOfGoldPiecesNeed(float(minutesNeeded()));
  Txt_time->setText(UIDataManager::GetExpendableTime(minutesNeeded() * 60, false, TimeState::HH_MM_SS, false));
  Txt_lijizhaomu11->setText(std::to_string(price));
  Txt_lijizhaomu11->setColor(TextColorManager::GetColorByIndex(price > lord->Gold ? 11 : 1));
}

int Page_Barracks::minutesNeeded() const {
  const auto* level = m_buildInfo->BuildInfo();
  return level && level->Yield > 0 ? int(std::ceil(float(count->value()) * 60 / float(level->Yield))) : 0;
}

void Page_Barracks::lijizhaomu() {
  HOTFIX(this);
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("QuickPurchase_tips_7")
      .LoadWarningTips("QuickPurchase_tips_8")
      .LoadIngotInfo(FreeNumberOfGoldPiecesNeed(float(minutesNeeded())))
      .SetSureBtnClickCallback([place = place_.buildPosId, soldiers = count->value()] {
        GameMsgHandler::SendRecruitStart(place, soldiers);
        GameMsgHandler::Send_Recruit_Speedup(soldiers, place, int(ESpeedup::募兵), ESpeedupType::快速完成);
      });
}

// --- training -----------------------------------------------------------------------------------------------------------

void Page_Barracks::showTraining(const CLS_RecruitInfo& recruiting) {
  const auto all = (recruiting.DtRecruitEnd - recruiting.DtRecruitStart).TotalSeconds();
  const auto left = std::max((recruiting.DtRecruitEnd - UIDataManager::ServerDateTime()).TotalSeconds(), 0.0);
  const auto showReady = [this](bool ready) {
    Txt_mubingzhongdec->setText(LanguageManager::GetTextByKey(ready ? "LangIns_235" : "LangIns_211"));
    Btn_jiashuliji.setActive(!ready);
    Btn_zmwancheng.setActive(ready);
  };
  const bool ready = ERecruitStatus(recruiting.ERecruitStatus) == ERecruitStatus::募兵完成;
  showReady(ready);
  GeneralSpeedDataPro::Instance().AllTime = std::int64_t(all);
  if (!comtime) comtime = MainManager::UI().createUI<Com_Time>("Com_Time", *this, &Sld_xunlianshichu.node());
  comtime->SetTime(ready ? 0 : std::floor(left), {.allTime = std::max(all, 1.0), .slider = &*Sld_xunlianshichu, .rFunc = [showReady] { showReady(true); }});
}
