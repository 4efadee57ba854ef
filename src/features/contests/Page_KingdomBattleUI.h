#pragma once
// The contest for the royal city. In its first stage the player challenges keepers, in the second other players.
#include "features/contests/ContestRanking.h"
#include "ui/ChestBar.h"
#include "ui/MatchingWindow.h"

class Page_KingdomBattleUI : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  Tran Tran_titleArea{this, "Tran_titleArea"};
  Tran Tran_CityDesContent{this, "Tran_CityDesContent"}, Tran_open{this, "Tran_open"}, Tran_close{this, "Tran_close"};
  Image Img_State_CityDes{this, "Tran_CityDesContent/Img_State_CityDes"};
  Image Img_Arrow_CityDes{this, "Tran_CityDesContent/Img_State_CityDes/Img_Arrow_CityDes"};
  SlidingPanel city_{Tran_CityDesContent, Tran_open, Tran_close, Img_State_CityDes, Img_Arrow_CityDes};
  Image Img_CountryIcon{this, "Tran_CityDesContent/Img_CountryIcon"};
  Text Txt_CityName_Des{this, "Tran_CityDesContent/Txt_CityName_Des"}, Txt_CityType{this, "Tran_CityDesContent/Txt_CityType"};
  Text Txt_KingdomBattleStageName{this, "Tran_CityDesContent/Txt_KingdomBattleStageName"};
  Text Txt_KingdomBattleStageDes1{this, "Tran_CityDesContent/Txt_KingdomBattleStageDes1"};
  Text Txt_KingdomBattleStageDes2{this, "Tran_CityDesContent/Txt_KingdomBattleStageDes2"};
  Button Btn_Challenge{this, "Btn_Challenge"}, Btn_Match{this, "Btn_Match"}, Btn_chat{this, "Btn_chat"};

  Tran Tran_BoxAward{this, "Tran_BoxAward"};
  ChestBar chests_{this, "Tran_BoxAward/Img_starPro"};

  Control<ContestRanking> Tran_CalnList{this, "Tran_CalnList"};
  Control<MatchingWindow> Tran_matching{this, "Tran_matching"};

  bool _isFirstStage = false;

  void LoadStageInfo(const G2C_King_Info& data);
  void ReceiveDetailedRankInfo(const G2C_King_TopScore& ranking);
  void FreshAwardBox();
  void OpenPreBattle();
  void ClickBtnCityDes();
  void CloseKingdomBattle();
};
