/*
 * Requests the activities of this screen and rebuilds the cards with each answer. The full list,
 * which includes ended activities, serves to find the one to open or update, while the cards show
 * the sorted list without ended ones. Taps, links and reopening all lead to ChooseActType, which
 * fills the common details and switches the panels for clans and counties.
 */
#include "features/activities/hub/Page_Activity.h"

#include <algorithm>

#include "data/screen_state.h"
#include "data/tables/countries.h"
#include "data/tables/events.h"
#include "handlers/Acitvity.h"
#include "stores/MapCities.h"
#include "ui/GameGotoManager.h"

static const Screen<Page_Activity> screen;

namespace {

constexpr int clanRanking = 1007, counties = 1015;

// Turns the tab name of a link into an activity id. OpenActList takes 0 as no link.
const OrderedMap<std::string, int> linkCodes{{"ZTFK", 1006}, {"DZZB", 1004}, {"WST", 1005}, {"SBJB", 1008}, {"JYS", 1009}};

// Counts the cities of each clan in one pass, then puts the largest count first. Cities held by A,
// B and B give B with 2 and A with 1. The name and country come from the first city found for the
// clan.
std::vector<ClanHoldings> clansByCities() {
  std::vector<ClanHoldings> clans;
  for (const auto& [id, city] : mapCities().DictCity) {
    const auto& holder = city.CityInfoBase;
    // Cities with an id below 1 are left out, so they never form an entry in the ranking.
    if (holder.GuildUid < 1) continue;
    if (const auto known = std::ranges::find(clans, holder.GuildUid, &ClanHoldings::GuildUid); known != clans.end())
      ++known->count;
    else clans.push_back({holder.GuildUid, holder.GuildName, holder.CountryId, 1});
  }
  // Clans with equal counts keep the order in which the pass found them.
  std::ranges::stable_sort(clans, std::greater(), &ClanHoldings::count);
  return clans;
}

}  // namespace

void SolActRankItem::SetData(const ClanHoldings& clan) {
  const auto* country = ConfigUtil::mConfigCountryData.find(clan.CountryId);
  Txt_GuildName->setPlain(clan.GuildName);
  Txt_Country.say(country ? country->Name : "");
  Txt_Total.show(clan.count);
}

void Page_Activity::OnLoadedUIObj() {
  load("LangIns_243", "LangIns_190620_014");
  Tran_CountyActivity.setActive(false);
  setOnClick([] { MainManager::Goto().OnGoTo("Function_SpecialActivity_JunCheng"); }, Btn_CountyDetail);
  // Registered before the request is sent, so that the answer finds its handler.
  listen([this](const G2C_Acitvity_List& answer) { OpenActList(answer); });
  GameMsgHandler::Send_Acitvity_List(activities::hubEntrance);
}

void Page_Activity::OpenActList(const G2C_Acitvity_List& answer) {
  if (answer.Entrance != activities::hubEntrance) return;  // ignores a list that another screen has requested
  const auto all = activities::hubActivities(answer);
  activities_ = activities::sortedWithoutEnded(all);
  ActiveDicScroll.show(activities_, [this](SolSpecialActivityItem& card, const auto& activity) {
    // The handler keeps its own copy of the activity, because the next answer replaces
    // activities_.
    card.SetData(activity, [this, activity] { ChooseActType(activity); });
  });
  // Updates details that are already open. The search uses the full list, so an activity that has
  // just ended is found even though its card is gone.
  if (const auto shown = std::ranges::find(all, openCard(), &CLS_AcitvityInfo::Id); shown != all.end()) showStatus(*shown);

  // A link takes priority over the card to reopen.
  const int linked = linkCodes.get(UIDataManager::takeLink("ComActivity").tab);
  const auto wanted = std::ranges::find(all, linked ? linked : cardToReopen(), &CLS_AcitvityInfo::Id);
  if (wanted == all.end() || !ConfigUtil::mConfigActivityData.ContainsKey(wanted->Id)) return;
  ChooseActType(*wanted);
  cameForDetails_ = linked != 0;
}

void Page_Activity::backToCards() {
  ActivityPage::backToCards();
  Tran_CountyActivity.setActive(false);
}

void Page_Activity::ChooseActType(const CLS_AcitvityInfo& activity) {
  // The row must exist here. OpenActList checks it before calling, and a card without a row gets
  // no click handler.
  const auto& row = *ConfigUtil::mConfigActivityData[activity.Id];
  showDetail({activity.Id, row.Name, row.Desc, row.Desc2, row.Resource});
  showStatus(activity);

  // Both panels are set each time, so that one left from the previous activity disappears.
  Tran_ActRank.setActive(activity.Id == clanRanking);
  Tran_CountyActivity.setActive(activity.Id == counties);
  if (activity.Id == clanRanking) CreateActRankScroll();
  if (activity.Id != counties) return;
  Txt_CommonDec.setActive(false);
  Txt_CountyActivityDes.say(row.Desc2);
  Tran_PreviewAward.show(row.Award);
}

// Tips 1 in the design table overrides the server's state. Otherwise a closed activity gets a
// fixed text, and the others count down to their end.
void Page_Activity::showStatus(const CLS_AcitvityInfo& activity) {
  const auto* row = ConfigUtil::mConfigActivityData.find(activity.Id);
  if (row && row->Tips == 1) status_.say("LangIns_0225_149");
  else if (activity.AcitvityState == EAcitvityState::关闭) status_.say("JZJB_DecTip7");
  else status_.countTo(activity.TimeEnd, "活动已结束");
}

void Page_Activity::CreateActRankScroll() {
  const auto clans = clansByCities();
  ActRankScroll.show(clans, &SolActRankItem::SetData);
}
