#pragma once
// Screen for the siege of a city. The player selects one of the city's five camps (the inner city or a wall) and attacks or
// defends it. The server then searches for an opponent.
#include <array>

#include "layouts/Page_BigMapPvp.h"
#include "protocol/world/Strategy.h"
#include "ui/MatchingWindow.h"
#include "ui/SlidingPanel.h"

class Page_BigMapPvp : public layout::Page_BigMapPvp<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload&) override;

private:
  // --- all camps
  struct CampCell : UIBase {
    Text Txt_name{this, "Txt_name"};
    Image Img_hp{this, "bar/Img_hp"}, Img_choose{this, "Img_choose"};
  };
  std::array<Widget<CampCell>, 5> cells_{{{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_Citybg"},
                                          {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_liftcity"},
                                          {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_rightcity"},
                                          {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_topcity"},
                                          {this, "Tran_BigMapPvp/Tran_PropertiesPanel/Img_downcity"}}};
  SlidingPanel camps_{Tran_PropertiesPanel, Tran_normalpos, Tran_Hidepos, Img_turnright, Img_arrows};

  // --- city
  SlidingPanel city_{Tran_CityDesContent, Tran_open, Tran_close, Img_State_CityDes, Img_Arrow_CityDes};

  // --- search for an opponent
  Text Txt_worning{this, "Tran_matching/Txt_worning"};

  void OnClose();
  void sayWhoConquered();
  void SetBigMapPvpData();
  void SetShowTheTeamAndWall(std::int32_t id);  // selects a camp
  void ShowTheTeamAndWall();
  void LoadCityInfo();
  void wallChanged(std::int32_t city, std::int32_t camp, const std::function<void(CLS_CountInfo&)>& change);

  // Defined in Page_BigMapPvp_matching.cpp.
  void loadMatching();
  void Btn_AtkOrDefClick();
  void SetMatchingDta();
  void MatchingIsEnd();
  template <class Push>
  void onMatch(std::function<void(const Push&)> begin);
};
