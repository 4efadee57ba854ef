#pragma once
// The leader chooses the city that the goddess defends: the capital, or another one of the clan's, state by state.
#include "protocol/social/Guild.h"
#include "ui/Rows.h"

class SolGoddessCityItem : public UIBase {
public:
  void SetCityItem(const CLS_CityInfo4Guild& city);
  std::int32_t cityId = 0;

private:
  Text Txt_CityName{this, "Txt_CityName"}, Txt_CityOwnerName{this, "Txt_CityOwnerName"};
  Text Txt_CityProsperity{this, "Txt_CityProsperity"};
  Image Img_Defend{this, "Img_Defend"};
};

class SolGoddessCity : public UIBase {
public:
  void SetRegional(const std::string& name, const std::vector<CLS_CityInfo4Guild>& cities,
                   const std::function<void(std::int32_t city)>& tapped);

private:
  Text Txt_Regional{this, "Head/Txt_Regional"};
  Button Btn_Scaling{this, "Head/Btn_Scaling"};
  Tran Tran_CityGroup{this, "Tran_CityGroup"};
  RowTemplate<SolGoddessCityItem> Sol_GoddessCityItem{this, "Tran_CityGroup/Sol_GoddessCityItem"};
  Rows<SolGoddessCityItem> cityItemList{Sol_GoddessCityItem};

  void OnLoadedUIObj() override;
  void unfold(bool open);
};

class Page_GoddessCity : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  Text Txt_NoCityHit{this, "Tran_Clan_City/Txt_NoCityHit"};
  RowTemplate<SolGoddessCity> Sol_GoddessCity{this, "Tran_Clan_City/CityScroll/Tran_RegionalBg/Sol_GoddessCity"};
  Rows<SolGoddessCity> RegionalList{Sol_GoddessCity};

  void ClanCityList(std::int32_t capitalId);
  static void ClickCity(std::int32_t city);
};
