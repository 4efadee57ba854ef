/*
 * Lists the offers that the player can use as tabs and drives the panel of the selected one. Each
 * G2C_Preference_Info message replaces the list, and ReceivePreferenceInfo() then picks a tab and
 * passes it to OnTitleItemClick(). That stores the selection and calls SendMsg(), which lets the
 * tab's panel load its data and fills the banner from the offer's table row. The listeners and
 * panels are set up before the first request goes out, so that its answer finds them ready.
 */
#include "features/offers/Page_Boons.h"

#include <algorithm>
#include <map>

#include "app/UTLog.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/offers.h"
#include "engine/format.h"
#include "engine/split.h"
#include "features/offers/BoonsTab.h"
#include "handlers/Preference.h"
#include "handlers/Purchase.h"
#include "protocol/core/player_flags.h"
#include "stores/BoonsManager.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Boons> screen;

using enum EPreferenceId;
using LanguageManager::GetTextByKey;

namespace {

// If the offer must disappear because the player has bought or claimed everything in it, returns its name for the log. Otherwise
// returns null.
const char* finished(EPreferenceId id) {
  // Two of these offers end when their flag in the player's record reaches -1, the other two when
  // BoonsManager says so. An id without a rule here never counts as finished.
  const auto& state = BoonsManager::Instance();
  if (id == 首冲礼包 && Page_Boons::mark(EFlagInt::首充奖励领取标识) == -1) return "首冲礼包";
  if (id == 累计购买礼包 && state.ToTaltopDown) return "累计购买礼包";
  if (id == 累计充值礼包 && Page_Boons::mark(EFlagInt::累计充值领取标识) == -1) return "累计充值礼包";
  return id == 袁绍来袭 && state.TimeLimitHaveDown ? "限时礼包" : nullptr;
}

const char* titleOf(EPreferentialBenefitsType mode) {
  switch (mode) {
    case EPreferentialBenefitsType::GetBoons: return "LangIns20190521_49";
    case EPreferentialBenefitsType::PreferentialBenefits: return "LangIns20190521_57";
    case EPreferentialBenefitsType::Charge: return "LangIns20190521_41";
  }
  return "";
}

}  // namespace

std::int32_t Page_Boons::mark(EFlagInt reward) { return lordMisc()[reward]; }

void Page_Boons::OnLoadedUIObj() {
  showTitle("LangIns_230");
  listen([this](const G2C_Preference_Info& message) {
    // A closed screen still receives this message, but must ignore it. ReceivePreferenceInfo() would use up the pending
    // navigation link, which is meant for the screen that opens next.
    if (isActive) ReceivePreferenceInfo(message);
  });
  // Only asks for the list again. The answer comes back through the listener above and rebuilds
  // the tabs.
  listen(DispatcherName::UI_G2C_Preference_RefreshTotalUp, [] { GameMsgHandler::Send_Preference_Info(); });
  listen<LordChanged>([this] {
    bool outdated = false;  // true if the selected offer's red dot has changed, so that its panel needs new data
    // LoadRedHot() stands first in the condition because it must run for each title. Behind the
    // comparison of the ids, it would run for the selected title only.
    titles_.each([&](SolBoonsTitle& title) {
      if (title.LoadRedHot() && title.mConfigId == int(_selectedActivityId)) outdated = true;
    });
    if (outdated) SendMsg(_selectedActivityId);
    RefreshIngotText();
  });
  setOnClick([this] { Tran_matching.setActive(false); }, Btn_closeMatching);
  // A kind whose panel isn't in the layout gets no tab. If its offer is selected, SendMsg() finds
  // no panel for it and calls SendMsgLua() instead.
  for (const auto& kind : BoonsTab::kinds()) {
    Node* panel = Tran_panels->child(kind.panel);
    if (!panel) continue;
    auto& tab = kind.add(*panel);
    tab.id = kind.id;
    tab.attach(*panel);
    PrefrerencePanelList.push_back(tab);
    mCommonUIList.push_back(tab);
  }
  // Null matches no tab, so this hides all panels until a selected tab opens its own.
  OpenPreferencePanel(nullptr);
  GameMsgHandler::Send_Preference_Info();
}

void Page_Boons::showTitle(std::string_view key) { ShowTitle(*Tran_title, key); }

// --- tabs ---------------------------------------------------------------------------------------------------------------

std::vector<CLS_PreferenceInfo> Page_Boons::RemoveBadActivity(const G2C_Preference_Info& all, EPreferentialBenefitsType mode) {
  // An offer is dropped if it is hidden, finished, of another type, or above the player's VIP
  // level, in this order. A row with VipLevel 3 is left out at level 2 and listed from level 3 on.
  // An offer without a table row has no VIP limit and stays.
  std::vector<CLS_PreferenceInfo> offers;
  for (const auto& [id, offer] : all.ListInfo) {
    if (!offer.IsShow) continue;
    if (const auto* name = finished(EPreferenceId(id))) UTLog::Log("HaveDown剔除活动:{}", name);
    else if (std::ranges::count(GameHelper::GetPreferentialBenefitsIdList(mode), EPreferenceId(id)) == 0)
      UTLog::Log("ByType剔除活动:{}", id);
    else if (const auto* row = ConfigUtil::mConfigPreferenceData[offer.Id]; !row || row->VipLevel <= lord().VipLevel)
      offers.push_back(offer);
  }
  // Offers with an equal Oder keep the order that they have in ListInfo.
  std::ranges::stable_sort(offers, {}, &CLS_PreferenceInfo::Oder);
  return offers;
}

// If the current navigation link leads to an offer, returns this offer and sets the type of offers that the screen shows.
std::optional<EPreferenceId> Page_Boons::DoGoToCheck() {
  static const std::map<std::string, EPreferenceId, std::less<>> offers{
      {"BuyVIP", 会员卡}, {"First", 首冲礼包}, {"Level", 等级礼包}};
  const auto wanted = offers.find(UIDataManager::takeLink("THFL").tab);
  if (wanted == offers.end()) return {};
  UIDataManager::PreferentialBenefitsType = GameHelper::GetPreferentialBenefitsType(wanted->second);
  return wanted->second;
}

void Page_Boons::ReceivePreferenceInfo(const G2C_Preference_Info& message) {
  // This must run first, because a link can change PreferentialBenefitsType, which the title and
  // the filter below read.
  auto wanted = DoGoToCheck();
  showTitle(titleOf(UIDataManager::PreferentialBenefitsType));
  _preferenceInfo = RemoveBadActivity(message, UIDataManager::PreferentialBenefitsType);
  const EPreferenceId back{UIDataManager::ChargeId};  // the offer that was open before the player went to buy ingots
  // A link wins, then the offer to return to if it is still listed, then the tab chosen last.
  // offer() searches _preferenceInfo, so the new list must already be in place.
  if (!wanted) wanted = offer(back) ? back : chosenTab<EPreferenceId>(*this);
  // Cleared after one use, so that later messages don't pull the player back to this offer.
  UIDataManager::ResetChargeId();

  titles_.show(_preferenceInfo, [this](SolBoonsTitle& title, const auto& offer) {
    title.node().name = "Offer_" + std::to_string(offer.Id);
    title.SetData(offer);
    // The click handler captures the id of the offer, so it has to be replaced whenever the title
    // gets an offer.
    ReleaseClick(title.node());
    setOnClick([this, id = EPreferenceId(offer.Id)] { OnTitleItemClick(id); }, title.node());
  });

  Txt_nothing.setActive(_preferenceInfo.empty());
  Tran_panels.setActive(!_preferenceInfo.empty());
  // The wanted offer may be missing from the new list, for example once it is finished. Then the
  // first tab is selected, which needs a list that isn't empty.
  if (!_preferenceInfo.empty()) OnTitleItemClick(wanted && offer(*wanted) ? *wanted : EPreferenceId(_preferenceInfo.front().Id));
}

// The pointer leads into _preferenceInfo and becomes invalid when the next message replaces the
// list. Callers look the offer up again instead of keeping it.
const CLS_PreferenceInfo* Page_Boons::offer(EPreferenceId id) const {
  const auto at = std::ranges::find(_preferenceInfo, int(id), &CLS_PreferenceInfo::Id);
  return at == _preferenceInfo.end() ? nullptr : &*at;
}

void Page_Boons::OnTitleItemClick(EPreferenceId id) {
  // Stores the id in both places: the member for this screen object, and chosenTab() for the
  // choice in a later ReceivePreferenceInfo(). This comes before SendMsg(), since the countdown
  // reads _selectedActivityId.
  _selectedActivityId = chosenTab<EPreferenceId>(*this) = id;
  UTLog::Log("_selectedActivityId = {}", int(id));
  titles_.each([id](SolBoonsTitle& title) { title.SetSelect(int(id)); });
  SendMsg(id);
}

// Also runs without a click, when the red dot of the selected offer changes.
void Page_Boons::SendMsg(EPreferenceId id) {
  const auto tab = std::ranges::find(PrefrerencePanelList, id, [](const Ref<BoonsTab>& panel) { return panel->id; });
  if (tab != PrefrerencePanelList.end()) (*tab)->onSelected();
  else SendMsgLua(int(id));
  const auto* row = ConfigUtil::mConfigPreferenceData[id];
  // Without a table row there is nothing to fill the banner with, so this area is hidden and the
  // loading below is skipped.
  Tran_ui_r.setActive(row != nullptr);
  if (!row) return;
  LoadCountDownTimeInfo(*row);
  LoadBannerInfo(*row);
}

void Page_Boons::SendMsgLua(int id) {}  // scripts that add offers replace this function

void Page_Boons::OpenPreferencePanel(const BoonsTab* panel) {
  // Compares addresses, so at most one panel stays visible.
  for (const auto& tab : PrefrerencePanelList) tab->node().setActive(tab.get() == panel);
}

void Page_Boons::explain(std::string_view title, std::string_view text) {
  Tran_matching.setActive(true);
  Txt_matchTitle.say(title);
  Txt_Decher.say(text);
}

// --- banner -------------------------------------------------------------------------------------------------------------

void Page_Boons::RefreshIngotText() { Txt_Own.show(UIDataManager::GetformatNum_Wan(UserDataManagerClient::GetUserGem())); }

// The texts come from the table row, but the times come from the server's entry for the selected
// offer. Tips "1" always gives a fixed text. Otherwise the countdown runs if TimeEnd is later than
// TimeOpen, and equal times give the other fixed text.
void Page_Boons::LoadCountDownTimeInfo(const ConfigPreference& row) {
  Txt_Des.say(row.Desc);
  const auto* times = offer(_selectedActivityId);
  Txt_LeftTimeVal.setActive(times && _selectedActivityId != 必买礼包);
  if (!times) return;
  const char* const label = "LangEvents_01";
  if (row.Tips != "1" && times->TimeEnd > times->TimeOpen)
    return Txt_LeftTimeVal.countTo(times->TimeEnd, {.prefix = label, .showZero = false});
  Txt_LeftTimeVal.say(GetTextByKey(label) + GetTextByKey(row.Tips == "1" ? "GiftActivity_desc_003" : "GiftActivity_desc_004"));
}

void Page_Boons::LoadBannerInfo(const ConfigPreference& row) {
  // These offers use their own picture in place of the row's BGResource.
  static const std::map<EPreferenceId, std::string> ownBanners{
      {每月礼包, "ui_mylb_banner"}, {累计购买礼包, "ui_lmlb_banner"}, {袁绍来袭, "ui_xslb_banner"}};
  const auto id = EPreferenceId(row.PreferenceId);
  Img_CommonUSe.show(ownBanners.contains(id) ? ownBanners.at(id) : row.BGResource);
  auto pictures = split(row.Resource, '|');
  // Makes both indexes below valid: "a" leaves the second picture name empty, and "a|b|c" loses
  // its third part.
  pictures.resize(2);
  Img_bgl.show(pictures[0]);
  Img_bgr.show(pictures[1]);
  Txt_OfferName.say(row.Name);
  Img_zhezhaodi.setActive(id == 体力领取 || id == 每日礼包 || id == 等级礼包 || id == 必买礼包);
  Tran_Own.setActive(id == 每日礼包 || id == 等级礼包);
  RefreshIngotText();
}
