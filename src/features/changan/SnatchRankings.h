#pragma once
// Who has done the most harm: clans and players of a war zone, the countries and their players; and what the ranks bring.
#include <array>

#include "protocol/world/Bank.h"
#include "ui/AwardIcons.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

enum class SnatchRankingType { ShiLi, GeRen, GuoJia };  // of clans, of players in a zone, of players in a country

class SolSnatchRankItem : public UIBase {
public:
  void SetData(const CLS_BankTop& data, int index, SnatchRankingType type);

private:
  Text Txt_rank{this, "Txt_rank"}, Txt_name{this, "Txt_name"}, Txt_lv{this, "Txt_lv"};
  Text Txt_force{this, "Txt_force"}, Txt_damage{this, "Txt_damage"};
  Image Img_country{this, "Img_country"};
};

class SnatchRankList : public UIBase {
public:
  void show(const std::vector<CLS_BankTop>& entries, SnatchRankingType type);

private:
  Text Txt_RankHead{this, "Txt_RankHead"}, Txt_ClanHead{this, "Txt_ClanHead"}, Txt_Empty{this, "Txt_Empty"};
  Tran Tran_List{this, "Tran_List"};
  RowTemplate<SolSnatchRankItem> Sol_Item{this, "Sol_Item"};
  ScrollList<SolSnatchRankItem> list_{*this, Tran_List, Sol_Item};
};

class SnatchZoneRanking : public UIBase {
public:
  void RankingTogClick();  // asks for the zone that is chosen
  void show(const G2C_Bank_Top& ranking);

  Button Btn_qbzxRankingHelp{this, "Btn_qbzxRankingHelp"}, Btn_qbzxPersonageRankingHelp{this, "Btn_qbzxPersonageRankingHelp"};

protected:
  void OnLoadedUIObj() override;

private:
  std::array<Toggle, 4> zones_{{{this, "Tran_Zones/Tog_qinglong"},
                                {this, "Tran_Zones/Tog_baihu"},
                                {this, "Tran_Zones/Tog_zhuque"},
                                {this, "Tran_Zones/Tog_xuanwu"}}};
  Button Btn_PersonageRanking{this, "Btn_PersonageRanking"};
  Text Txt_PersonageRanking{this, "Btn_PersonageRanking/Txt_PersonageRanking"};
  Control<SnatchRankList> Tran_RankingArea{this, "Tran_RankingArea"};
  G2C_Bank_Top ranking_;
  bool m_Person = false;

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

  CLS_BankCountryTop curdata;
  Button Btn_CheckTheRanking{this, "Btn_CheckTheRanking"};

private:
  Image Img_CountryRankingtrhIcon{this, "Img_CountryRankingtrhIcon"};
  Text Txt_CountryRankingtrhnum{this, "Txt_CountryRankingtrhnum"};
  Text Txt_CountryRankingtrhdamage{this, "Txt_CountryRankingtrhdamage"};
  RowTemplate<SolCountryRankingWorriorItem> Sol_Best{this, "Tran_CountryRankingWorriorArea/Sol_CountryRankingWorriorItem"};
  Rows<SolCountryRankingWorriorItem> topthreelist{Sol_Best};
};

class SnatchCountryRanking : public UIBase {
public:
  void show(const std::vector<CLS_BankCountryTop>& countries);
  void closeWindow() { Tran_NationalRankings.setActive(false); }

  Button Btn_NationalRankingsHelp{this, "Tran_NationalRankings/Tran_Window/Btn_NationalRankingsHelp"};

protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolCountryRankingtrhItem> Sol_Country{this, "Tran_CountryRankingScrollArea/Sol_CountryRankingtrhItem"};
  Rows<SolCountryRankingtrhItem> countryrankinglist{Sol_Country};
  Tran Tran_NationalRankings{this, "Tran_NationalRankings"};
  Tran Tran_NationalRankingsTitle{this, "Tran_NationalRankings/Tran_Window/Tran_NationalRankingsTitle"};
  Button Btn_NationalRankingsClose{this, "Tran_NationalRankings/Tran_Window/Btn_NationalRankingsClose"};
  Control<SnatchRankList> players_{this, "Tran_NationalRankings/Tran_Window/Tran_NationalRankingsScrollArea"};

  void Btn_CheckTheRankingClick(const CLS_BankCountryTop& country);
};

class SolRankingAWardAreaItem : public UIBase {
public:
  Text Txt_RankingAWardnum{this, "Txt_RankingAWardnum"};
  AwardIcons Tran_RankingAWardItemScrollARea{this, "Tran_RankingAWardItemScrollARea"};
};

class SnatchRankAwards : public UIBase {
public:
  void show(SnatchRankingType ranking);

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_RankingAWardClose{this, "Tran_Window/Btn_RankingAWardClose"};
  Tran Tran_RankingAWardArea{this, "Tran_Window/Tran_RankingAWardArea"};
  RowTemplate<SolRankingAWardAreaItem> Sol_RankingAWardAreaItem{this, "Tran_Window/Sol_RankingAWardAreaItem"};
  ScrollList<SolRankingAWardAreaItem> list_{*this, Tran_RankingAWardArea, Sol_RankingAWardAreaItem, {.childOnTouch = true}};
};
