#pragma once
// A pool of the banquet hall in the list of all.
#include "ui/Com_Time.h"
#include "ui/RowAction.h"

struct ConfigDraw;

class SolBanquetKaChiInfo : public UIBase {
public:
  void Setdata(const ConfigDraw& pool, bool chosen);

  RowAction<> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_KaChiImgbg{this, "Img_KaChiImgbg"}, Img_choose{this, "Img_choose"};
  Text Txt_name{this, "Txt_name"};
  Tran Tran_stime{this, "Tran_stime"};
  Control<Com_Time> comtime{this, "Tran_stime/Com_Time"};
  Image Img_redPoint{this, "Img_redPoint"};
};
