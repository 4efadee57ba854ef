#pragma once
// The siege of a city: its five camps, of which the player attacks or defends one, and the wait for an opponent.
#include <array>

#include "protocol/world/Strategy.h"
#include "ui/MatchingWindow.h"
#include "ui/SlidingPanel.h"

class Page_BigMapPvp : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload&) override;

private:
  Tran Tran_titleArea{this, "Tran_titleArea"}, Tran_BigMapPvp{this, "Tran_BigMapPvp"};
  Button Btn_AtkOrDef{this, "Tran_BigMapPvp/Btn_AtkOrDef"}, Btn_chat{this, "Tran_BigMapPvp/Btn_chat"};
  Image Img_AtkOrDef{this, "Tran_BigMapPvp/Btn_AtkOrDef/Img_AtkOrDef"};
  Text Txt_AtkOrDef{this, "Tran_BigMapPvp/Btn_AtkOrDef/Txt_AtkOrDef"};
  Tran Tran_names{this, "Tran_BigMapPvp/Tran_names"}, Tran_atkcity{this, "Tran_BigMapPvp/Tran_atkcity"};  // a text in each child

  // --- the wall of the chosen camp
  Image Img_wallpvp1{this, "Tran_BigMapPvp/Tran_wall/bar/Img_wallpvp1"};
  Text Txt_HpPercentage{this, "Tran_BigMapPvp/Tran_wall/Txt_HpPercentage"};
  Text Txt_Tran_wallName{this, "Tran_BigMapPvp/Tran_wall/Txt_Tran_wallName"};
  Text Txt_DefenceArmyNum{this, "Tran_BigMapPvp/Tran_wall/Txt_DefenceArmyNum"};

  // --- all camps
  struct CampCell : UIBase {
    Text Txt_name{this, "Txt_name"};
    Image Img_hp{this, "bar/Img_hp"}, Img_choose{this, "Img_choose"};
  };
  Tran Tran_PropertiesPanel{this, "Tran_BigMapPvp/Tran_PropertiesPanel"};
  Tran Tran_normalpos{this, "Tran_BigMapPvp/Tran_normalpos"}, Tran_Hidepos{this, "Tran_BigMapPvp/Tran_Hidepos"};
  Image Img_turnright{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_turnright"};
  Image Img_arrows{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_turnright/Img_arrows"};
  std::array<Control<CampCell>, 5> cells_{{{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_Citybg"},
                                           {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_liftcity"},
                                           {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_rightcity"},
                                           {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_topcity"},
                                           {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_downcity"}}};
  Text Txt_ProPanTitle{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Txt_ProPanTitle"};
  Button Btn_HelpRes{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Btn_HelpRes"};
  Image Img_attack{this, "Tran_BigMapPvp/Tran_PropertiesPanel/sides/Img_attack"};
  Image Img_defanse{this, "Tran_BigMapPvp/Tran_PropertiesPanel/sides/Img_defanse"};
  SlidingPanel camps_{Tran_PropertiesPanel, Tran_normalpos, Tran_Hidepos, Img_turnright, Img_arrows};

  // --- the city
  Tran Tran_CityDesContent{this, "Tran_BigMapPvp/Tran_CityDesContent"};
  Tran Tran_open{this, "Tran_BigMapPvp/Tran_open"}, Tran_close{this, "Tran_BigMapPvp/Tran_close"};
  Image Img_State_CityDes{this, "Tran_BigMapPvp/Tran_CityDesContent/Img_State_CityDes"};
  Image Img_Arrow_CityDes{this, "Tran_BigMapPvp/Tran_CityDesContent/Img_State_CityDes/Img_Arrow_CityDes"};
  Image Img_CountryIcon{this, "Tran_BigMapPvp/Tran_CityDesContent/Img_CountryIcon"};
  Text Txt_CityName_Des{this, "Tran_BigMapPvp/Tran_CityDesContent/Txt_CityName_Des"};
  Text Txt_CityType{this, "Tran_BigMapPvp/Tran_CityDesContent/Txt_CityType"};
  Text Txt_DefenceLevel{this, "Tran_BigMapPvp/Tran_CityDesContent/level/Txt_DefenceLevel"};
  Text Txt_ReviveTime{this, "Tran_BigMapPvp/Tran_CityDesContent/revival/Txt_ReviveTime"};
  Image Img_Revenue{this, "Tran_BigMapPvp/Tran_CityDesContent/Img_Revenue"};
  Text Txt_Revenue{this, "Tran_BigMapPvp/Tran_CityDesContent/Txt_Revenue"};
  SlidingPanel city_{Tran_CityDesContent, Tran_open, Tran_close, Img_State_CityDes, Img_Arrow_CityDes};

  // --- waiting
  Control<MatchingWindow> Tran_matching{this, "Tran_matching"};
  Text Txt_worning{this, "Tran_matching/Txt_worning"};

  void OnClose();
  void SetBigMapPvpData();
  void SetShowTheTeamAndWall(std::int32_t id);  // the player picks a camp
  void ShowTheTeamAndWall();
  void LoadCityInfo();
  void wallChanged(std::int32_t city, std::int32_t camp, const std::function<void(CLS_CountInfo&)>& change);

  // Page_BigMapPvp_matching.cpp
  void loadMatching();
  void Btn_AtkOrDefClick();
  void SetMatchingDta();
  void MatchingIsEnd();
  template <class Push>
  void onMatch(std::function<void(const Push&)> begin);
};
