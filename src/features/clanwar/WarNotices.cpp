/*
 * Holds up to ten notices with the position of the visible one, and builds the text for it.
 * Dismissed notices go to ClanDataManager, so they stay hidden when a new object is built from a
 * fresh log. Callers must check empty() before they ask for the text or the city or dismiss a
 * notice, because these read the visible notice and throw if there is none.
 */
#include "features/clanwar/WarNotices.h"

#include <algorithm>

#include "app/Util.h"
#include "data/lord.h"
#include "engine/ui/plain.h"
#include "features/clan/clan_rules.h"
#include "stores/ClanDataManager.h"

// Stores whole notices, because two of them can have the same time.
static std::vector<CLS_GameLog>& dismissed() { return ClanDataManager::Instance().RefuseLogs; }

static constexpr std::size_t mostNotices = 10;

WarNotices::WarNotices(std::vector<CLS_GameLog> log) : clanlog(std::move(log)) {
  // The log is cut before dismissed notices are removed, so older ones don't move up: 12 notices
  // with 2 of the first ten dismissed leave 8.
  if (clanlog.size() > mostNotices) clanlog.resize(mostNotices);
  std::erase_if(clanlog, [](const CLS_GameLog& notice) { return std::ranges::count(dismissed(), notice) > 0; });
}

std::string WarNotices::text() const {
  using enum EGameLogType;
  // The unchanged name is kept for the comparison with the player's own name below; the texts use
  // the plain form.
  const auto name = clan::argument(shown(), 0), lord = ui::plain(name), place = clan::cityName(city());
  switch (shown().GameLogType) {
    case 城池战斗集结: return Util::StringFormat("JunQing_info5", lord, place);
    case 正在进攻:
      if (::lord().Name == name) return LanguageManager::GetTextByKey("군주님의 부대가 목적지에 도착하여 공격을 하고 있습니다. ");
      return Util::StringFormat("JunQing_info1", lord, place);
    case 正在被进攻: return Util::StringFormat("JunQing_info3", place, lord);
    case 城池攻破: return Util::StringFormat("JunQing_info2", lord, place);
    case 城池被攻破: return Util::StringFormat("JunQing_info4", place, lord);
    default: return "";
  }
}

std::string WarNotices::counter() const { return formatText("({0}/{1})", nowPan + 1, clanlog.size()); }

// An argument that isn't a number gives city 0.
std::int32_t WarNotices::city() const { return parseInt(clan::argument(shown(), 2)).value_or(0); }

// The lower limit is applied last, so an empty list gives 0 and not -1. The cast to int is needed
// because an unsigned size of 0 minus 1 would wrap round.
void WarNotices::turn(int pages) { nowPan = std::max(std::min(nowPan + pages, int(clanlog.size()) - 1), 0); }

void WarNotices::turnToSame(const WarNotices& read) {
  if (read.empty() || clanlog.empty()) return;
  if (std::ranges::count(clanlog, read.shown()) == 0) {
    // Makes room by dropping the last notice, so the limit of ten still holds.
    if (clanlog.size() == mostNotices) clanlog.pop_back();
    clanlog.push_back(read.shown());
  }
  nowPan = int(std::ranges::find(clanlog, read.shown()) - clanlog.begin());
}

void WarNotices::dismiss() {
  // The notice must be stored before it is erased, because shown() reads it from the list.
  dismissed().push_back(shown());
  clanlog.erase(clanlog.begin() + nowPan);
  // Only brings the position back into range: after the last of 5 notices is dismissed, index 4
  // becomes 3. Elsewhere the next notice takes the same place.
  turn(0);
}
