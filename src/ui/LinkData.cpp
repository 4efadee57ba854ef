#include "ui/LinkData.h"

#include <algorithm>
#include <string_view>
#include <tuple>

#include "data/tables/items.h"
#include "data/unlocks.h"
#include "engine/format.h"
#include "engine/log.h"

namespace {

template <class Take>
void eachLink(std::string_view joined, Take take) {  // "a|b"; "0" stands for none
  while (!joined.empty()) {
    const auto end = std::min(joined.find('|'), joined.size());
    if (const auto link = joined.substr(0, end); !link.empty() && link != "0") take(std::string(link));
    joined.remove_prefix(std::min(end + 1, joined.size()));
  }
}

}  // namespace

std::vector<LinkData> sourcesOf(const ConfigItem& item) {
  std::vector<LinkData> all;
  eachLink(item.SysLink, [&](std::string link) {
    const bool open = UIDataManager::IsFunctionLock(link);
    all.push_back({ELinkType::Sys, std::move(link), open});
  });
  eachLink(item.Link, [&](std::string station) {
    all.push_back({ELinkType::Station, std::move(station), notBuilt("StoryLevelData.IsUnlock", false)});
  });
  std::ranges::stable_sort(all, {}, [](const LinkData& link) {
    const bool station = link.mType == ELinkType::Station;
    return std::tuple(!link.mUnlock, station, station ? parseInt(link.mLinkId).value_or(0) : 0);
  });
  return all;
}
