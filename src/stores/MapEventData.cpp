/*
 * Holds the player's affairs and the bandit groups, and replaces them with the server's answers.
 * Changes to affairs are announced by a message, whereas new bandit data refreshes the world map
 * directly. Each new set of bandit data also restarts a timer for the next request, so the data
 * keeps itself up to date.
 */
#include "stores/MapEventData.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/global_constants.h"
#include "data/level_row.h"
#include "data/server_clock.h"
#include "data/tables/warriors.h"
#include "engine/real_time.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Affairs.h"
#include "handlers/Bandits.h"
#include "rules/affairs.h"

void MapEventData::SendRequestMapEvent() { GameMsgHandler::Send_C2G_GetMapEventsList(); }

void MapEventData::ReceiveMapEvent(const G2C_Affairs_List& answer) {
  mMapEventData = answer.ListAffairs;
  auto current = std::ranges::find(mMapEventData, mCurEvent.AffairsIndex, &CLS_Affairs::AffairsIndex);
  if (current == mMapEventData.end())  // after midnight, the same task can have a new AffairsIndex
    current = std::ranges::find(mMapEventData, mCurEvent.configid, &CLS_Affairs::configid);
  // `mCurEvent` is a copy, so it must be refreshed separately from the list. If neither search
  // finds the task, the old copy stays.
  if (current != mMapEventData.end()) mCurEvent = *current;
  MessageDispatcher::SendMessage(DispatcherName::UI_MapEvent_Updata);
}

void MapEventData::UpdateEvent(const CLS_Affairs& affair) {
  const auto known = std::ranges::find(mMapEventData, affair.AffairsIndex, &CLS_Affairs::AffairsIndex);
  // An affair that isn't in the list yet is not added.
  if (known != mMapEventData.end()) *known = affair;
  if (mCurEvent.AffairsIndex == affair.AffairsIndex) mCurEvent = affair;
  MessageDispatcher::SendMessage(DispatcherName::UI_MapEvent_Updata);
}

int MapEventData::GetMapEvnetTime(std::span<const Warrior> generals, std::span<const std::int32_t> jobs, int time, int minTime) {
  int saved = 0;
  for (std::size_t slot = 0; slot < generals.size(); ++slot) {
    const auto& general = generals[slot];
    const auto* row = general ? ConfigUtil::mConfigWarriorData[general->ConfigId] : nullptr;
    // An empty slot, or a general without a row in the table, saves no time.
    if (!row) continue;
    const auto* training = levelRow(ConfigUtil::mConfigWarriorIntensifyData, general->IntensifyId);
    const bool suits = slot < jobs.size() && jobs[slot] == row->Job;
    saved += rules::secondsSaved(*general, *row, training, suits, UIDataManager::GetGlobalConfigDataList);
  }
  // With `time` 3600, `saved` 3000 and `minTime` 900, the result is 900, not 600.
  return std::max(time - saved, minTime);
}

// --- bandits ------------------------------------------------------------------------------------------------------------

OrderedMap<std::int32_t, CLS_BanditsArmyInfo> MapEventData::GetBanditsDict() const {
  // Filters a copy, because CheckNextUpdate() still needs the beaten groups to calculate when they
  // return.
  auto living = mBanditsInfo.DictBandits;
  living.eraseIf([](const auto& army) { return !army.second.IsAlive; });
  return living;
}

void MapEventData::SetBanditsInfo(const CLS_BanditsInfo& info) {
  mBanditsInfo = info;
  CheckNextUpdate();
  MainManager::WMap().RefreshBanditsInfo();
}

void MapEventData::RefreshBanditsBuy(const G2C_Bandits_Buy& answer) {
  mBanditsInfo.BanditsBuyTimes = answer.BanditsBuyTimes;
  mBanditsInfo.BanditsCount = answer.BanditsCount;
}

void MapEventData::CheckNextUpdate() {
  // Ends the old timer first, so that no outdated request remains if nothing is due now.
  KillCheckNextUpdate();
  const double away = UIDataManager::constant(EGlobalId::匪寇怪物单个刷新间隔秒数);
  std::optional<DateTime> next;
  for (const auto& [uid, army] : mBanditsInfo.DictBandits) {
    if (army.IsAlive && !army.IsFight) continue;
    const auto due = army.IsAlive ? army.TimeOver : DateTime(army.TicksDeath).AddSeconds(away);
    // For the first group, `value_or(due)` compares `due` with itself, so `next` starts with that
    // time.
    next = std::min(due, next.value_or(due));
  }
  if (!next) return;
  const double left = (*next - UIDataManager::ServerDateTime()).TotalSeconds();
  // A time that has already passed counts as 0, so the request then follows after 10 seconds. A
  // fight that ends in 30 seconds leads to a request after 40.
  realTimeDelay(timer_, std::max(left, 0.0) + secondsToSettle, GameMsgHandler::updateBandits);
}
