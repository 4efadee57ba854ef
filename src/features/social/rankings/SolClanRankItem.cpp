#include "features/social/rankings/SolClanRankItem.h"

#include <algorithm>

#include "ui/RankBadge.h"

void SolClanRankItem::InitData(const CLS_TopData& clan, int rank) {
  // `Others` contains "leader|number of cities". The last "|" separates them, because the leader's name can contain "|", too.
  const auto bar = std::min(clan.Others.rfind('|'), clan.Others.size());
  RankBadge{Img_RankLevel, Txt_RankLevel}.show(rank);
  Txt_ClanName->setPlain(clan.PlayerName);
  Txt_ClanOfficerName->setPlain(clan.Others.substr(0, bar));
  Txt_ClanCityNum->setPlain(clan.Others.substr(std::min(bar + 1, clan.Others.size())));
  Txt_TotalPower.show(clan.Score);
}
