/*
 * Draws the ranking that the server sent last, together with the player's own row.
 * ReceiveRankInfo() first decides between three views: not open yet, empty, or listed. It then
 * passes entries, ranks and the ranking's type to the rows. The type determines which award table
 * applies and whether the player or his clan counts as "own".
 */
#include "features/activities/season/SeasonRankings.h"

#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/features.h"
#include "data/lord.h"
#include "data/rank_rows.h"
#include "data/server_clock.h"
#include "data/tables/events.h"

namespace {

using enum ESeasonTopType;

// `unranked` must stay above lastRank, the highest rank that the icon is told to expect.
constexpr int lastRank = 100, unranked = 102;

std::int64_t ownId(ESeasonTopType type) { return type == 排行势力 ? lord().GuildUid : lord().Puid; }

// An own row may have a rank that no band covers; it then gets no award.
std::string awardOf(const SeasonRankData& rank) {
  const auto in = [&](const auto& bands) {
    const auto* band = rowOfRank(bands, rank.RankLevel);
    return band ? band->Award : "";
  };
  if (rank.TopType == 排行四季) return in(ConfigUtil::mConfigSeasonRankData);
  return rank.TopType == 排行势力 ? in(ConfigUtil::mConfigSeasonRankGuildData) : in(ConfigUtil::mConfigSeasonRankCurrentData);
}

// The rank is the position in the list: an own entry at index 1 has rank 2. If there is none, the
// row is built from local data and marked as unranked. An id of 0 means that the player has no
// clan; the name is then left out and SolSeasonRankItem shows its view for that case.
SeasonRankData CreateSelfRankData(const G2C_Season_Top& ranking) {
  const auto type = ranking.TopType;
  const auto id = ownId(type);
  for (int rank = int(ranking.ListTop.size()); rank >= 1; --rank)
    if (const auto& entry = ranking.ListTop[std::size_t(rank - 1)]; entry.Uid == id) return {entry, rank, type};
  CLS_SeasonTop own{.Uid = id, .Score = season::scoreOf(type), .Country = UIDataManager::GetPlayerCountryId()};
  using namespace UserDataManagerClient;
  if (id != 0) own.Name = type == 排行势力 ? GetClanDetail().GuildInfoDetails.Name : lord().Name;
  return {own, unranked, type};
}

}  // namespace

void SolSeasonRankItem::InitData(const SeasonRankData& rank) {
  const auto& entry = rank.TopData;
  const bool noClan = rank.TopType == 排行势力 && entry.Uid == 0;
  Tran_NoClan.setActive(noClan);
  Tran_HaveClan.setActive(!noClan);
  // Without a clan both ids are 0 and would match, so that case is excluded first.
  Img_Self.setActive(!noClan && entry.Uid == ownId(rank.TopType));
  if (noClan) return;
  Tran_AwardItemList.show(awardOf(rank));
  Tran_RankIcon->InitData(rank.RankLevel, lastRank);
  const auto flag = UIDataManager::GetCountryIconNameByCountryId(entry.Country);
  Img_Country.setActive(!flag.empty());
  Img_Country.show(flag);
  Txt_Name->setPlain(entry.Name);
  Txt_ScoreName.show(LanguageManager::GetTextByKey("LangIns20190521_44") + "：");
  Txt_Score.show(entry.Score);
}

void SeasonRankings::OnLoadedUIObj() {
  // Keeps these parts hidden until the first answer arrives.
  Tran_Empty.setActive(false);
  Tran_SelfRank.setActive(false);
  listen([this](const G2C_Season_Top& ranking) { ReceiveRankInfo(ranking); });
}

void SeasonRankings::ReceiveRankInfo(const G2C_Season_Top& ranking) {
  const bool ofClans = ranking.TopType == 排行势力;
  const auto opens = season::endOf(int(ESeasonPeriod::Autumn));
  // The moment at which autumn ends still counts as closed. The ranking of a single period is
  // never closed.
  const bool closed = (ofClans || ranking.TopType == 排行四季) && UIDataManager::ServerDateTime() <= opens;
  const bool listed = !closed && !ranking.ListTop.empty();
  Tran_RankScroll.setActive(listed);
  Tran_Empty.setActive(!listed);
  Tran_OpenCountDown.setActive(closed);
  // An empty ranking still shows the own row; only a closed one hides it.
  Tran_SelfRank.setActive(!closed);
  if (closed) {
    Txt_EmptyDes.say(ofClans ? "SeasonActivity_23" : "SeasonActivity_21");
    return Txt_OpenCountDown.countTo(opens, {});
  }
  Txt_EmptyDes.say(ofClans ? "SeasonActivity_26" : "SeasonActivity_18");
  // The list may fill rows after the message is gone, so the function keeps a copy of it.
  _rankScroll.show(
      ranking.ListTop,
      [ranking](SolSeasonRankItem& row, const auto& entry, int index) { row.InitData({entry, index + 1, ranking.TopType}); },
      _rankScroll.switchTo(ranking.TopType));
  Tran_SelfRankItem->InitData(CreateSelfRankData(ranking));
}
