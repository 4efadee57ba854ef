/*
 * Shows the schedule and owner of the royal city and handles the button that leads to the battle.
 * The schedule comes from global settings, while the contest's actual start and end come from the
 * server's answer. wasRunning_ keeps what was true when that answer arrived, and running() tells
 * what is true now; the click handler compares the two to decide between a jump, a message and a
 * refresh.
 */
#include "features/activities/special/RoyalCityContest.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/server_clock.h"
#include "data/tables/countries.h"
#include "engine/split.h"
#include "engine/ui/plain.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/King.h"

namespace {

using LanguageManager::GetTextByKey;
using Util::StringFormat;

std::string openDate() { return UIDataManager::GetEGlobalData(EGlobalId::王城争夺活动时间); }
// The setting "999" stands for no fixed date; the texts then leave the date out.
bool hasNoDate() { return openDate() == "999"; }

// Returns four clock times: start and end of the contest's first stage, then start and end of its second stage.
std::vector<std::string> hours() {
  const auto all = UIDataManager::GetEGlobalData(EGlobalId::王城争夺开启时间);
  const auto hours = split(all, '|');
  std::vector<std::string> four(hours.begin(), hours.end());
  // Callers index up to 3, so missing times are padded: a setting with only two times yields those
  // two and then "--" twice.
  four.resize(4, "--");
  return four;
}

}  // namespace

void RoyalCityContest::OnLoadedUIObj() {
  setOnClick([this] { ClickBtnGotoBattle(); }, Btn_GotoBattle);
  listen([this](const G2C_King_InfoAcitvity& contest) {
    _data = contest;
    wasRunning_ = running();
    LoadCityInfo();
    LoadLastInfo();
  });
}

bool RoyalCityContest::running() const {
  const auto now = UIDataManager::ServerDateTime();
  // The start belongs to the contest and the end doesn't: at the exact moment of DtKingPvp2End the
  // result is false.
  return _data.InfoTime.DtKingPvp1Start <= now && now < _data.InfoTime.DtKingPvp2End;
}

void RoyalCityContest::LoadCityInfo() {
  const auto times = hours();
  const auto span = [&](std::size_t from, std::size_t to) { return formatText("{0} - {1}", times[from], times[to]); };
  // span(0, 3) runs from the start of the first stage to the end of the second, so it includes the
  // pause.
  Txt_OpenTimeT.show(hasNoDate() ? StringFormat("WangchengZhengduo_3_1", span(0, 3) + " ")
                                 : StringFormat("WangchengZhengduo_3", GetTextByKey(openDate()), span(0, 3)));
  Txt_FirstStageTime.say("WangchengZhengduo_12", span(0, 1));
  Txt_SecondStageTime.say("WangchengZhengduo_14", span(2, 3));
}

void RoyalCityContest::LoadLastInfo() {
  const auto& held = _data.InfoCity;
  const auto* city = ConfigUtil::mConfigCityData.find(held.CityUid);
  const auto undecided = GetTextByKey("WangCheng38");
  Txt_LastCity.say("WangchengZhengduo_16", city ? GetTextByKey(city->Name) : "--");
  // Dereferencing is valid because the listener sets wasRunning_ before it calls this. During the
  // contest the owner may still change, so no name is shown.
  Txt_LastClan.say("WangchengZhengduo_17", *wasRunning_ ? undecided : ui::plain(held.GuildName));
  Txt_LastWinner.say("WangchengZhengduo_18", *wasRunning_ ? undecided : ui::plain(held.LeaderName));
}

void RoyalCityContest::ClickBtnGotoBattle() {
  if (running()) {
    if (const auto* country = ConfigUtil::mConfigCountryData[UIDataManager::GetPlayerCountryId()])
      MainManager::WMap().GotoTheCity(country->Capital);
    return;
  }
  // An empty optional doesn't equal false, so before the first answer there is no message, only
  // the request. The same holds if the contest has ended since the last answer: the request then
  // fetches the new owner.
  if (wasRunning_ == false)
    prompt(hasNoDate() ? "WangchengZhengduo_3_2" : StringFormat("WangchengZhengduo_20", GetTextByKey(openDate()), hours()[0]));
  GameMsgHandler::RequestKingdomBattleInfo();
}
