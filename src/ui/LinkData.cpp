/*
 * Turns the "|"-separated link fields of an item's row into one sorted list of LinkData, asking
 * for each link whether the player has it unlocked.
 */
#include "ui/LinkData.h"

#include <algorithm>
#include <string_view>
#include <tuple>

#include "data/tables/items.h"
#include "data/unlocks.h"
#include "engine/format.h"
#include "engine/split.h"
#include "stores/StoryLevelData.h"

namespace {

template <class Take>
void eachLink(std::string_view joined, Take take) {  // calls `take` for each part of "a|b"; "0" means none
  for (const auto link : split(joined, '|'))
    if (!link.empty() && link != "0") take(std::string(link));
}

}  // namespace

std::vector<LinkData> sourcesOf(const ConfigItem& item) {
  std::vector<LinkData> all;
  eachLink(item.SysLink, [&](std::string link) {
    // Must be read before the push_back, which moves the string away.
    const bool open = UIDataManager::IsFunctionLock(link);
    all.push_back({ELinkType::Sys, std::move(link), open});
  });
  eachLink(item.Link, [&](std::string station) {
    const bool open = StoryLevelData::Instance().IsUnlock(parseInt(station).value_or(0));
    all.push_back({ELinkType::Station, std::move(station), open});
  });
  // false sorts before true, and stations sort by number: with only "a" locked, features "a|b" and
  // stations "120|35" become b, 35, 120, a.
  std::ranges::stable_sort(all, {}, [](const LinkData& link) {
    const bool station = link.mType == ELinkType::Station;
    return std::tuple(!link.mUnlock, station, station ? parseInt(link.mLinkId).value_or(0) : 0);
  });
  return all;
}
