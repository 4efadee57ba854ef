/*
 * Shows the goddess's state from ClanDataManager and sends the player's gifts for her. The answers
 * about her redraw the whole page from that shared store, not from the message, while a change in
 * the player's belongings redraws only the gift rows. Her captivity decides between level picture
 * and countdown, which gifts are offered, and which taps are refused with a message. Each gift row
 * sends its own request, and the answer comes back through the page's listeners.
 */
#include "features/clanwar/Page_Goddess.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/battles.h"
#include "data/tables/countries.h"
#include "features/clanwar/goddess_levels.h"
#include "handlers/Friend.h"
#include "stores/ClanDataManager.h"
#include "ui/Com_GeneralPlayerInfo.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

static const Screen<Page_Goddess> screen;

namespace {

const CLS_GoddessInfo& goddess() { return ClanDataManager::Instance().GoddessInfo; }

void openGoddessPage(const char* page) { MainManager::OpenUI().OpenWith(page, goddess()); }

// The colour for a gift's effect text; the gifts 1, 2 and 3 each have their own.
const char* getDonateColorOrTxt(std::int32_t id) {
  return id == 1 ? "9CF33FFF" : id == 2 ? "0095FFFF" : id == 3 ? "FFE300FF" : "";
}

}  // namespace

void SolGoddessDonate::OnLoadedUIObj() {
  setOnClick([this] { ClickDonation(); }, node());
}

void SolGoddessDonate::SetData(std::int32_t id, std::int32_t item, std::int32_t effect, bool bfree) {
  // An id is only meaningful together with bFree, because prisoners' gifts and ordinary gifts come
  // from two different tables. Both are therefore set together.
  Id = id;
  bFree = bfree;
  // ClickDonation tests this stored number, not the current one, so the row must be filled again
  // whenever the player's belongings change.
  count = UserDataManagerClient::GetItemNumer(item);
  // A tap on the icon has the same effect as a tap on the rest of the row.
  icon_->SetIcon(item, EAwardType::道具, Com_PropIcon::ClickType::click, 0, [this](const auto&, Node&) { ClickDonation(); });
  icon_->Txt_Num.setActive(true);
  icon_->Txt_Num.show(count);
  Txt_Info.say(icon_->getPropName());
  Txt_Effect.say(bFree ? "LangLady_09" : "LangLady_10", getDonateColorOrTxt(id), effect);
}

void SolGoddessDonate::ClickDonation() {
  if (count <= 0) prompt("Ins_20190829_048");
  else if (bFree) send(C2G_Goddess_Save{Id});
  else send(C2G_Goddess_Donate{Id});
}

void Page_Goddess::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangIns_257");
  setOnClick([this] { ClickArmy(); }, Btn_Army);
  setOnClick([] { openGoddessPage("Page_GoddessBuff"); }, Btn_Buff);
  setOnClick([this] { ClickName(); }, Txt_Name);
  setOnClick([this] { ClickCity(); }, Txt_City);
  // The handler ignores the message and reads the store, so the store must already hold the new
  // state when it runs.
  listen<G2C_Goddess_GetInfo, G2C_Goddess_Donate, G2C_Goddess_Save, G2C_Goddess_Defend>([this] { UpDateGoddessInfo(); });
  listen<BelongingsChanged>([this] { UpDateDonate(); });
  Com_GeneralPlayerInfo::showOn(*this, *Tran_PlayerInfo);
  // Draws what the store already holds; loading the page sends no request for her state.
  UpDateGoddessInfo();
}

void Page_Goddess::UpDateGoddessInfo() {
  const auto& she = goddess();
  // PlayerId has three cases: -1 hides the middle part and the log, 0 shows the picture for having
  // no goddess, and a positive id shows her details.
  Tran_Middle.setActive(she.PlayerId != -1);
  Tran_Log.setActive(she.PlayerId != -1);
  Tran_Info.setActive(she.PlayerId > 0);
  Img_NoHave.setActive(she.PlayerId == 0);
  Img_Level.setActive(!she.bCaptive);
  Txt_Time.setActive(she.bCaptive);

  const auto& details = ClanDataManager::Instance().thisClanDetails;
  // The clan's details may not have arrived yet. City 0 is then looked up, and if no city is found
  // the fallback text is shown.
  const auto* city = ConfigUtil::mConfigCityData.find(details ? details->GoddessCity : 0);
  Txt_Name->setPlain(she.PlayerName);
  Txt_City.say(city ? city->Name : "LangIns_225");
  UpdateInfo();
  if (she.bCaptive) UpDateTime();
  UpDateDonate();
  UpDateLog();
}

void Page_Goddess::UpdateInfo() {
  const auto* level = levelRowOf(goddess());
  if (!level) return;
  Img_Title.show(level->ClassName);
  Txt_Lv.show(goddess().Level);
  // The highest level is one that needs no experience or has no next row. Testing for 0 here also
  // protects the next line from dividing by zero. Below the highest level, 50 of 200 fills a
  // quarter of the bar, and anything above 200 is capped at a full bar.
  const bool highest = level->Exp == 0 || !nextLevelRowOf(goddess());
  Img_Exp->setFill(highest ? 1 : std::min(float(goddess().Exp) / float(level->Exp), 1.f));
  Txt_Exp.show(highest ? LanguageManager::GetTextByKey("满级") : formatText("{0}/{1}", goddess().Exp, level->Exp));
  if (const auto* guards = ConfigUtil::mConfigStageData[level->KeeperStage]) Txt_Power.show(guards->Battleforce);
}

// Counts down to the goddess's release, then requests her new state. A countdown that starts at 0 doesn't request it, so the
// minimum is one second.
void Page_Goddess::UpDateTime() {
  const auto* level = levelRowOf(goddess());
  // Whole seconds are counted: 90.7 becomes 90, while 0.4 or a time already past becomes 1.
  const auto left = std::max(std::floor((goddess().FreeTime - UIDataManager::ServerDateTime()).TotalSeconds()), 1.);
  // The slider compares the time left with the level's full imprisonment time. Without a level
  // row, the time left serves as the full time too.
  _time->SetTime(left, {.allTime = level ? level->ImprisonTime : left, .slider = Sld_Free.get()});
}

void Page_Goddess::UpDateDonate() {
  // Fills the same rows from either table. The tables name their effect field differently, so the
  // caller passes a pointer to that member.
  const auto show = [this](const auto& table, auto effect, bool toFree) {
    clanDonationTypeItem.show(
        table, [&](SolGoddessDonate& row, const auto& entry) { row.SetData(entry.Id, entry.ItemCost, entry.*effect, toFree); });
  };
  if (goddess().bCaptive) show(ConfigUtil::mConfigGoddessSaveData, &ConfigGoddessSave::TimeCut, true);
  else show(ConfigUtil::mConfigGoddessIdolizeData, &ConfigGoddessIdolize::GoddessExp, false);
}

void Page_Goddess::UpDateLog() {
  Txt_Log.say(goddess().bCaptive ? "LangLady_12" : "LangLady_11");
  // Sorts a copy, so the order in the shared store doesn't change. Larger gifts come first and
  // equal ones keep their order: 30, 50, 30 becomes 50, 30, 30, numbered from 1.
  auto donors = ClanDataManager::Instance().DonateInfo;
  std::ranges::stable_sort(donors, std::greater(), &CLS_GoddessDonate::Donate);
  Txt_NoLog.setActive(donors.empty());
  LogItem.show(donors, [&](SolGoddessLog& row, const auto& entry, int i) {
    row.Txt_LogNo.show(i + 1);
    row.Txt_LogName->setPlain(entry.PlayerName);
    row.Txt_LogValue.show(entry.Donate);
  });
}

void Page_Goddess::ClickArmy() {
  if (goddess().bCaptive) prompt("圣女被俘无法查看卫队！");
  else openGoddessPage("Page_GoddessArmy");
}

void Page_Goddess::ClickCity() {
  // Leadership is tested first, so an ordinary member gets that message even while the goddess is
  // a prisoner.
  if (!ClanDataManager::isLeader()) prompt("只有诸侯才能更改圣女驻守城池！");
  else if (goddess().bCaptive) prompt("圣女被俘无法更改驻守城池！");
  else MainManager::UI().open("Page_GoddessCity");
}

void Page_Goddess::ClickName() {
  // A tap on the player's own name does nothing; for another goddess, her player data is
  // requested.
  if (goddess().PlayerId != UserDataManagerClient::GetPuid()) GameMsgHandler::GetPlayerData(goddess().PlayerId);
}
