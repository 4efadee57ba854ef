/*
 * Turns table rows and protocol data into texts, text keys and small results for the screens. The
 * functions keep nothing between calls and do not change the data they get. Where a row or value
 * is missing, they mostly return an empty text or a fallback. LevelProgress, Impeaching and
 * Liveness calculate their fields once from the data passed in, so they must be made again when
 * that data changes.
 */
#include "features/clan/clan_rules.h"

#include "app/Util.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/row_name.h"
#include "data/server_clock.h"
#include "data/tables/clans.h"
#include "data/tables/countries.h"
#include "engine/utf8.h"

using LanguageManager::GetTextByKey;

std::string clan::stateName(std::int32_t state) { return nameOf(ConfigUtil::mConfigStateData[state]); }
std::string clan::cityName(std::int32_t city) { return nameOf(ConfigUtil::mConfigCityData[city]); }

// The name is the governor's own and is returned unchanged; only the fallback is translated.
std::string clan::governorName(const std::string& governor) {
  return governor.empty() ? LanguageManager::GetTextByKey("无太守") : governor;
}

std::string clan::capitalName(const CLS_GuildInfoDetails& details) {
  return details.CapitalCity ? cityName(details.CapitalCity) : GetTextByKey("LangGuild_17");
}

std::string clan::officeName(std::int32_t office) {
  switch (EGuildOffice(office)) {
    case EGuildOffice::平民: return GetTextByKey("LangIns_pub_01");
    case EGuildOffice::成员: return GetTextByKey("LangIns_pub_08");
    case EGuildOffice::太守: return GetTextByKey("LangIns_pub_02");
    case EGuildOffice::诸侯: return GetTextByKey("LangIns_pub_03");
  }
  return "";
}

std::string clan::memberCount(const CLS_CountInfo& count) { return formatText("{0}/{1}", count.Value, count.Limit); }

std::string clan::argument(const CLS_GameLog& log, std::size_t index) { return index < log.Args.size() ? log.Args[index] : ""; }

// Returns a single bonus, the first above 0 in the order of the list. A science with both Def and
// Army shows only Def.
std::string clan::bonusOf(const ConfigCityScience& science) {
  const std::pair<double, const char*> bonuses[]{{science.Atk, "LangIns_pub_13"},
                                                 {science.Def, "LangIns_pub_09"},
                                                 {science.Inte, "LangIns_pub_10"},
                                                 {science.Break, "LangIns_pub_11"},
                                                 {science.Army, "LangIns_pub_12"}};
  for (const auto& [value, key] : bonuses)
    if (value > 0) return Util::StringFormat(key, value);
  return GetTextByKey("LangGuildAcademy_05");
}

// A last login of 0 means that the player is online now. Otherwise the first unit that is not 0 is
// shown alone: 26 hours gives 1 and the word for days. Less than a second gives an empty text.
std::string clan::presenceText(const CLS_PubPlayerBase& player, const PresenceWords& words) {
  if (player.TickTimeLastLogin == 0) return GetTextByKey(words.online);
  // The absolute value keeps the span positive if the login time is slightly ahead of the server's
  // clock.
  const TimeSpan span{std::abs(UIDataManager::ServerDateTime().Ticks - player.TickTimeLastLogin)};
  const std::pair<int, const char*> parts[]{
      {span.Days(), words.days}, {span.Hours(), words.hours}, {span.Minutes(), words.minutes}, {span.Seconds(), words.seconds}};
  for (const auto& [count, unit] : parts)
    if (count > 0) return std::to_string(count) + GetTextByKey(unit);
  return "";
}

const char* clan::presenceIcon(const CLS_PubPlayerBase& player) {
  return player.TickTimeLastLogin == 0 ? "ui_sl_icon_ren" : "ui_sl_icon_renhui";
}

// The name's length is limited. Characters up to 0xFF (such as Latin letters) count as 1, characters up to 0xFFFF (such as most
// Chinese ones) as 2, and others (such as most emoji) as 4.
const char* clan::nameError(const std::string& name) {
  if (utf8::isBlank(name)) return "LangIns_282";
  int weight = 0;
  for (const auto letter : utf8::decode(name)) weight += letter > 0xFFFF ? 4 : letter > 0xFF ? 2 : 1;
  // The limit is a text in the global data. If it is not a number, no limit applies. A weight
  // equal to the limit is still allowed: two Latin letters and one Chinese character weigh 4 and
  // fit a limit of 4.
  const auto limit = parseInt(UIDataManager::GetEGlobalData(EGlobalId::势力名称长度限制最长));
  return limit && weight > *limit ? "LangIns_283" : nullptr;
}

std::vector<CLS_GuildInfoBase> clan::FilTrateTheSameCountryforce(std::vector<CLS_GuildInfoBase> clans) {
  const auto own = UIDataManager::GetPlayerCountryId();
  std::erase_if(clans,
                [own](const CLS_GuildInfoBase& clan) { return UIDataManager::GetCountryIDByStateId(clan.StateId) != own; });
  return clans;
}

// The exp in a level's row is the total at which that level ends, so the row before gives the
// start. With 100 for level 1, 250 for level 2 and a clan of level 2 with 130, gained is 30 and
// needed is 150. A missing row counts as 0, which gives level 1 its start when there is no row for
// level 0.
clan::LevelProgress::LevelProgress(const CLS_GuildInfoDetails& details) {
  const auto endOf = [](std::int32_t level) {
    const auto* row = ConfigUtil::mConfigForceLevelData.find(level);
    return row ? row->exp : 0;
  };
  const auto begin = endOf(details.Level - 1), end = endOf(details.Level);
  // The level is the last one if its row has no exp or no row follows. needed is then set to
  // gained, so the bar is full.
  last = end == 0 || !ConfigUtil::mConfigForceLevelData.find(details.Level + 1);
  gained = details.Exp - begin;
  needed = last ? gained : end - begin;
}

// If needed is 0 the result is 1, which also avoids a division by 0. The clamp keeps the bar in
// range when Exp lies outside the level.
float clan::LevelProgress::share() const { return needed > 0 ? std::clamp(float(gained) / float(needed), 0.0f, 1.0f) : 1; }
std::string clan::LevelProgress::numbers() const { return formatText("{0}/{1}", gained, needed); }
std::string clan::LevelProgress::text() const { return last ? GetTextByKey("LangIns_183") : numbers(); }

// Decides what one member can do, and the order of the tests matters. Suppose 5 began a vote
// against leader 3 and is in the list: 5 gets Nothing, and 7 gets Second until he supports it,
// then Seconded.
clan::Impeaching clan::Impeaching::seenBy(std::int64_t member, const CLS_GuildImpeachInfo& info) {
  using enum EGuildImpeachState;
  // The vote has succeeded once the member who began it is the leader.
  const bool succeeded = info.ImpeachPuid == info.LeaderPuid, began = info.ImpeachPuid == member;
  const bool supports = std::ranges::count(info.ListImpeachPuid, member) > 0;
  const bool running = info.ImpeachState == 弹劾中 && !succeeded;
  if (info.ImpeachState == 不可弹劾) return {Offer::Barred, false};
  if (info.ImpeachState == 可弹劾 && !succeeded) return {Offer::Start, false};
  // Comes before the test of running, so supporters still see the progress after the vote has
  // succeeded. Others get Barred by then.
  if (supports && !began) return {Offer::Seconded, true};
  if (!running) return {Offer::Barred, false};
  return {!began ? Offer::Second : supports ? Offer::Nothing : Offer::Barred, true};
}

clan::Liveness::Liveness(const OrderedMap<std::int32_t, CLS_Liveness_Info>& affairs) {
  // Returns before any table is read, so a default Liveness needs no tables. The total stays 0 and
  // there is no tier.
  if (affairs.empty()) return;
  // Each affair counts up to its own limit: a Score of 10 done 7 times with a ScoreLimit of 50
  // adds 50. The product is calculated in 64 bits so that it cannot overflow before it is limited.
  // Affairs without a row add nothing.
  for (const auto& [id, affair] : affairs)
    if (const auto* row = ConfigUtil::mConfigLivenessData[id])
      total += std::int32_t(std::min<std::int64_t>(std::int64_t(row->Score) * affair.Num, row->ScoreLimit));
  // Must be a reference, because tier points into the table and outlives this constructor. The
  // last matching row wins, so the rows have to be sorted by rising Score. With scores 20, 50 and
  // 90 and a total of 60, tier is the second row and tiersReached is 2.
  const auto& tiers = ConfigUtil::mConfigForceBoxData;
  for (const auto& row : tiers)
    if (row.Score <= total) tier = &row;
  if (tier) tiersReached = std::int32_t(tier - tiers.begin()) + 1;
}
