/*
 * Answers the questions that the battle screens ask about attempts, unlocked stations, award boxes
 * and recommended generals. The answers combine the progress stored in this object with the config
 * tables and the current season. The object only reads its progress data here; ResertAutumnID
 * clears just the return state. Both kinds of purchase go through one helper, which looks up the
 * price and asks the player before it runs the given action.
 */
#include "features/challenges/AutumnManager.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/next_price.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/tables/warriors.h"
#include "data/unlocks.h"
#include "engine/split.h"
#include "handlers/Station.h"
#include "stores/season.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

namespace {

std::string WarriorNameColor(const ConfigWarrior& general) {
  constexpr int byQuality[]{1, 1, 10, 8, 12, 5};
  // The cast turns a negative quality into a huge number, so one comparison catches both ends.
  // Quality 4 gives colour 12; -1 and 6 give colour 1.
  const int color = std::size_t(general.Quality) < std::size(byQuality) ? byQuality[general.Quality] : 1;
  return TextColorManager::GetHtmlColorStringByIndex(color, LanguageManager::GetTextByKey(general.Name));
}

// The two member pointers choose the limit and the price column, so one function serves both
// purchases. Without a next price, the player sees the limit text and `buy` is dropped. With a
// cost of 20 and a ratio of 10, the question receives 200, the amount and 20.
void offer(const std::string& warning, int bought, std::int32_t ConfigVipPrivilege::* limit, std::int32_t ConfigBuyCost::* column,
           EGlobalId amount, AutumnManager::Action buy) {
  const auto cost = nextPrice(bought, limit, column);
  if (!cost) return prompt(purchaseLimitText("major_station_NotBuyNumber"));
  const int ratio = UIDataManager::constant(EGlobalId::元宝转换金币比例);
  MainManager::UI().ShowPopUpShop({.Text = Util::StringFormat(warning, *cost * ratio, UIDataManager::constant(amount), *cost),
                                   .PopType = ePopUpType::TypeCancelOK,
                                   .OKButtonClick = std::move(buy)});
}

}  // namespace

void AutumnManager::ResertAutumnID() {
  AutumnBattle = false;
  AutumnSetionId = BeatSetionId = UnmatchId = 0;
}

// Without a VIP row, only the bought attempts count.
int AutumnManager::ChallengeTotalCount(std::int32_t section) const {
  const auto* vip = UIDataManager::GetVipPrivilege();
  return (vip ? vip->ChallengeNum : 0) + DictCountBuy.get(section);
}

// Returns true if the station (an enemy army) is unlocked. Most stations are unlocked when the station in the previous table row
// is complete. If `Preposition` is "0", the station is always unlocked.
bool AutumnManager::DangerState(std::int32_t station) const {
  const auto& stations = ConfigUtil::mConfigBarbarianStationData;
  const auto complete = [this](const ConfigBarbarianStation& row) {
    const auto* progress = DangerProgress.find(row.Id);
    // Needs both the id in the list of completed stations and full progress; one of them alone
    // isn't enough.
    return std::ranges::count(DangerBarian, row.Id) > 0 && progress && *progress >= row.TotalProgress;
  };
  const auto* row = stations.find(station);
  if (!row) return false;
  // The first row has no row before it, so `row[-1]` is read only for later rows. The last row
  // also counts as unlocked once it is complete itself.
  return row->Preposition == "0" || (row != stations.begin() && complete(row[-1])) ||
         (row + 1 == stations.end() && complete(*row));
}

const ConfigBarbarianStation* AutumnManager::TryGetBarianState(std::int32_t section) const {
  // A station without a progress entry gets TotalProgress as the default, so it counts as full and
  // is skipped. Only a station with an entry can be returned.
  for (const auto& station : ConfigUtil::mConfigBarbarianStationData)
    if (station.Section == section && DangerProgress.get(station.Id, station.TotalProgress) != station.TotalProgress)
      return &station;
  return nullptr;
}

float AutumnManager::progressOf(const ConfigBarbarianStation& station) const {
  return float(DangerProgress.get(station.Id)) / float(std::max(station.TotalProgress, 1));
}

bool AutumnManager::canOpenBox(const ConfigBarbarianStation& station) const {
  // With a total of 300, progress 299 is enough (0.997). With a total of 100, progress 99 isn't.
  return progressOf(station) > 0.99f && std::ranges::count(BarbarianBox, station.Id) == 0;
}

bool AutumnManager::IsDoubleScore(const ConfigBarbarianSection& config) {
  // Compares whole list entries, so day 1 doesn't match an entry 11.
  return std::ranges::count(split(config.ScoreDay, '|'), std::to_string(season::info().SeasonDay)) > 0;
}

std::vector<std::string> AutumnManager::ToGetWarrior(const ConfigBarbarianStation& station) {
  constexpr int cycle = 4;
  const auto bySeason = split(station.Recommend, '|');
  // The recommendations repeat every four seasons: seasons 1 and 5 use the first group, season 6
  // the second. Season 0 is treated like season 1.
  const auto now = std::size_t(std::max(season::info().SeasonNum - 1, 0) % cycle);
  std::vector<std::string> names;
  if (now < bySeason.size())
    for (const int id : splitInts(bySeason[now], '_'))
      if (const auto* general = ConfigUtil::mConfigWarriorData[id]) names.push_back(WarriorNameColor(*general));
  return names;
}

std::string AutumnManager::NameDifficulty(int difficulty) {
  if (difficulty < 1 || difficulty > 8) return "";
  // Difficulty 1 gives the key AutumnCompete_09, and difficulty 8 gives AutumnCompete_16.
  return LanguageManager::GetTextByKey(fmt::format("AutumnCompete_{:02}", 8 + difficulty));
}

void AutumnManager::BuyAtkCount(const std::string& warning, int Count, Action Callaction) {
  offer(warning, Count, &ConfigVipPrivilege::SectionBuyNumber, &ConfigBuyCost::SectionCost, EGlobalId::dungeon_Buy_OneCount,
        std::move(Callaction));
}

void AutumnManager::BuyBaetAreaCount(const std::string& warning, int Count, Action Callaction) {
  offer(warning, Count, &ConfigVipPrivilege::ChallengeBuyNum, &ConfigBuyCost::ChallengeCost, EGlobalId::挑战副本单次购买获得次数,
        std::move(Callaction));
}

void AutumnManager::offerStamina() {
  BuyAtkCount("BuySpirit_001", lordMisc().SpiritInfo.SpiritBuyCount, [] { GameMsgHandler::Send_C2G_Station_BuySpirit(); });
}
