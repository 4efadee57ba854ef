#pragma once
// List rows for the clan's cities, grouped by region of the map (see ClanManager). No screen uses them yet.
#include "ui/UIBase.h"

class SolClanCityCity : public UIBase {
public:
  Image Img_Clan_City_CityIcon{this, "Img_Clan_City_CityIcon"};
  Text Txt_Clan_City_CityName{this, "Txt_Clan_City_CityName"}, Txt_Clan_City_CityLeaderName{this, "Txt_Clan_City_CityLeaderName"};
  Text Txt_Clan_City_CityActivty{this, "Txt_Clan_City_CityActivty"};
};

class SolClanCityStateItem : public UIBase {
public:
  Text Txt_Clan_City_State_Name{this, "bg/Txt_Clan_City_State_Name"};
  Button Btn_Clan_City_State_unfold{this, "Btn_Clan_City_State_unfold"};
  Button Btn_Clan_City_State_pack{this, "Btn_Clan_City_State_pack"};
  Tran Tran_Clan_City_StateCity_List{this, "Tran_Clan_City_StateCity_List"};
  RowTemplate<SolClanCityCity> Sol_Clan_City_City{this, "Tran_Clan_City_StateCity_List/Sol_Clan_City_City"};
};
