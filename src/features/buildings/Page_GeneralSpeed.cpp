#include "features/buildings/Page_GeneralSpeed.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "engine/script/hook.h"
#include "features/buildings/BuildResViewMgr.h"
#include "features/buildings/CityManager.h"
#include "features/buildings/GeneralSpeedDataPro.h"
#include "handlers/Item.h"
#include "handlers/Speedup.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_GeneralSpeed> screen;

namespace {

GeneralSpeedDataPro& state() { return GeneralSpeedDataPro::Instance(); }
bool forResource() { return state().CurGeneralType == GeneralSpeedDataPro::materails; }

const ConfigShopSpeedUp* goodsOf(std::int32_t item) {
  const auto& all = ConfigUtil::mConfigShopSpeedUpData;
  const auto at = std::ranges::find(all, item, &ConfigShopSpeedUp::ItemId);
  return at == all.end() ? nullptr : &*at;
}

std::string duration(std::int64_t seconds) { return UIDataManager::GetExpendableTime(int(seconds), true, TimeState::HH_MM_SS, true); }

void showItem(std::int32_t id, const Image& icon, const Text& name) {
  const auto* item = ConfigUtil::mConfigItemData[id];
  MainManager::LoadSprite().setImageSprite(*icon, item ? item->Icon : "");
  name->setText(item ? LanguageManager::GetTextByKey(item->Name) : "");
}

}  // namespace

// --- rows ---------------------------------------------------------------------------------------------------------------

void SolGeneralSpeedResItem::SetData(const CLS_ShopGoodsInfo& data) {
  CurData = data;
  showItem(data.Id, Img_Icon1, Txt_Itemname);
  const auto* item = ConfigUtil::mConfigItemData[data.Id];
  const auto* goods = goodsOf(data.Id);
  Txt_onekeydes->setText(item ? LanguageManager::GetTextByKey(item->Desc) : "");
  Txt_Itemcount->setText(Util::StringFormat("LangResourceUse_04", data.Count));
  Btn_use.setActive(data.Count >= 1);
  Btn_Batchuse.setActive(data.Count >= 2);

  const bool offered = data.Count < 1 && goods, canBuy = data.AmoutCanBuy != 0;
  Btn_buyAndUse.setActive(offered);
  Img_jingbi.setActive(offered);
  Txt_GeneralSpeedResLimit.setActive(offered && data.AmoutCanBuy >= 0);
  if (!offered) return;
  Txt_Showyuanbao1->setText(std::to_string(goods->Price));
  Txt_GeneralSpeedResLimit->setText(fmt::format("<color=#{}>({}/{})</color>", canBuy ? "8fcf8a" : "e2644e", data.AmoutCanBuy, goods->DayBuyLimit));
  UIDataManager::SetButtonToGrey(*Btn_buyAndUse, ButtonType::yellow5, canBuy);
}

void SolgeneralSpeedUsagNoticeItem::SetData(const CLS_ShopGoodsInfo& entry) {
  showItem(entry.Id, Img_Icon, Txt_Des);
  Txt_num->setText(fmt::format("x{}", entry.Count));
}

// --- the screen ---------------------------------------------------------------------------------------------------------

void Page_GeneralSpeed::OnLoadedUIObj() {
  for (const auto* part : {&Tran_SpeedUp, &Tran_IncreaseRes, &Tran_UsageNoticeOrAffirm}) part->setActive(false);
  setOnClick([this] { MainManager::UI().CloseUI(*this); }, Btn_CloseBtn);
  setOnClick([this] { Btn_FastClick(); }, Btn_Fast);
  setOnClick([this] { askOneKey(); }, Btn_AKeyToUse);
  setOnClick([this] { Btn_AllusedClick(); }, Btn_Allused);
  setOnClick([this] { Tran_UsageNoticeOrAffirm.setActive(false); }, Btn_UsageNoticeCancle);
  setOnClick(
      [this] {
        Tran_UsageNoticeOrAffirm.setActive(false);
        use(chosen_());
      },
      Btn_UsageNoticeAffirm);

  for (const auto* event : {DispatcherName::UI_G2C_BuildingPlayer_SpeedupComplete, DispatcherName::UI_G2C_Science_Fast})
    listen(event, [this](const Payload&) { MainManager::UI().CloseUI(*this); });
  listen(DispatcherName::UI_G2C_Player_Speedup, [this](const Payload& data) {
    const auto* answer = data.get<G2C_Player_Speedup>();
    if (!answer) return;
    showTime(answer->EndMs, answer->CompleteNeed);
    MainManager::UI().setHurryPrompt("LangIns20190521_106");
  });
  listen(DispatcherName::UI_G2C_Recruit_Speedup, [this](const Payload& data) {
    if (const auto* used = data.get<G2C_Player_Speedup>()) refreshRecruiting(used->RecruitInfo, used->CompleteNeed);
    else if (const auto* paid = data.get<G2C_Recruit_Speedup>()) refreshRecruiting(paid->RecruitInfo, price_);
  });
  listen(DispatcherName::UI_G2C_Item_ResourcesUse, [this](const Payload&) {
    showResource();
    MainManager::UI().setHurryPrompt("LangIns20190521_106");
  });
  for (const auto* event : {DispatcherName::UI_G2C_Player_SpeedupBuy, DispatcherName::UI_G2C_Item_ResourcesBuy})
    listen(event, [this](const Payload&) {
      if (const auto item = std::exchange(bought_, 0)) use({{.Id = item, .Count = 1}});
    });
}

void Page_GeneralSpeed::OnRelease() { MainManager::City().HideOpnOfBuildingCnAndAnFunUI(); }

void Page_GeneralSpeed::onRefresh(const Payload& answer) {
  HOTFIX(this);
  ShowErjiTitle(*Tran_Erji, state().TitleName);
  if (const auto* info = answer.get<G2C_Player_SpeedupInfo>()) showTime(info->EndMs, info->CompleteNeed);
  else if (answer.get<G2C_Item_ResourcesList>()) showResource();
}

void Page_GeneralSpeed::refreshRecruiting(const CLS_RecruitInfo& recruiting, std::int64_t price) {
  const auto left = recruiting.DtRecruitEnd - UIDataManager::ServerDateTime();
  const bool ready = ERecruitStatus(recruiting.ERecruitStatus) != ERecruitStatus::募兵中;
  if (ready || left < TimeSpan::FromSeconds(1)) MainManager::UI().CloseUI(*this);
  else showTime(std::int64_t(left.TotalMilliseconds()), price);
}

void Page_GeneralSpeed::showTime(std::int64_t milliseconds, std::int64_t price) {
  HOTFIX(this, milliseconds, price);
  price_ = price;
  const auto left = std::max<std::int64_t>(milliseconds / 1000, 0);
  Tran_SpeedUp.setActive(true);
  Tran_IncreaseRes.setActive(false);
  Txt_Speedupname->setText(state().CurSpeedTypeName);
  if (!_buildTime) {
    _buildTime = MainManager::UI().createUI<Com_Time>("Com_Time", *this, &Sld_Time.node());
    _buildTime->SetFontSize(20);
  }
  const auto ended = [this] { MainManager::UI().CloseUI(*this); };
  _buildTime->SetTime(double(left), {.allTime = double(std::max(state().AllTime, left)), .slider = &*Sld_Time, .rFunc = ended});
  Img_jingbi1.setActive(price > 0);
  Txt_jinbimianfei.setActive(price <= 0);
  Txt_Showyuanbao->setText(std::to_string(price));
  const auto proposal = CalculateTheRequiredItems(state().ListItem, int(left));
  Txt_onekeydes1->setText(proposal.items.empty() ? LanguageManager::GetTextByKey("LangIns_240") : Util::StringFormat("LangIns_239", duration(proposal.seconds)));
  Btn_AKeyToUse.setActive(!proposal.items.empty());
  showItems();
}

void Page_GeneralSpeed::showResource() {
  HOTFIX(this);
  Tran_SpeedUp.setActive(false);
  Tran_IncreaseRes.setActive(true);
  const auto need = BuildResViewMgr::GetResourceNeed(state().CurEUseEffect, state().CurMaterailNeed);
  MainManager::LoadSprite().setImageSprite(*Img_ResIcon, need.Icon);
  Txt_totlestonenum->setText(Util::StringFormat("LangResourceUse_10", LanguageManager::GetTextByKey(need.Name), need.NowNumber));
  Txt_totlegoldnum->setText(Util::StringFormat("LangResourceUse_20", need.NeedNumber));
  Txt_totlegoldnum.setActive(need.NeedNumber > 0);
  Btn_Allused.setActive(std::ranges::any_of(state().ListItem, [](const auto& item) { return item.Count > 0; }));
  showItems();
}

void Page_GeneralSpeed::showItems() {
  const auto& items = state().ListItem;
  items_.show(
      int(items.size()),
      [this](SolGeneralSpeedResItem& row, int i) {
        row.SetData(state().ListItem[std::size_t(i)]);
        setOnClick([this, &row] { use({{.Id = row.CurData.Id, .Count = 1}}); }, row.Btn_use);
        setOnClick([this, &row] { askHowMany(row.CurData); }, row.Btn_Batchuse);
        setOnClick([this, &row] { buyAndUse(row.CurData.Id); }, row.Btn_buyAndUse);
      },
      false);
}

// --- using and buying ---------------------------------------------------------------------------------------------------

void Page_GeneralSpeed::use(const std::vector<CLS_ShopGoodsInfo>& items) {
  if (items.empty()) return;
  if (forResource()) GameMsgHandler::Send_Item_ResourcesUse(items, int(state().CurEUseEffect));
  else GameMsgHandler::Send_Player_Speedup(state().CurGeneralSpeedPosId, items, state().CurESpeedup);
}

void Page_GeneralSpeed::buyAndUse(std::int32_t item) {
  HOTFIX(this, item);
  const auto* goods = goodsOf(item);
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("QuickPurchase_tips_11")
      .LoadItemInfo(item, EAwardType::道具, 1)
      .LoadIngotInfo(goods->Price)
      .SetSureBtnClickCallback([this, item, id = goods->Id] {
        bought_ = item;
        if (forResource()) GameMsgHandler::Send_Item_ResourcesBuy(id, 1, int(state().CurEUseEffect));
        else GameMsgHandler::Send_Player_SpeedupBuy(id, 1, state().CurESpeedup);
      });
}

void Page_GeneralSpeed::askHowMany(const CLS_ShopGoodsInfo& item) {
  HOTFIX(this);
  Txt_UsageNticetitle->setText(LanguageManager::GetTextByKey("LangIns_20190628_015"));
  showItem(item.Id, Img_Icon2, Txt_UsageAffirmDes);
  number_->SetRange(1, item.Count);
  number_->SetValue(1);
  chosen_ = [this, id = item.Id] { return std::vector<CLS_ShopGoodsInfo>{{.Id = id, .Count = number_->value()}}; };
  Tran_UsageNotice.setActive(false);
  Tran_UsageAffirm.setActive(true);
  Tran_UsageNoticeOrAffirm.setActive(true);
}

void Page_GeneralSpeed::askOneKey() {
  HOTFIX(this);
  const auto proposal = CalculateTheRequiredItems(state().ListItem, _buildTime->GetTime());
  Txt_UsageNticetitle->setText(LanguageManager::GetTextByKey("LangIns_237"));
  Txt_UsageNoticedes->setText(Util::StringFormat("LangIns_238", duration(proposal.seconds)));
  proposed_.show(int(proposal.items.size()), [&](SolgeneralSpeedUsagNoticeItem& row, int i) { row.SetData(proposal.items[std::size_t(i)]); });
  chosen_ = [items = proposal.items] { return items; };
  Tran_UsageNotice.setActive(true);
  Tran_UsageAffirm.setActive(false);
  Tran_UsageNoticeOrAffirm.setActive(true);
}

void Page_GeneralSpeed::Btn_AllusedClick() {
  HOTFIX(this);
  std::vector<CLS_ShopGoodsInfo> owned;
  std::int64_t all = 0;
  for (const auto& item : state().ListItem) {
    const auto* config = ConfigUtil::mConfigItemData[item.Id];
    if (item.Count < 1 || !config) continue;
    owned.push_back({.Id = item.Id, .Count = item.Count});
    all += std::int64_t(config->UseEffectArgs) * item.Count;
  }
  const auto name = BuildResViewMgr::GetResourceNeed(state().CurEUseEffect, 0).Name;
  MainManager::UI().ShowPopUp(Util::StringFormat("LangResourceUse_24", LanguageManager::GetTextByKey(name), all), ePopUpType::TypeCancelOK,
                              [self = Ref(*this), owned] {
                                if (self) self->use(owned);
                              });
}

// --- ending it now ------------------------------------------------------------------------------------------------------

void Page_GeneralSpeed::Btn_FastClick() {
  HOTFIX(this);
  if (price_ <= 0) return finish();
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("LangIns_0222_07")
      .LoadWarningTips(state().CurGeneralType == GeneralSpeedDataPro::building ? "LangResourceUse_27"
                       : state().CurGeneralType == GeneralSpeedDataPro::mubing ? "LangResourceUse_26"
                                                                               : "LangResourceUse_25")
      .LoadIngotInfo(price_)
      .SetSureBtnClickCallback([this] { finish(); });
}

void Page_GeneralSpeed::finish() {
  const int target = state().CurGeneralSpeedPosId;
  switch (state().CurGeneralType) {
    case GeneralSpeedDataPro::building: return GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(target, ESpeedupType::快速完成);
    case GeneralSpeedDataPro::mubing: return GameMsgHandler::Send_Recruit_Speedup(0, target, int(ESpeedup::募兵), ESpeedupType::快速完成);
    case GeneralSpeedDataPro::jichefu: return GameMsgHandler::Send_Science_Fast(target);
    case GeneralSpeedDataPro::materails: return;
  }
}
