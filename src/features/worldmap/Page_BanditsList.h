#pragma once
// Lists the bandits near the player's city on the world map, and shows how many attacks the player has left.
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
