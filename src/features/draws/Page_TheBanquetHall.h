#pragma once
// The banquet hall: the player invites generals, and may win some of them.
#include "features/draws/BanquetGauge.h"
#include "features/draws/PoolPreview.h"
#include "features/draws/SolBanquetCardModel.h"
#include "features/draws/SolBanquetKaChiInfo.h"

class Page_TheBanquetHall : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TheBanqueHallShow{this, "Tran_TheBanqueHallShow"};
  Tran Tran_title{this, "Tran_title"};
  Image Img_mainYb{this, "Tran_TheBanqueHallShow/Img_mainYb"},
      Img_mainMj{this, "Tran_TheBanqueHallShow/Img_mainMj"};  // ingots, tickets
  Text Txt_yuanbaocount{this, "Tran_TheBanqueHallShow/Txt_yuanbaocount"},
      Txt_meijiucount{this, "Tran_TheBanqueHallShow/Txt_meijiucount"};

  Tran Tran_left{this, "Tran_TheBanqueHallShow/Tran_left"};
  Image Img_bigImg{this, "Tran_TheBanqueHallShow/Tran_left/Img_bigImg"};
  Text Txt_name{this, "Tran_TheBanqueHallShow/Tran_left/Txt_name"};
  Control<Com_Time> bigImgtime{this, "Tran_TheBanqueHallShow/Tran_left/Com_Time"};
  Text Txt_choukaDes1{this, "Tran_TheBanqueHallShow/Tran_left/Txt_choukaDes1"};  // draws until the best is sure
  RowTemplate<SolBanquetCardModel> Sol_BanquetCardModel{this,
                                                        "Tran_TheBanqueHallShow/Tran_left/Tran_choukatype/Sol_BanquetCardModel"};
  Button Btn_preview{this, "Tran_TheBanqueHallShow/Tran_left/Btn_preview"};
  Button Btn_ActivityDetail{this, "Tran_TheBanqueHallShow/Tran_left/Btn_ActivityDetail"};

  Tran Tran_KaChiInfo{this, "Tran_TheBanqueHallShow/Tran_KaChiInfo"};
  RowTemplate<SolBanquetKaChiInfo> Sol_BanquetKaChiInfo{this, "Tran_TheBanqueHallShow/Tran_KaChiInfo/Sol_BanquetKaChiInfo"};
  Control<BanquetGauge> gauge{this, "Tran_TheBanqueHallShow/Tran_gauge"};

  Control<PoolPreview> preview{this, "Tran_Preview"};
  Tran Tran_ActivityDetail{this, "Tran_ActivityDetail"};
  Image Img_DetailShow{this, "Tran_ActivityDetail/Img_DetailShow"};
  Text Txt_DetailContent{this, "Tran_ActivityDetail/Txt_DetailContent"};
  Button Btn_CloseDetail{this, "Tran_ActivityDetail/Btn_CloseDetail"};

  Rows<SolBanquetCardModel> choukalist{Sol_BanquetCardModel};
  ScrollList<SolBanquetKaChiInfo> kaChi{*this, Tran_KaChiInfo, Sol_BanquetKaChiInfo};

  void showPools();
  void showPool();
  void showDetail();
  void choukaClick(EDrawType type);
  void ReceiveDrawLuck();
};
