#pragma once
// Screen of the banquet hall. The player chooses a set of generals, and pays to win random generals from this set.
#include "features/draws/BanquetGauge.h"
#include "features/draws/PoolPreview.h"
#include "features/draws/SolBanquetCardModel.h"
#include "features/draws/SolBanquetKaChiInfo.h"
#include "layouts/Page_TheBanquetHall.h"

class Page_TheBanquetHall : public layout::Page_TheBanquetHall<> {
protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_Time> bigImgtime{this, "Tran_TheBanqueHallShow/Tran_left/Com_Time"};

  Widget<BanquetGauge> gauge{this, "Tran_TheBanqueHallShow/Tran_gauge"};

  Widget<PoolPreview> preview{this, "Tran_Preview"};

  Rows<SolBanquetCardModel> choukalist{Sol_BanquetCardModel};
  ScrollList<SolBanquetKaChiInfo> kaChi{*this, Tran_KaChiInfo, Sol_BanquetKaChiInfo};

  void showPools();
  void showPool();
  void showDetail();
  void choukaClick(EDrawType type);
  void ReceiveDrawLuck();
};
