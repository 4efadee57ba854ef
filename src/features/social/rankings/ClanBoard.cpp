/*
 * Fills the clan ranking from one list of entries. show() keeps a copy of the list, fills the
 * three top places and then the row for the player's own clan. The overlay with all clans is
 * filled from the same copy, but only when its button is tapped.
 */
#include "features/social/rankings/ClanBoard.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/lord.h"

void ClanBoard::OnLoadedUIObj() {
  const auto close = [this] { Tran_MoreClan.setActive(false); };
  setOnClick([this] { OnMoreClanRankBtnClick(); }, Btn_MoreRank);
  setOnClick(close, Btn_CloseClan);
  setOnClick(close, Img_Shade);
  close();
  ShowErjiTitle(*Tran_Title_Clan, "ShiLiPaiHang_04");
}

void ClanBoard::show(const std::vector<CLS_TopData>& clans) {
  clans_ = clans;
  const std::pair<const Widget<SolClanRankItem>*, const Text*> places[]{
      {&first, &noFirst}, {&second, &noSecond}, {&third, &noThird}};
  for (std::size_t place = 0; place < std::size(places); ++place) {
    const auto& [clan, nobody] = places[place];
    // A place without a clan shows its text instead: with two clans, 2 < 2 is false for the last
    // place, so `noThird` appears.
    const bool taken = place < clans_.size();
    clan->setActive(taken);
    nobody->setActive(!taken);
    if (taken) (*clan)->InitData(clans_[place], int(place) + 1);
  }
  LoadSelfClanInfo();
}

void ClanBoard::LoadSelfClanInfo() {
  const bool member = UserDataManagerClient::IsInClan();
  Tran_HaveSelfClan.setActive(member);
  Txt_NoSelfClan.setActive(!member);
  if (!member) return;
  const auto own = std::ranges::find(clans_, lord().GuildUid, &CLS_TopData::Uid);
  if (own != clans_.end()) return Tran_HaveSelfClan->InitData(*own, int(own - clans_.begin()) + 1);
  // The player's clan isn't in the list, so its row is built from the clan's details and gets rank
  // 0. `Others` needs the form "leader|cities", because InitData() splits it at the last bar.
  const auto& clan = UserDataManagerClient::GetClanDetail().GuildInfoDetails;
  Tran_HaveSelfClan->InitData(
      {.PlayerName = clan.Name, .Score = clan.CombatPower, .Others = fmt::format("{}|{}", clan.LeaderName, clan.CountCity)}, 0);
}

void ClanBoard::OnMoreClanRankBtnClick() {
  Tran_MoreClan.setActive(true);
  rows.show(
      clans_, [](SolClanRankItem& row, const auto& entry, int index) { row.InitData(entry, index + 1); }, true);
}
