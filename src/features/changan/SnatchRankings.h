/*
 * The panels receive whole answers through show and pass single entries to their row classes
 * through SetData. Rows send no requests; the zone panel does, and it stores the last answer it
 * accepted. SnatchRankingType travels with the data from the panels to the rows, so that list
 * heads and rows hide the same columns.
 */
#pragma once
// Rankings of the Chang'an event, by damage: clans and players of a war zone, countries and their players. Also shows the awards
// for the ranks.
#include <array>

#include "layouts/Page_Changansnatch.h"
#include "layouts/SnatchRankList.h"
#include "protocol/world/Bank.h"
#include "ui/AwardIcons.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

// Also selects the award table in SnatchRankAwards.
enum class SnatchRankingType { ShiLi, GeRen, GuoJia };  // clans of a zone, players of a zone, players of a country

class SolSnatchRankItem : public layout::SolSnatchRankItem<> {
public:
  // `index` counts from 0; the row shows it plus 1.
  void SetData(const CLS_BankTop& data, int index, SnatchRankingType type);
};

class SnatchRankList : public layout::SnatchRankList<> {
public:
  void show(const std::vector<CLS_BankTop>& entries, SnatchRankingType type, std::int32_t place);  // `place`: zone or country

private:
  ScrollList<SolSnatchRankItem> list_{*this, Tran_List, Sol_Item};
};

class SnatchZoneRanking : public layout::SnatchZoneRanking<> {
public:
  void RankingTogClick();  // requests the ranking of the selected zone
  void show(const G2C_Bank_Top& ranking);

protected:
  void OnLoadedUIObj() override;

private:
  // The position decides the zone number that is sent to the server, starting at 1. Reordering the
  // entries would request other zones.
  std::array<Toggle, 4> zones_{{{this, "Tran_Zones/Tog_qinglong"},
                                {this, "Tran_Zones/Tog_baihu"},
                                {this, "Tran_Zones/Tog_zhuque"},
                                {this, "Tran_Zones/Tog_xuanwu"}}};
  // Last accepted answer, with both lists. It is empty until the first answer arrives.
  G2C_Bank_Top ranking_;
  // True while the players are shown, false for the clans. It survives a change of zone, so the
  // next zone opens with the same kind of ranking.
  bool m_Person = false;

  std::int32_t zone() const;
  void showList();
};

class SolCountryRankingWorriorItem : public UIBase {
public:
  void SetData(const CLS_PlayerData& data);

private:
  Image Img_CountryRankingWorriorIcon{this, "Img_CountryRankingWorriorIcon"};
  Text Txt_CountryRankingWorriorLv{this, "Txt_CountryRankingWorriorLv"};
  Text Txt_CountryRankingWorriorName{this, "Txt_CountryRankingWorriorName"};
};

class SolCountryRankingtrhItem : public UIBase {
public:
  void SetData(const CLS_BankCountryTop& data, int index);

  // Public because SnatchCountryRanking reads it when the row's button is clicked.
  CLS_BankCountryTop curdata;
  Button Btn_CheckTheRanking{this, "Btn_CheckTheRanking"};

private:
  Image Img_CountryRankingtrhIcon{this, "Img_CountryRankingtrhIcon"};
  Text Txt_CountryRankingtrhnum{this, "Txt_CountryRankingtrhnum"};
  Text Txt_CountryRankingtrhdamage{this, "Txt_CountryRankingtrhdamage"};
  // Must be declared before topthreelist, which is constructed from it; members are initialized in
  // the order of declaration.
  RowTemplate<SolCountryRankingWorriorItem> Sol_Best{this, "Tran_CountryRankingWorriorArea/Sol_CountryRankingWorriorItem"};
  Rows<SolCountryRankingWorriorItem> topthreelist{Sol_Best};
};

class SnatchCountryRanking : public layout::SnatchCountryRanking<> {
public:
  void show(const std::vector<CLS_BankCountryTop>& countries);
  void closeWindow() { Tran_NationalRankings.setActive(false); }

protected:
  void OnLoadedUIObj() override;

private:
  // Must stay above countryrankinglist for the same reason as Sol_Best in the row class.
  RowTemplate<SolCountryRankingtrhItem> Sol_Country{this, "Tran_CountryRankingScrollArea/Sol_CountryRankingtrhItem"};
  Rows<SolCountryRankingtrhItem> countryrankinglist{Sol_Country};
  // Lies inside Tran_NationalRankings, so it is visible only while that window is open. One list
  // serves all countries and is refilled on each click.
  Widget<SnatchRankList> players_{this, "Tran_NationalRankings/Tran_Window/Tran_NationalRankingsScrollArea"};

  void Btn_CheckTheRankingClick(const CLS_BankCountryTop& country);
};

class SolRankingAWardAreaItem : public layout::SolRankingAWardAreaItem<> {};

class SnatchRankAwards : public layout::SnatchRankAwards<> {
public:
  void show(SnatchRankingType ranking);

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolRankingAWardAreaItem> list_{*this, Tran_RankingAWardArea, Sol_RankingAWardAreaItem, {.childOnTouch = true}};
};
