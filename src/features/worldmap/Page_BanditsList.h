#pragma once
// All bandits around the player's city, and the remaining attacks.
#include "features/worldmap/SolBanditsInfo.h"
#include "layouts/Page_BanditsList.h"
#include "ui/ScrollList.h"

class Page_BanditsList : public layout::Page_BanditsList<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolBanditsInfo> mBanditsList{*this, Tran_BanditsList, Sol_BanditsInfo};

  void refreshData();
  static void replaceBandits();
};
