#pragma once
// The king between the loyal corps and the traitors'. He gives each corps to a clan of the country.
#include "features/country/CountryConfirm.h"
#include "protocol/world/Country.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

struct ConfigCountryCorps;

class SolLoyaItem : public CountryPanel {
public:
  void InitData(const ConfigCountryCorps& Corp, const CLS_CountryInfoCorpsNode& node);

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_LoyalName{this, "Txt_LoyalName"}, Txt_DescbLoyal{this, "Txt_DescbLoyal"};
  Button Img_Icon{this, "Img_FrameIcon/Img_Icon"};
  Tran Tran_LoyalInfo{this, "Tran_LoyalInfo"}, Tran_Kong{this, "Tran_Kong"};
  Text Txt_Name{this, "Tran_LoyalInfo/Txt_Name"}, Txt_ClanName{this, "Tran_LoyalInfo/Txt_ClanName"};
  std::int32_t corps_ = 0;

  void OnClickLoyalItem();
};

class SolClanListItem : public UIBase {
public:
  void InitData(const CLS_CountryInfoGuild& guild);

  RowAction<> chosen;

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_ClanMing{this, "Txt_ClanMing"}, Txt_Tou{this, "Txt_Tou"}, Txt_Dengji{this, "Txt_Dengji"};
  Text Txt_Cityname{this, "Txt_Cityname"}, Txt_Guanzhi{this, "Txt_Guanzhi"};
  Image Img_ToChoose{this, "Img_ToChoose"};
  std::int64_t GuildID = 0;
};

class CountryLegions : public CountryPanel {
public:
  void RefreshLegion();

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_KingNam{this, "Tran_MiddleKing/Txt_KingNam"}, Txt_KingClan{this, "Tran_MiddleKing/Txt_KingClan"};
  Text Txt_KingDes{this, "Tran_MiddleKing/Txt_KingDes"};
  Image Img_KingIcon{this, "Tran_MiddleKing/Img_KingIcon"};
  Tran Tran_LoyalItemPos{this, "Tran_LoyalItemPos"}, Tran_TraitorPos{this, "Tran_TraitorPos"};
  RowTemplate<SolLoyaItem> Sol_LoyaItem{this, "Sol_LoyaItem"};
  ScrollList<SolLoyaItem> loyal_{*this, Tran_LoyalItemPos, Sol_LoyaItem, {.cellsize = glm::vec2(400, 228)}};
  ScrollList<SolLoyaItem> traitors_{*this, Tran_TraitorPos, Sol_LoyaItem, {.cellsize = glm::vec2(400, 228)}};

  Tran Tran_Appoint{this, "Tran_Appoint"}, Tran_Detailstitle{this, "Tran_Appoint/Tran_Window/Tran_Detailstitle"};
  Tran Tran_AppointPos{this, "Tran_Appoint/Tran_Window/Tran_AppointPos"};
  Button Btn_SuretoApp{this, "Tran_Appoint/Tran_Window/Btn_SuretoApp"};
  Button Img_CloseAppoint{this, "Tran_Appoint/Tran_Window/Img_CloseAppoint"};
  RowTemplate<SolClanListItem> Sol_ClanListItem{this, "Tran_Appoint/Tran_Window/Sol_ClanListItem"};
  ScrollList<SolClanListItem> clans_{
      *this, Tran_AppointPos, Sol_ClanListItem, {.cellsize = glm::vec2(988, 84), .childOnTouch = true}};

  void CreatMiddleKing();
  void RefreshLegionListGuild();
  void SureToRenOnClick();
};
