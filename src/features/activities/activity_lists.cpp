/*
 * Joins the server's activities with the design table to build the list of each screen. A row's
 * Display and Enter decide where it is listed, and the server clock helps to tell upcoming
 * activities from ended ones.
 */
#include "features/activities/activity_lists.h"

#include <algorithm>

#include "data/server_clock.h"
#include "data/tables/events.h"

namespace {

bool listedAt(int entrance, const ConfigActivity& row) { return row.Display == 1 && row.Enter == entrance; }

}  // namespace

EActivityState activities::stateOf(const CLS_AcitvityInfo& activity) {
  using enum EActivityState;
  switch (activity.AcitvityState) {
    case EAcitvityState::永久开启: return Permanent;
    case EAcitvityState::开启: return Opening;
    // The server's closed state covers the time before the start as well as after the end, so the
    // opening time decides.
    case EAcitvityState::关闭: return UIDataManager::ServerDateTime() < activity.TimeOpen ? WillOpen : Closed;
  }
  return Closed;
}

activities::List activities::hubActivities(const G2C_Acitvity_List& answer) {
  List all;
  // An activity without a design row is kept. A row excludes it only if it is hidden or belongs to
  // another entrance.
  for (const auto& [id, activity] : answer.ListInfo)
    if (const auto* row = ConfigUtil::mConfigActivityData.find(activity.Id); !row || listedAt(hubEntrance, *row))
      all.push_back(activity);
  // The added entries end at the current server time, so a countdown to that end is already over.
  for (const auto& row : ConfigUtil::mConfigActivityData)
    if (listedAt(hubEntrance, row) && !std::ranges::count(all, row.ActivityId, &CLS_AcitvityInfo::Id))
      all.push_back({.Id = row.ActivityId, .TimeEnd = UIDataManager::ServerDateTime()});
  return all;
}

activities::List activities::special(const G2C_Acitvity_List& answer) {
  List all;
  // Follows the order of the table, and needs both a row and a server record.
  for (const auto& row : ConfigUtil::mConfigActivityData)
    if (const auto* activity = answer.ListInfo.find(row.ActivityId); activity && listedAt(specialEntrance, row))
      all.push_back(*activity);
  return all;
}

activities::List activities::sortedWithoutEnded(List all) {
  const auto closed = [](const CLS_AcitvityInfo& each) { return each.AcitvityState == EAcitvityState::关闭; };
  std::erase_if(all, [&](const auto& each) { return closed(each) && stateOf(each) != EActivityState::WillOpen; });
  // Tuples compare from left to right and false sorts before true: open activities come first,
  // then higher state values, then lower ids.
  std::ranges::sort(all, {}, [&](const auto& each) { return std::tuple(closed(each), -int(each.AcitvityState), each.Id); });
  return all;
}
