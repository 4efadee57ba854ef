/*
 * Runs the event screen as a small state machine driven by server answers. A tap on a tab leads to
 * MainTogClick(), which checks the sign-up, requests data and leaves it to the Receive methods to
 * open most panels. `info` is the shared state: it decides which tabs are locked, what the main
 * button does and whether a view of the war zone may open. After a battle, fight() reopens the
 * screen and passes the wanted view to refresh().
 */
#include "features/changan/Page_Changansnatch.h"

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "features/buildings/CityManager.h"
#include "handlers/Bank.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"

static const Screen<Page_Changansnatch> screen;

using enum SnatchType;
using LanguageManager::GetTextByKey;

namespace {

struct Tab {
  SnatchType view;
  const char* title;
};
// The order must match `tabs_` and, for the first three entries, `tabPanels_`. The country ranking
// has no panel there, so MainTogClick() tests for it before it uses the index.
constexpr std::array<Tab, 4> tabs{
    {{Main, "LangIns_252"}, {Eliminatebandits, "LangIns_268"}, {Ranking, "LangIns_253"}, {CountryRanking, "LangIns_254"}}};

constexpr const char* notSignedUp = "소속되있는 세력이 이벤트에 참가 신청을 하지 않았습니다 ";

// `end` selects the time at which the phase is over, and `prefix` is the text in front of the
// countdown to it.
struct Phase {
  DateTime CLS_BankTimeConf::* end;
  const char* prefix;
};
// the event's phases, in the order of EBankState
constexpr std::array<Phase, 5> phases{{{&CLS_BankTimeConf::TimeVersionStart, "ChangAn_newtips9"},
                                       {&CLS_BankTimeConf::TimeSignIn, "ChangAn_newtips10"},
                                       {&CLS_BankTimeConf::TimeBegin, "ChangAn_newtips11"},
                                       {&CLS_BankTimeConf::TimeEnd, "ChangAn_newtips12"},
                                       {&CLS_BankTimeConf::TimeVersionEnd, "ChangAn_newtips14"}}};

}  // namespace

// Changes only the look. The toggle still reacts to taps, and MainTogClick() turns them down with
// a message.
void SnatchTab::lock(bool locked) {
  Img_Lock.setActive(locked);
  Txt_name->setColor(locked ? Color{128, 128, 128} : Color::white);
}

// The last callback runs after the battle, when the page that started it may be gone. It therefore
// captures just `view`, goes back to the city and opens the screen anew.
void Page_Changansnatch::fight(ETeamType team, std::function<void()> begin, SnatchType view) {
  MainManager::OpenUI().OpenPreBattle(team, std::move(begin), [view] {
    MainManager::City().EnterCityScene(MainManager::City().cityType, [view] {
      MainManager::UI().open<Page_Changansnatch>();
      MainManager::UI().refreshUI<Page_Changansnatch>(view);
    });
  });
}

void Page_Changansnatch::OnLoadedUIObj() {
  listen(&Page_Changansnatch::Receive_G2C_Bank_Info);
  listen(&Page_Changansnatch::ReceiveG2C_Bank_Top);
  listen(&Page_Changansnatch::ReceiveG2C_Bank_TopCountry);
  listen(&Page_Changansnatch::ReceiveG2C_Bank_WarZone);
  // Signing up changes the button and the tab locks, so the event data is requested again.
  listen<G2C_Bank_SignIn>([] { GameMsgHandler::SendBankInfo(); });
  for (const auto& tab : tabs_) setOnClick([this] { MainTogClick(); }, tab);
  setOnClick([this] { Btn_ParticipateInActivitiesClick(); }, Tran_remainingtime->Btn_ParticipateInActivities);
  const auto explain = [this](const Button& help, SnatchRankingType ranking) {
    // Copies `ranking`, because the parameter no longer exists when the button is tapped.
    setOnClick([=, this] { Tran_RankingAWard->show(ranking); }, help);
  };
  explain(Tran_qbzxRanking->Btn_qbzxRankingHelp, SnatchRankingType::ShiLi);
  explain(Tran_qbzxRanking->Btn_qbzxPersonageRankingHelp, SnatchRankingType::GeRen);
  explain(Tran_CountryRanking->Btn_NationalRankingsHelp, SnatchRankingType::GuoJia);

  ShowTitle(*Tran_title, "252", [this] { TitleBack(); }, [] { Page_help::Open("901060"); }, closer());
  SetNameIconAndDec();
  // This also sends the first request for the event data, because `hasInfo_` is still false.
  OpenInterface(Main);
}

// --- views --------------------------------------------------------------------------------------------------------------

// Returns to a view after a battle. The views of the war zone open only after the next G2C_Bank_Info, because the war may have
// ended.
void Page_Changansnatch::refresh(const SnatchType& view) {
  if (view == Main || view == Eliminatebandits) OpenInterface(view);
  else pendingView_ = view;
}

void Page_Changansnatch::OpenInterface(SnatchType view) {
  if (view == Main || view == Eliminatebandits) {
    DefaultShow();
    tabs_[view == Main ? 0 : 1]->toggle().setOn(true);
    MainTogClick();
  } else if (view == ActivityDmg || view == treasury) {
    // Only sets the scroll position, 1 for the treasury and 0 for the strongholds. The view itself
    // opens in ReceiveG2C_Bank_WarZone().
    Tran_TreasureTheDefenders->scrollTo(view == treasury ? 1 : 0);
    GameMsgHandler::SendBankWarZone();
  }
}

void Page_Changansnatch::MainTogClick() {
  // Before the first answer the sign-up state is unknown, so the tap isn't refused yet;
  // Receive_G2C_Bank_Info() calls this method again for that case.
  if (hasInfo_ && !SnatchData::Instance().SnatchIsSignUp && !tabs_[0]->toggle().on()) {
    prompt(notSignedUp);
    tabs_[0]->toggle().setOn(true);
  }
  // Takes the first toggle that is on, so after the refusal above the first tab wins.
  const auto chosen = std::ranges::find_if(tabs_, [](const auto& tab) { return tab->toggle().on(); });
  if (chosen == tabs_.end()) return;
  const auto index = std::size_t(chosen - tabs_.begin());
  const auto& tab = tabs[index];
  // Hides the other tab's panel, because the server may refuse the content of this one.
  if (tab.view == CountryRanking || !tabPanels_[index].node().activeSelf()) tabPanels_.hide();
  ShowTitle(*Tran_title, tab.title);
  // Sends nothing else yet, even for a ranking tab. The first answer repeats the call with
  // `hasInfo_` set.
  if (!hasInfo_) return GameMsgHandler::SendBankInfo();  // only the answer tells whether the clan has signed up
  if (tab.view == Ranking) return Tran_qbzxRanking->RankingTogClick();
  if (tab.view == CountryRanking) return GameMsgHandler::SendBanktopCountry();
  showInfo();  // until the answer arrives
  GameMsgHandler::SendBankInfo();
}

// Returns to the main view and closes whatever lies over it, but leaves the choice of the tab to
// the caller.
void Page_Changansnatch::DefaultShow() {
  views_.replace(Tran_Changansnatch);
  Tran_SelectAtkArea.setActive(false);
  Tran_RankingAWard.setActive(false);
  Tran_CountryRanking->closeWindow();
  Tran_TreasureTheDefenders->closeWindows();
}

// Goes back one level per tap: first an open window of the war zone, then the view, and finally
// the whole screen.
void Page_Changansnatch::TitleBack() {
  if (Tran_TreasureTheDefenders->closeWindows()) return;
  if (!Tran_Changansnatch->activeSelf()) OpenInterface(Main);
  else MainManager::UI().CloseUI(*this);
}

// --- header -------------------------------------------------------------------------------------------------------------

void Page_Changansnatch::SetNameIconAndDec() {
  const auto* event = ConfigUtil::mConfigBankMainData[1];
  if (!event) return;
  Img_iconbg.show(event->Resource);
  Txt_iconname1.say(event->Name);
  Txt_iconname2.say(event->Desc);
}

void Page_Changansnatch::OpenTimeLimit() {
  const auto& times = info.BankTimeConf;
  // Guards the index into `phases`. A negative state becomes a huge number in the cast and is
  // caught too.
  if (std::size_t(times.BankState) >= phases.size()) return Txt_iconname3.say("");
  const auto& phase = phases[std::size_t(times.BankState)];
  std::function<void()> over;
  // Only this state replaces the countdown with a closing text; in the others `over` stays empty.
  if (times.BankState == EBankState::已结束) over = [this] { Txt_iconname3.say("tower_ActiveFinish"); };
  // At least one second, because a countdown that starts at 0 doesn't request new data for the screen when it ends.
  const auto left = UIDataManager::secondsUntil(times.*phase.end);
  Txt_iconname3.count(std::max<std::int64_t>(left, 1), {.prefix = phase.prefix, .type = TimeState::HH_MM_SS, .words = false},
                      over);
}

void Page_Changansnatch::Btn_ParticipateInActivitiesClick() {
  constexpr int leader = 100;
  // The same button has two jobs. While fights are possible it leads to the war zone, which needs
  // a signed-up clan and a minimum level; otherwise it starts the sign-up.
  if (info.IsCanFight) {
    if (!info.IsSignUp) return prompt(notSignedUp);
    const int level = UIDataManager::constant(EGlobalId::钱庄活动最低参与等级);
    if (UserDataManagerClient::GetUserLevel() < level)
      return prompt(formatText(GetTextByKey("{0}레벨이 부족합니다. 먼저 레벨을 올려주세요!"), level));
    return OpenInterface(ActivityDmg);
  }
  // The order decides which reason the player reads: a member of a clan that has signed up learns
  // that, not that he lacks the leader's office.
  if (info.IsSignUp) return prompt("ChangAn_newtips13");
  if (info.BankTimeConf.BankState != EBankState::报名阶段) return prompt("当前不在报名时间内");
  if (lord().GuildOffice != leader) return prompt("LangIns_0306_21");
  Tran_SelectAtkArea->show();
}

// --- answers ------------------------------------------------------------------------------------------------------------

// Shows `info` in the open tab, unless the tab contains a ranking.
void Page_Changansnatch::showInfo() {
  // Goes by the toggles and not by the request, so an answer that arrives after a change of tabs
  // fills the tab that is open now.
  if (tabs_[0]->toggle().on()) {
    tabPanels_.show(Tran_remainingtime);
    Tran_remainingtime->show(info);
  } else if (tabs_[1]->toggle().on()) {
    tabPanels_.show(Tran_Eliminatebandits);
    Tran_Eliminatebandits->show(info);
  }
}

// Stores and shows the new data. If the war has ended, closes the view of the war zone.
void Page_Changansnatch::Receive_G2C_Bank_Info(const G2C_Bank_Info& answer) {
  info = answer.BankInfo;
  // `exchange` returns the old value, so `isFirst` is true for one answer only.
  const bool isFirst = !std::exchange(hasInfo_, true);
  if (!info.IsCanFight && Tran_TreasureTheDefenders.node().active()) DefaultShow();
  showInfo();
  OpenTimeLimit();
  // Starts at 1, because the first tab holds the sign-up button and must stay usable.
  for (std::size_t i = 1; i < tabs_.size(); ++i) tabs_[i]->lock(!info.IsSignUp);
  // Without `isFirst` this would loop: on the bandits tab MainTogClick() sends another request,
  // whose answer arrives here again.
  if (isFirst && !tabs_[0]->toggle().on()) MainTogClick();  // the player has chosen this tab while there was no data
  // Empties `pendingView_` even if fighting is no longer possible, so that a later answer can't
  // open an outdated view.
  if (const auto view = std::exchange(pendingView_, {}); view && info.IsCanFight) OpenInterface(*view);
}

void Page_Changansnatch::ReceiveG2C_Bank_Top(const G2C_Bank_Top& answer) {
  tabPanels_.show(Tran_qbzxRanking);
  Tran_qbzxRanking->show(answer);
}

void Page_Changansnatch::ReceiveG2C_Bank_TopCountry(const G2C_Bank_TopCountry& answer) {
  views_.show(Tran_CountryRanking);
  Tran_CountryRanking->show(answer.ListTop);
}

void Page_Changansnatch::ReceiveG2C_Bank_WarZone(const G2C_Bank_WarZone& answer) {
  views_.show(Tran_TreasureTheDefenders);
  Tran_TreasureTheDefenders->show(answer);
}
