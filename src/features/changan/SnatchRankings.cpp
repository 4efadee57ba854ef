/*
 * Fills the ranking rows from server data and connects the tabs and buttons to the lists. In the
 * zone ranking, a click on a tab sends a request; SnatchZoneRanking::show takes the answer and
 * keeps it, so the button can switch between clans and players without asking again. The country
 * ranking sends no request for a country's players, because each CLS_BankCountryTop already
 * carries them. The awards come from config tables alone.
 */
#include "features/changan/SnatchRankings.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/countries.h"
#include "data/tables/wars.h"
#include "handlers/Bank.h"
#include "net/other_choice.h"
#include "ui/LordHead.h"

using enum SnatchRankingType;
using LanguageManager::GetTextByKey;

// --- lists of clans or players ------------------------------------------------------------------------------------------

void SolSnatchRankItem::SetData(const CLS_BankTop& data, int index, SnatchRankingType type) {
  // For GuoJia the rank column is hidden here and in the head of the list. The index counts from
  // 0, so the first entry shows 1.
  Txt_rank.setActive(type != GuoJia);
  Txt_rank.show(index + 1);
  Txt_name->setPlain(type == ShiLi ? data.GuildName : data.PlayerName);
  // For ShiLi, Txt_name already holds the clan's name, so a second clan column would repeat it.
  Txt_force.setActive(type != ShiLi);
  Txt_force->setPlain(data.GuildName);
  Txt_lv.show(data.Level);
  Txt_damage.show(data.HurtHp);
  // An unknown country gives null. The icon is then hidden, so that a row filled before doesn't
  // keep the icon of its earlier entry.
  const auto* country = ConfigUtil::mConfigCountryData.find(data.Country);
  Img_country.setActive(country != nullptr);
  if (country) Img_country.show(country->Icon);
}

void SnatchRankList::show(const std::vector<CLS_BankTop>& entries, SnatchRankingType type, std::int32_t place) {
  Txt_RankHead.setActive(type != GuoJia);
  Txt_ClanHead.setActive(type != ShiLi);
  Txt_Empty.setActive(entries.empty());
  // The pair tells the list which ranking it now displays: (ShiLi, 2) and (GeRen, 2) differ
  // although both belong to zone 2. The row function copies `type`, so it doesn't depend on this
  // call's parameters.
  list_.show(
      entries, [=](auto& row, const auto& entry, int index) { row.SetData(entry, index, type); },
      list_.switchTo(std::pair(type, place)));
}

// --- war zone -----------------------------------------------------------------------------------------------------------

void SnatchZoneRanking::OnLoadedUIObj() {
  for (const auto& zone : zones_) {
    // The handler isn't told which tab was clicked. It reads the selected toggle through zone(),
    // so the toggle must already be on when the handler runs.
    setOnClick([this] { RankingTogClick(); }, zone);
    zone->changed.add(scope(), [this](bool) { Tran_RankingArea.setActive(false); });  // hides the ranking of the other zone
  }
  // Sends no request: ranking_ contains the list of clans and the list of players.
  setOnClick(
      [this] {
        m_Person = !m_Person;
        showList();
      },
      Btn_PersonageRanking);
}

// Zone numbers start at 1, in the order of zones_: Tog_zhuque is element 2 and gives 3. If no
// toggle is on, the result is 1.
std::int32_t SnatchZoneRanking::zone() const {
  const auto chosen = std::ranges::find_if(zones_, [](const Toggle& zone) { return zone->on(); });
  return chosen == zones_.end() ? 1 : std::int32_t(chosen - zones_.begin()) + 1;
}

void SnatchZoneRanking::RankingTogClick() { GameMsgHandler::SendBankTop(zone()); }

void SnatchZoneRanking::show(const G2C_Bank_Top& ranking) {
  // The player may have selected another zone while the answer was on its way. This check must
  // stay before the assignment, or the old zone's ranking would appear under the new tab.
  if (isForOtherChoice(&C2G_Bank_Top::WarZoneID, zone())) return;
  ranking_ = ranking;
  Tran_RankingArea.setActive(true);
  showList();
}

void SnatchZoneRanking::showList() {
  // The button switches to the other ranking, so it shows that ranking's name.
  Txt_PersonageRanking.say(m_Person ? "title_Function_Rank_Clan" : "LangIns_20190628_033");
  Btn_qbzxRankingHelp.setActive(!m_Person);
  Btn_qbzxPersonageRankingHelp.setActive(m_Person);
  Tran_RankingArea->show(m_Person ? ranking_.ListPlayerTop : ranking_.ListGuildTop, m_Person ? GeRen : ShiLi, zone());
}

// --- countries ----------------------------------------------------------------------------------------------------------

void SolCountryRankingWorriorItem::SetData(const CLS_PlayerData& data) {
  Txt_CountryRankingWorriorLv.show(data.Level);
  Txt_CountryRankingWorriorName->setPlain(data.Name);
  Img_CountryRankingWorriorIcon.show(lordHead(data.HeadIndex));
}

void SolCountryRankingtrhItem::SetData(const CLS_BankCountryTop& data, int index) {
  constexpr std::array flags{"ui_cadb_wei", "ui_cadb_shu", "ui_cadb_wu"};
  constexpr std::array scales{1.2f, 1.0f, 0.8f};
  // The click handler of the row reads this copy later, when the list passed to show may be gone.
  curdata = data;
  // The size depends on the place, not on the country: 1.2 for the first row, 1.0 for the second,
  // 0.8 for the third. Further rows keep the scale they have.
  if (index < int(scales.size())) Img_CountryRankingtrhIcon.node().setScale(glm::vec3(scales[std::size_t(index)]));
  // The flag depends on the country's ID, which is clamped to keep the index inside the array: ID
  // 3 gives index 2, and so would ID 5; ID 0 gives index 0.
  Img_CountryRankingtrhIcon.show(flags[std::size_t(std::clamp(data.Countryid, 1, 3) - 1)]);
  Txt_CountryRankingtrhnum.show(index + 1);
  Txt_CountryRankingtrhdamage.show(data.HurtHp);
  topthreelist.show(data.TopThree, [&](auto& cell, const auto& entry) { cell.SetData(entry); });
}

void SnatchCountryRanking::OnLoadedUIObj() {
  setOnClick([this] { closeWindow(); }, Btn_NationalRankingsClose);
}

void SnatchCountryRanking::show(const std::vector<CLS_BankCountryTop>& countries) {
  countryrankinglist.show(countries, [&](SolCountryRankingtrhItem& row, const auto& entry, int index) {
    row.SetData(entry, index);
    // Captures the row instead of the entry, so a click uses the data that the row shows at that
    // moment.
    setOnClick([this, &row] { Btn_CheckTheRankingClick(row.curdata); }, row.Btn_CheckTheRanking);
  });
}

void SnatchCountryRanking::Btn_CheckTheRankingClick(const CLS_BankCountryTop& country) {
  Tran_NationalRankings.setActive(true);
  // If the country has no config row, the title stays as it was, but the players are still shown.
  if (const auto* row = ConfigUtil::mConfigCountryData[country.Countryid]) ShowErjiTitle(*Tran_NationalRankingsTitle, row->Name);
  players_->show(country.ListPlayerTop, GuoJia, country.Countryid);
}

// --- awards -------------------------------------------------------------------------------------------------------------

namespace {

struct RewardBand {
  std::string ranks, awards;
};

// Keeps the rows of type 1 in table order. A row with RankMin 1 and RankMax 1 gets the text for a
// single rank; one with 4 and 10 gets the text for a range. The parameter is generic because the
// three award tables are passed to it.
std::vector<RewardBand> bandsOf(const auto& table) {
  std::vector<RewardBand> bands;
  for (const auto& row : table) {
    if (row.type != 1) continue;
    const bool single = row.RankMin == row.RankMax;
    bands.push_back(
        {single ? Util::StringFormat("ChangAn_rank", row.RankMin) : Util::StringFormat("ChangAn_ranks", row.RankMin, row.RankMax),
         row.Award});
  }
  return bands;
}

}  // namespace

void SnatchRankAwards::OnLoadedUIObj() {
  setOnClick([this] { node().setActive(false); }, Btn_RankingAWardClose);
}

void SnatchRankAwards::show(SnatchRankingType ranking) {
  // Any type other than ShiLi and GeRen, thus GuoJia, gets the awards for players of a country.
  const auto bands = ranking == ShiLi   ? bandsOf(ConfigUtil::mConfigBankZoneFRData)
                     : ranking == GeRen ? bandsOf(ConfigUtil::mConfigBankZonePRData)
                                        : bandsOf(ConfigUtil::mConfigBankCountryPRData);
  node().setActive(true);
  list_.show(
      bands,
      [](SolRankingAWardAreaItem& row, const auto& entry) {
        row.Txt_RankingAWardnum.show(entry.ranks);
        row.Tran_RankingAWardItemScrollARea.show(entry.awards);
      },
      true);
}
