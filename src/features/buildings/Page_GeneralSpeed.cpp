/*
 * Spends items or gold on a running job, or items on a resource. The shared GeneralSpeedDataPro
 * names the target, and its CurGeneralType decides which request a button sends. The first answer
 * reaches onRefresh, which shows either the layout for time or the one for resources. Later
 * answers arrive at the listeners, which redraw the layout or close the screen. Each of the two
 * dialogs stores a callback when it opens and runs it when the player confirms, so a request is
 * built from the callback that was stored last.
 */
#include "features/buildings/Page_GeneralSpeed.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/payments.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "features/buildings/BuildResViewMgr.h"
#include "features/buildings/CityManager.h"
#include "features/buildings/finish_price.h"
#include "features/buildings/speedup_proposal.h"
#include "handlers/Item.h"
#include "handlers/Speedup.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "resources/LoadSpriteManager.h"
#include "stores/GeneralSpeedDataPro.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_GeneralSpeed> screen{EUIOderType::SupUI};

namespace {

GeneralSpeedDataPro& state() { return GeneralSpeedDataPro::Instance(); }
bool forResource() { return state().CurGeneralType == GeneralSpeedDataPro::materails; }

struct ResourceLook {
  const char *owned = "", *name = "", *icon = "";  // `owned` and `name` are text keys
};

// Other effects get empty texts instead of null pointers, so callers can pass the fields on
// without a check.
ResourceLook lookOf(EUseEffect resource) {
  switch (resource) {
    case EUseEffect::木材: return {"LangResourceUse_10", "LangResourceUse_11", "Nui_icon_mucai_l"};
    case EUseEffect::铁矿: return {"LangResourceUse_12", "LangResourceUse_13", "Nui_icon_tiekuang_l"};
    case EUseEffect::粮草: return {"LangResourceUse_14", "LangResourceUse_15", "Nui_icon_liangcao_l"};
    case EUseEffect::银两: return {"LangResourceUse_16", "LangResourceUse_17", "Nui_icon_yinbi_l"};
    default: return {};
  }
}

// Returns true if the job has ended. An unknown job counts as running.
bool isOver() {
  // The same id is looked up among sciences and buildings, but only the result that fits the type
  // of the job is used below.
  const int target = state().CurGeneralSpeedPosId;
  const auto* science = UserDataManagerClient::GetFiefScienceData().find(target);
  const auto building = UserDataManagerClient::GetFiefBuildingData().get(target);
  switch (state().CurGeneralType) {
    case GeneralSpeedDataPro::building: return building && !building->IsInBuilding;
    case GeneralSpeedDataPro::mubing:
      return building && ERecruitStatus(building->RecruitInfo.ERecruitStatus) != ERecruitStatus::募兵中;
    case GeneralSpeedDataPro::jichefu: return science && !science->IsInLearning;
    // A resource has no job that could end, so changes in the fief don't close the screen in this
    // mode.
    case GeneralSpeedDataPro::materails: break;
  }
  return false;
}

// The result is negative once the recruitment's end has passed. showTime turns that into 0.
std::int64_t recruitingLeft() {
  const auto barracks = UserDataManagerClient::GetFiefBuildingData().get(state().CurGeneralSpeedPosId);
  return barracks ? std::int64_t((barracks->RecruitInfo.DtRecruitEnd - UIDataManager::ServerDateTime()).TotalMilliseconds()) : 0;
}

std::string resourceName() { return LanguageManager::GetTextByKey(lookOf(state().CurEUseEffect).name); }

}  // namespace

void SolgeneralSpeedUsagNoticeItem::SetData(const CLS_ShopGoodsInfo& entry) {
  face_->show(entry.Id);
  Txt_num.show(fmt::format("{} {}", entry.Count, LanguageManager::GetTextByKey("LangIns_190620_017")));
}

// --- screen -------------------------------------------------------------------------------------------------------------

void Page_GeneralSpeed::OnLoadedUIObj() {
  Tran_SpeedUp.setActive(false);
  Tran_IncreaseRes.setActive(false);
  hideQuestions();
  number_->rename("UsageAffirm");
  setOnClick(closer(), Btn_CloseBtn);
  setOnClick([this] { Btn_FastClick(); }, Btn_Fast);
  setOnClick([this] { showProposal(true); }, Btn_AKeyToUse);
  setOnClick([this] { showProposal(false); }, Txt_viewdetails);
  setOnClick([this] { Btn_AllusedClick(); }, Btn_Allused);
  for (const auto* cancel : {&Btn_UsageNoticeCancle, &Btn_GeneralSpeedBuyCancle})
    setOnClick([this] { hideQuestions(); }, *cancel);
  // An empty list means that there is nothing to use, as when the player has only looked at the
  // details. Then the button just closes the dialog.
  setOnClick(
      [this] {
        if (const auto items = chosen_(); items.empty()) hideQuestions();
        else use(items);  // the dialog closes when the server has accepted the items
      },
      Btn_UsageNoticeAffirm);
  // Unlike the dialog for items, this one closes at once and doesn't wait for the server.
  setOnClick(
      [this] {
        hideQuestions();
        confirmed_();
      },
      Btn_GeneralSpeedBuySure);
  listenToAnswers();
}

void Page_GeneralSpeed::listenToAnswers() {
  onCarriedOut<G2C_Player_Speedup, G2C_Item_ResourcesUse>([this] { hideQuestions(); });
  listen<FiefChanged>([this] {
    if (isOver()) MainManager::UI().CloseUI(*this);
  });
  // If the server refuses to send data about the job, the job has ended, so the screen closes.
  listen([this](const Refused& refused) {
    if (refused.of<G2C_Player_SpeedupInfo>()) MainManager::UI().CloseUI(*this);
  });
  // For recruits, the remaining time comes from the stored barracks and not from EndMs. A price in
  // ScienceInfo takes precedence, and 0 there means that the general price applies.
  listen([this](const G2C_Player_Speedup& answer) {
    const auto ofScience = answer.ScienceInfo.CompleteNeed;
    const bool ofRecruits = state().CurGeneralType == GeneralSpeedDataPro::mubing;
    showTime(ofRecruits ? recruitingLeft() : answer.EndMs, ofScience != 0 ? ofScience : answer.CompleteNeed);
  });
  // No price is read from this answer, so the last one stays until onUpdate lowers it.
  listen<G2C_Recruit_Speedup>([this] { showTime(recruitingLeft(), price_); });
  listen<G2C_Item_ResourcesUse>([this] { showResource(); });
  // Belongings can also change while the layout for time is visible. Without the check,
  // showResource would replace that layout.
  listen<BelongingsChanged>([this] {
    if (Tran_IncreaseRes->activeSelf()) showResource();
  });
  // Second half of buyAndUse: what was bought is used at once. The goods are identified through
  // the request that is being answered, and the count is 1 because buyAndUse orders one piece.
  listen<G2C_Player_SpeedupBuy, G2C_Item_ResourcesBuy>([this] {
    const auto time = currentRequest<C2G_Player_SpeedupBuy>();
    const auto resource = currentRequest<C2G_Item_ResourcesBuy>();
    const auto* goods = ConfigUtil::mConfigShopSpeedUpData[time ? time->Id : resource ? resource->ID : 0];
    const auto* item = goods ? ConfigUtil::mConfigItemData[goods->ItemId] : nullptr;
    if (!item) return;
    if (forResource()) prompt(Util::StringFormat("ResourceBuy_tips_1", LanguageManager::GetTextByKey(item->Name)));
    use({{.Id = item->Id, .Count = 1}});
  });
}

void Page_GeneralSpeed::hideQuestions() {
  Tran_UsageNoticeOrAffirm.setActive(false);
  Tran_GeneralSpeedBuy.setActive(false);
}

void Page_GeneralSpeed::OnRelease() {
  MainManager::City().HideOpnOfBuildingCnAndAnFunUI();
  state().CurMaterailNeed = 0;  // forgets the required amount, because the screen may open for another resource next time
}

// The type of the answer selects the layout, not CurGeneralType.
void Page_GeneralSpeed::onRefresh(const Payload& answer) {
  ShowErjiTitle(*Tran_Erji, state().TitleName);
  if (const auto* info = answer.get<G2C_Player_SpeedupInfo>()) showTime(info->EndMs, info->CompleteNeed);
  else if (answer.get<G2C_Item_ResourcesList>()) showResource();
}

void Page_GeneralSpeed::showTime(std::int64_t milliseconds, std::int64_t price) {
  price_ = price;
  // Whole seconds, rounded down: 90,500 ms become 90. A negative time becomes 0.
  const auto left = std::max<std::int64_t>(milliseconds / 1000, 0);
  Tran_SpeedUp.setActive(true);
  Tran_IncreaseRes.setActive(false);
  Txt_Speedupname.show(state().CurSpeedTypeName);
  // The total is raised to the remaining time if that is longer. With a total of 100 seconds and
  // 120 left, the slider gets 120, so the rest can't exceed the whole.
  _buildTime->SetTime(double(left), {.allTime = double(std::max(state().AllTime, left)), .slider = &*Sld_Time, .rFunc = [this] {
                                       MainManager::UI().CloseUI(*this);
                                     }});
  showPrice();
  showSaving(CalculateTheRequiredItems(state().ListItem, int(left)));
  showItems();
}

// Either the icon or the text for a free finish is visible, never both. A price of 0 or less
// counts as free.
void Page_GeneralSpeed::showPrice() {
  Img_jingbi1.setActive(price_ > 0);
  Txt_jinbimianfei.setActive(price_ <= 0);
  Txt_Showyuanbao.show(price_);
}

// Updates the price to finish now, which falls as time passes.
void Page_GeneralSpeed::onUpdate() {
  // Only the layout for time has a price to update, and a negative time gives nothing to calculate
  // with.
  if (!Tran_SpeedUp || !Tran_SpeedUp->activeSelf() || _buildTime->GetTime() < 0) return;
  // Rounds up to started minutes: 61 seconds give 120 / 60 = 2, 60 seconds give 119 / 60 = 1, and
  // 0 seconds give 0.
  const int minutes = (_buildTime->GetTime() + 59LL) / 60;
  // Runs each frame, but the price is only calculated again when the minute changes.
  if (std::exchange(minutes_, minutes) == minutes) return;
  // The minimum keeps the price from rising here. If the server said 50, a calculated 55 leaves it
  // at 50 and a calculated 48 lowers it. Only showTime can raise it again.
  price_ = std::min<std::int64_t>(price_, timePrices().priceToFinish(ESpeedup(state().CurESpeedup), float(minutes)));
  showPrice();
  // The question may be open at this moment, so its text has to follow the new price.
  if (price_ > 0) Txt_GeneralSpeedbuytxt.show(question());
  else Tran_GeneralSpeedBuy.setActive(false);  // finishing the job is free now, so no confirmation is needed
}

void Page_GeneralSpeed::showSaving(const SpeedUpProposal& proposal) {
  const bool any = !proposal.items.empty();
  Txt_onekeydes1.say(any ? "LangIns_239" : "LangIns_240", GetUsedTime(proposal.seconds));
  Txt_viewdetails.setActive(any);
}

void Page_GeneralSpeed::showResource() {
  Tran_SpeedUp.setActive(false);
  Tran_IncreaseRes.setActive(true);
  const auto look = lookOf(state().CurEUseEffect);
  for (const auto* icon : {&Img_ResIcon, &Img_goldIcon}) MainManager::LoadSprite().setImageSprite(**icon, look.icon);
  Txt_IncreaseResDes.show(resourceName());
  Txt_totlestone.say(look.owned);
  Txt_totlestonenum.show(BuildResViewMgr::GetStock(state().CurEUseEffect));
  Txt_totlegoldnum.show(state().CurMaterailNeed);
  // A required amount of 0 means that no amount was asked for, so its icon and texts are hidden.
  for (const auto* part : std::initializer_list<const ControlBase*>{&Img_goldIcon, &Txt_totlegold, &Txt_totlegoldnum})
    part->setActive(state().CurMaterailNeed > 0);
  showItems();
}

void Page_GeneralSpeed::showItems() {
  const auto& items = state().ListItem;
  // One item in stock is enough. Btn_AllusedClick skips the entries without stock.
  UIDataManager::setButtonEnable(*Btn_Allused, std::ranges::any_of(items, [](const auto& item) { return item.Count > 0; }));
  // The buttons read the row's CurData when they are tapped, not when the row is filled, so they
  // act on what the row shows at that time.
  items_.show(int(items.size()), [this](SolGeneralSpeedResItem& row, int i) {
    row.SetData(state().ListItem[std::size_t(i)]);
    setOnClick([this, &row] { use({{.Id = row.CurData.Id, .Count = 1}}); }, row.Btn_use);
    setOnClick([this, &row] { askHowMany(row.CurData); }, row.Btn_Batchuse);
    setOnClick([this, &row] { buyAndUse(row.CurData.Id); }, row.Btn_buyAndUse);
  });
}

// --- use and buy items --------------------------------------------------------------------------------------------------

void Page_GeneralSpeed::use(const Items& items) {
  // Sends the request but changes neither the stock nor the layout. The listeners do that when the
  // answer comes.
  if (items.empty()) return;
  if (forResource()) GameMsgHandler::Send_Item_ResourcesUse(items, int(state().CurEUseEffect));
  else GameMsgHandler::Send_Player_Speedup(state().CurGeneralSpeedPosId, items, ESpeedup(state().CurESpeedup));
}

void Page_GeneralSpeed::buyAndUse(std::int32_t item) {
  // The shop has its own ids: the goods are found by the item's id, but the request must carry the
  // id of the goods. An item that has no goods can't be bought, and the tap does nothing.
  const auto* goods = speedUpGoodsOf(item);
  if (!goods) return;
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(item, EAwardType::道具, 1)
      .LoadIngotInfo(goods->Price)
      .SetSureBtnClickCallback([id = goods->Id] {
        if (forResource()) GameMsgHandler::Send_Item_ResourcesBuy(id, 1, int(state().CurEUseEffect));
        else GameMsgHandler::Send_Player_SpeedupBuy(id, 1, state().CurESpeedup);
      });
}

// Both uses of this dialog share its frame and title, and `part` is the one that stays visible.
// `chosen` is not called here but on confirmation, so it can read what the player has entered by
// then.
void Page_GeneralSpeed::ask(const char* title, const Tran& part, std::function<Items()> chosen) {
  chosen_ = std::move(chosen);
  Txt_UsageNticetitle.say(title);
  for (const auto* each : {&Tran_UsageNotice, &Tran_UsageAffirm}) each->setActive(each == &part);
  Tran_UsageNoticeOrAffirm.setActive(true);
}

void Page_GeneralSpeed::askHowMany(const CLS_ShopGoodsInfo& item) {
  batched_->show(item.Id);
  Txt_UsageAffirmnum.say("LangIns_20190628_016", item.Count);
  number_->SetRange(1, item.Count);
  number_->SetValue(1);
  // The id is copied, because `item` belongs to a row whose data may change while the dialog is
  // open. The count is read on confirmation.
  ask("LangIns_20190628_015", Tran_UsageAffirm, [this, id = item.Id] { return Items{{.Id = id, .Count = number_->value()}}; });
}

void Page_GeneralSpeed::showProposal(bool toUse) {
  // Calculated again with the time that is left now, since the proposal from showTime may be out
  // of date. The summary behind the dialog is updated too, so that both agree.
  const auto proposal = CalculateTheRequiredItems(state().ListItem, _buildTime->GetTime());
  showSaving(proposal);
  Txt_UsageNoticedes.say(proposal.items.empty() ? "LangIns_240" : "LangIns_238", GetUsedTime(proposal.seconds));
  proposed_.show(proposal.items, &SolgeneralSpeedUsagNoticeItem::SetData, true);
  // Both variants show the same list. When the player only views the details, the callback returns
  // no items, and confirming just closes the dialog.
  ask(toUse ? "LangIns_237" : "LangIns_241", Tran_UsageNotice, [items = toUse ? proposal.items : Items{}] { return items; });
}

void Page_GeneralSpeed::confirm(const std::string& question, std::function<void()> confirmed) {
  confirmed_ = std::move(confirmed);
  Txt_GeneralSpeedbuytxt.show(question);
  Tran_GeneralSpeedBuy.setActive(true);
}

// Adds up what all owned items give: three items worth 1,000 and two worth 5,000 make 13,000. The
// sum is 64 bits wide, and the cast comes before the multiplication so that large stocks don't
// overflow.
void Page_GeneralSpeed::Btn_AllusedClick() {
  Items owned;
  std::int64_t all = 0;
  for (const auto& item : state().ListItem) {
    const auto* config = ConfigUtil::mConfigItemData[item.Id];
    if (item.Count < 1 || !config) continue;
    owned.push_back({.Id = item.Id, .Count = item.Count});
    all += std::int64_t(config->UseEffectArgs) * item.Count;
  }
  // The list is copied into the callback, so exactly the items behind the displayed total are
  // used, even if the stock changes before the player confirms.
  confirm(Util::StringFormat("LangResourceUse_24", resourceName(), resourceName(), all), [this, owned] { use(owned); });
}

// --- finish now ---------------------------------------------------------------------------------------------------------

std::string Page_GeneralSpeed::question() const {
  const auto* text = state().CurGeneralType == GeneralSpeedDataPro::building ? "LangResourceUse_27"
                     : state().CurGeneralType == GeneralSpeedDataPro::mubing ? "LangResourceUse_26"
                                                                             : "LangResourceUse_25";
  return Util::StringFormat(text, paymentText(price_));
}

// A free finish needs no confirmation. Otherwise nothing is sent until the player agrees to the
// price.
void Page_GeneralSpeed::Btn_FastClick() {
  if (price_ <= 0) finish();
  else confirm(question(), [this] { finish(); });
}

void Page_GeneralSpeed::finish() {
  const int target = state().CurGeneralSpeedPosId;
  switch (state().CurGeneralType) {
    case GeneralSpeedDataPro::building:
      return GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(target, ESpeedupType::快速完成);
    case GeneralSpeedDataPro::mubing:
      return GameMsgHandler::Send_Recruit_Speedup(0, target, int(ESpeedup::募兵), ESpeedupType::快速完成);
    case GeneralSpeedDataPro::jichefu: return GameMsgHandler::Send_Science_Fast(target);
    // There is no job to finish when the screen is open for a resource.
    case GeneralSpeedDataPro::materails: return;
  }
}
