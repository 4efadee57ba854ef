#pragma once
// All bandits around the player's city, and how often he may still ride out against them.
#include "features/worldmap/SolBanditsInfo.h"
#include "ui/ScrollList.h"

class Page_BanditsList : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_CheckpointInformationClose{this, "Btn_CheckpointInformationClose"};
  Tran Tran_BanditsList{this, "Tran_BanditsList"};
  RowTemplate<SolBanditsInfo> Sol_BanditsInfo{this, "Sol_BanditsInfo"};
  Button Btn_Refresh{this, "Btn_Refresh"}, Btn_Add{this, "Btn_Add"};
  Text Txt_Num{this, "Txt_Num"};

  ScrollList<SolBanditsInfo> mBanditsList{*this, Tran_BanditsList, Sol_BanditsInfo};

  void refreshData();
  static void askForOthers();
};
