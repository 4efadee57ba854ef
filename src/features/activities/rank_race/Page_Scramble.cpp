/*
 * Builds the tabs from the design table at once, but shows an event only after the server has
 * answered. The records then lie in ScrambleManager, and each answer refreshes the tabs, the red
 * dots and the selected event. Every selection ends in select(), which shows either the panel for
 * clans or the one for players. Until then _selectedActivityId is 0, which tabTapped takes as a
 * sign that there is no data.
 */
#include "features/activities/rank_race/Page_Scramble.h"

#include <algorithm>

#include "app/UTLog.h"
#include "data/UserDataManagerClient.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "engine/split.h"
#include "handlers/AcitvityRank.h"
#include "stores/ScrambleManager.h"
#include "ui/GameGotoManager.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Scramble> screen;

namespace {

using enum EActivityRankType;

// Where a tap on the player's rank leads. The clan event 势力排行 has no entry, so the tap does
// nothing there.
const OrderedMap<EActivityRankType, std::string> rankings{
    {玩家战力, "Function_Rank_Player_PlayerScore"}, {武将战力, "Function_Rank_Hero_HeroScores"},
    {演武排名, "FieldBuild_battle_activity_rank"},  {武器评分, "Function_Rank_Equip_Weapon"},
    {铠甲评分, "Function_Rank_Equip_Armor"},        {头盔评分, "Function_Rank_Equip_Helmet"},
    {战靴评分, "Function_Rank_Equip_Boot"},
};

}  // namespace

void Page_Scramble::OnLoadedUIObj() {
  auto all = ConfigUtil::mConfigActivityRankData.rows();
  // Rows with the same Oder keep their order from the table.
  std::ranges::stable_sort(all, {}, &ConfigActivityRank::Oder);
  mBoonsItemList.show(all, [&](SolBoonsTitle& tab, const auto& entry) {
    tab.Init(*entry);
    setOnClick([this, id = tab.mConfigId] { tabTapped(id); }, tab.node());
  });
  ShowTitle(*Tran_title, "Chongbang_22", {}, {}, closer());
  setOnClick(
      [this] {
        // Reads the selected event at the time of the tap, so one handler serves all tabs.
        if (const auto* link = rankings.find(EActivityRankType(_selectedActivityId))) MainManager::Goto().OnGoTo(*link);
      },
      Txt_LeftRank);
  // Hidden until select() has an event to show.
  for (Node* panel : {&*Tran_ui_r, &Tran_Info.node(), &Tran_ClanRank.node()}) panel->setActive(false);

  listen<G2C_AcitvityRank_List>([this] { receiveRaces(); });
  listen<G2C_AcitvityRank_TaskAwardGet>([this] { showRedDots(); });
  GameMsgHandler::Send_ScrambleStrategy();
}

void Page_Scramble::receiveRaces() {
  const auto& running = ScrambleManager::Instance().m_ConfigActivityRank;
  // Such an id has no tab, because the tabs come from the table, so it is only logged.
  for (const auto& [id, record] : running)
    if (!ConfigUtil::mConfigActivityRankData.ContainsKey(id)) UTLog::Warn("缺失活动Id{}", id);
  mBoonsItemList.each([&](SolBoonsTitle& tab) {
    if (running.contains(tab.mConfigId)) tab.LoadScrambleState();
  });
  showRedDots();
  // Holds the tab from the last selection, or one tapped before the data came. With 0, the event
  // 玩家战力 is selected.
  const auto chosen = chosenTab<std::int32_t>(*this);
  select(chosen ? chosen : int(玩家战力));
}

void Page_Scramble::showRedDots() {
  mBoonsItemList.each([](SolBoonsTitle& tab) {
    // The dot needs a record, an award that hasn't been taken, and enough progress: if
    // RankTaskArgs is 100, a TaskScale of 100 shows it and 99 doesn't. The clan event never gets
    // one. Every tab is set again, so a dot goes away once its award is taken.
    const auto* record = ScrambleManager::Instance().m_ConfigActivityRank.find(tab.mConfigId);
    tab.RedActivityRankHot(record && tab.mConfigId != int(势力排行) && !record->TaskGet &&
                           record->TaskScale >= ConfigUtil::mConfigActivityRankData[tab.mConfigId]->RankTaskArgs);
  });
}

void Page_Scramble::tabTapped(std::int32_t id) {
  if (_selectedActivityId != 0) return select(id);
  // Only remembers the tap. receiveRaces selects this tab when the answer arrives.
  chosenTab<std::int32_t>(*this) = id;
  // There is no data yet. Requests it again, because the server may have refused the first request.
  GameMsgHandler::Send_ScrambleStrategy();
}

void Page_Scramble::select(std::int32_t id) {
  // An id without a row leaves the previous selection in place.
  const auto* race = ConfigUtil::mConfigActivityRankData.find(id);
  if (!race) return UTLog::Warn("冲榜活动配置表配置错误，缺少 mConfigId : {}", id);
  // Both must change together: showRank and the rank link read the member, while receiveRaces
  // reads chosenTab to keep the same tab after a new answer. This has to come before showRank.
  _selectedActivityId = chosenTab<std::int32_t>(*this) = id;
  mBoonsItemList.each([id](SolBoonsTitle& tab) { tab.SetSelect(id); });

  Tran_ui_r.setActive(true);
  Img_LongGp.show(race->BGResource);
  // Without exactly two names, the pictures aren't changed.
  if (const auto pictures = split(race->Resource, '|'); pictures.size() == 2) {
    Img_bgl.show(pictures[0]);
    Img_bgr.show(pictures[1]);
  }
  Txt_Des.say(race->Desc);
  const auto record = races::recordOf(id);
  showRank(record);
  ShowTimeLimit(record);

  const bool ofClans = id == int(势力排行);
  Tran_Info.setActive(!ofClans);
  Tran_ClanRank.setActive(ofClans);
  // The clans aren't part of the event's record, so they are requested with each selection.
  // ClanRace listens for the answer and fills its own rows.
  if (ofClans) GameMsgHandler::Send_C2G_Guild_ListTop();
  else Tran_Info->show(*race);
}

void Page_Scramble::showRank(const CLS_AcitvityRank_Info& record) {
  const bool ofClans = _selectedActivityId == int(势力排行);
  Txt_LeftRankName.say(ofClans ? "ZuiQiangShiLi_8" : "Chongbang_09");
  // A player outside a clan gets a separate text in the clan event. Otherwise a rank of 0 or less
  // is shown as unranked.
  if (ofClans && !UserDataManagerClient::IsInClan()) Txt_LeftRank.say("ZuiQiangShiLi_7");
  else Txt_LeftRank.say(record.MyRank > 0 ? std::to_string(record.MyRank) : "ZuiQiangShiLi_6");
}

void Page_Scramble::ShowTimeLimit(const CLS_AcitvityRank_Info& record) {
  // The earlier of the two times decides: if TimeEnd is 10:00 and TimeGetEnd is 12:00, the fixed
  // text appears for any time after 10:00.
  if (UIDataManager::ServerDateTime() > std::min(record.TimeEnd, record.TimeGetEnd)) Txt_TimeDrop.say("Chongbang_21");
  else Txt_TimeDrop.countTo(record.TimeEnd, {.prefix = "LangEvents_01", .showZero = false});
}
