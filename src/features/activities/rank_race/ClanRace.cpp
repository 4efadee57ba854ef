/*
 * Rebuilds the clan ranking whenever the server sends it. The awards come from the design table
 * and the clans from ScrambleManager. They are matched by position, so both must be in order of
 * rank.
 */
#include "features/activities/rank_race/ClanRace.h"

#include "data/LanguageManager.h"
#include "data/tables/countries.h"
#include "data/tables/events.h"
#include "engine/split.h"
#include "features/activities/rank_race/races.h"
#include "stores/ScrambleManager.h"
#include "ui/RankBadge.h"

void SolScramClanList::SetData(const CLS_GuildTopInfo& clan, int rank, std::string_view award) {
  const auto* country = ConfigUtil::mConfigCountryData.find(clan.CountryId);
  // Country 0 stands for a rank that no clan holds.
  Txt_ClanName->setPlain(clan.CountryId == 0 ? LanguageManager::GetTextByKey("순위 없음") : clan.Name);
  Txt_Country.say(country ? country->Name : "");
  Txt_CityCount.show(clan.CountCity);
  RankBadge{Img_Rank, Txt_RankCount}.show(rank);
  Tran_AwardPos.show(award);
}

void ClanRace::OnLoadedUIObj() {
  listen<G2C_Guild_ListTop>([this] { showClans(); });
}

void ClanRace::showClans() {
  const auto* race = ConfigUtil::mConfigActivityRankData[EActivityRankType::势力排行];
  if (!race) return;
  const auto awards = split(race->RankAwardForce, '|');
  auto clans = ScrambleManager::Instance().ClanListTop;
  // Keeps the index below in range: with 10 awards, 4 clans are padded with 6 default entries, and
  // 12 clans lose the last 2.
  clans.resize(awards.size());
  ActRankScroll.show(awards, [clans](SolScramClanList& row, const auto& entry, int index) {
    row.SetData(clans[std::size_t(index)], index + 1, entry);
  });
}
