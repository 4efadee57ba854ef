/*
 * Loads the list of special activities, shows them as cards, and opens the details of the one that
 * is tapped or linked to. An answer from the server refreshes the cards and any open details, then
 * DoGotoCheck may open a card through the same path as a tap. LoadActivityDetail picks the panel
 * by activity id; three of the panels get their data from a request sent at that moment, the
 * others from the config row's text.
 */
#include "features/activities/special/Page_SpecialActivity.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/screen_state.h"
#include "data/tables/events.h"
#include "data/unlocks.h"
#include "handlers/Acitvity.h"
#include "handlers/King.h"
#include "handlers/Metro.h"
#include "handlers/SeasonCity.h"

static const Screen<Page_SpecialActivity> screen;

namespace {

constexpr int ACTIVITY_ID_PLAY_DES = 1001, ACTIVITY_ID_COUNTY_ATTACK = 1002, ACTIVITY_ID_CHANGAN_SNATCH = 1011,
              ACTIVITY_ID_SEASON_ATTACK = 1013, ACTIVITY_ID_KINGDOM_BATTLE = 1016;

// Maps the tab names used in navigation links to activity ids. A new linkable activity needs an
// entry here.
const OrderedMap<std::string, int> linkTabs{
    {"PlayDes", ACTIVITY_ID_PLAY_DES},    {"JunCheng", ACTIVITY_ID_COUNTY_ATTACK},       {"ChangAn", ACTIVITY_ID_CHANGAN_SNATCH},
    {"SaiJi", ACTIVITY_ID_SEASON_ATTACK}, {"KingdomBattle", ACTIVITY_ID_KINGDOM_BATTLE},
};

void LoadChangAnSnatchInfo() {
  if (!UIDataManager::IsUnlock("Function_Changansnatch", true)) return;
  if (UserDataManagerClient::IsInClan()) MainManager::UI().open("Page_Changansnatch");
  else prompt("ActivityStatus_dec1");
}

}  // namespace

void Page_SpecialActivity::OnLoadedUIObj() {
  // Listens before sending the request, so the answer finds its handler.
  listen([this](const G2C_Acitvity_List& answer) { ReceiveSpecialActivityData(answer); });
  backToCards();
  GameMsgHandler::Send_Acitvity_List(activities::specialEntrance);
}

void Page_SpecialActivity::ReceiveSpecialActivityData(const G2C_Acitvity_List& answer) {
  // The same answer type serves other entrances too, whose lists must not replace this one.
  if (answer.Entrance != activities::specialEntrance) return;
  _activityList = activities::sortedWithoutEnded(activities::special(answer));
  _activityScroll.show(_activityList, [this](SolSpecialActivityItem& card, const auto& activity) {
    // The card keeps its own copy of the activity, because the next answer replaces _activityList.
    card.SetData(activity, [this, activity] { OnActivityItemClick(activity); });
  });
  // Searches the full answer rather than the filtered _activityList, so open details are updated
  // even if their activity has left the cards.
  if (const auto* shown = answer.ListInfo.find(openCard())) Tran_ActivityItem->SetData(*shown);
  DoGotoCheck();
}

void Page_SpecialActivity::DoGotoCheck() {
  // A closed screen must not clear the navigation link, which is meant for the screen that opens next.
  if (!isActive) return;
  // A tab named by the link comes first; without a known one, the card to reopen is used. If the
  // wanted id isn't among the cards, the screen stays on them.
  const auto wanted = linkTabs.get(UIDataManager::takeLink("SpecialActivity").tab, cardToReopen());
  const auto activity = std::ranges::find(_activityList, wanted, &CLS_AcitvityInfo::Id);
  if (activity != _activityList.end()) OnActivityItemClick(*activity);
}

void Page_SpecialActivity::OnActivityItemClick(const CLS_AcitvityInfo& activity) {
  // This activity has a screen of its own, so it returns before the details are shown.
  if (activity.Id == ACTIVITY_ID_CHANGAN_SNATCH) return LoadChangAnSnatchInfo();
  const auto* row = ConfigUtil::mConfigActivityData[activity.Id];
  if (!row) return;
  showDetails(row->Name, activity.Id);
  Tran_ActivityItem->SetData(activity);
  LoadActivityDetail(*row);
}

void Page_SpecialActivity::LoadActivityDetail(const ConfigActivity& activity) {
  switch (activity.ActivityId) {
    case ACTIVITY_ID_PLAY_DES:
      details_.show(Tran_GongScrollArea);
      return Tran_GongScrollArea->CreateGongChengScroll(activity.Desc2);
    // The panel's own listener fills it when the answer arrives; this screen doesn't handle that
    // message.
    case ACTIVITY_ID_COUNTY_ATTACK: details_.show(Tran_CountyAttack); return GameMsgHandler::RequestCountyAttackInfo();
    case ACTIVITY_ID_SEASON_ATTACK:
      details_.show(Tran_SeasonCountyAttack);
      return GameMsgHandler::RequestSeasonCountyAttackInfo();
    case ACTIVITY_ID_KINGDOM_BATTLE: details_.show(Tran_KingdomBattle); return GameMsgHandler::RequestKingdomBattleInfo();
    default: details_.show(Txt_CommonDec); return Txt_CommonDec.say(activity.Desc2);
  }
}
