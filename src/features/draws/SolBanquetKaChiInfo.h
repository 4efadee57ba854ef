#pragma once
// Row in the banquet hall's list of pools. The player can buy random generals from a pool.
#include "layouts/Page_TheBanquetHall.h"
#include "ui/Com_Time.h"
#include "ui/RowAction.h"

struct ConfigDraw;

class SolBanquetKaChiInfo : public layout::SolBanquetKaChiInfo<> {
public:
  void Setdata(const ConfigDraw& pool, bool chosen);

  RowAction<> onTap{this, Img_KaChiImgbg};

private:
  Widget<Com_Time> comtime{this, "Tran_stime/Com_Time"};
};
