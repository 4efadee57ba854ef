/*
 * Turns the server's map of bonuses into a flat list of headings and bonuses, and shows one row
 * for each entry. RefreshPersonalBuff() runs for each G2C_Buff_InfoAll and rebuilds the list from
 * scratch.
 */
#include "features/social/profile/BuffList.h"

#include "data/ConfigUtil.h"
#include "data/tables/lord.h"
#include "handlers/Profile.h"

namespace {

// Headings for the values 1 to 5 of ConfigOutBuffChange::InformationType: resources, experience, speed, generals, troop types.
constexpr const char* titles[]{"LangIns20190521_33", "LangIns20190521_34", "LangIns20190521_35", "LangIns20190521_36",
                               "LangIns20190521_37"};

}  // namespace

void BuffList::OnLoadedUIObj() {
  listen([this](const G2C_Buff_InfoAll& answer) { RefreshPersonalBuff(answer); });
}

void BuffList::RefreshPersonalBuff(const G2C_Buff_InfoAll& answer) {
  _dataList.clear();
  for (int type = 1; type <= int(std::size(titles)); ++type) {
    _dataList.push_back({titles[type - 1]});
    for (const auto& [id, value] : answer.DictBuff) {
      const auto* row = ConfigUtil::mConfigOutBuffChangeData[id];
      // Skips ids without a table row and bonuses that the table hides.
      if (row && row->InformationType == type && row->Show != 0) _dataList.push_back({nullptr, id, value});
    }
    // If the last entry is still the heading, no bonus was added for this type. The filler has a
    // null title and id 0, so it goes through showBuff().
    if (_dataList.back().title) _dataList.push_back({});  // shows "none" under a heading without bonuses
  }
  rows.show(_dataList, [](SolPersonalBuffItem& row, const auto& entry) {
    if (entry.title) row.showTitle(entry.title);
    else row.showBuff(entry.id, entry.value);
  });
}
