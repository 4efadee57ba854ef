#pragma once
// The facts of a city of the world map: who holds it, what it grants, and what its conqueror wins.
#include "protocol/core/MapRecords.h"
#include "ui/AwardIcons.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"

struct ConfigCity;
struct ConfigCityBuff;

class Page_CityInformation : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  struct SolTheCityReturns : UIBase {
    Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Icon"};
    RowAction<> tapped;
    void OnLoadedUIObj() override {
      setOnClick([this] { tapped(); }, Img_Frame);
    }
  };

  Tran Tran_title{this, "Tran_title"};
  Button Btn_close{this, "Btn_close"};
  Text Txt_cityname{this, "Txt_cityname"}, Txt_ccgs{this, "holder/Txt_ccgs"}, Txt_ccts{this, "governor/Txt_ccts"};
  Text Txt_sbbd{this, "kind/Txt_sbbd"}, Txt_frd{this, "prosperity/Txt_frd"};
  Text Txt_FirstAdd{this, "Txt_FirstAdd"};
  AwardIcons Tran_rewardArea{this, "Tran_rewardArea"};
  Tran Tran_textaward{this, "Tran_textaward"};
  Text Txt_revenue{this, "Tran_textaward/Txt_revenue"}, Txt_canrob{this, "Tran_textaward/Txt_canrob"};
  RowTemplate<SolTheCityReturns> Sol_TheCityReturns{this, "Tran_rewardArea1/Sol_TheCityReturns"};
  Tran Tran_earningsDecTip{this, "Tran_earningsDecTip"};
  Image Img_earningsDecTip{this, "Tran_earningsDecTip/Img_earningsDecTip"};
  Image Img_earningsObjIcon{this, "Tran_earningsDecTip/Img_earningsObjIcon"};
  Text Txt_earningsObjName{this, "Tran_earningsDecTip/Txt_earningsObjName"};
  Text Txt_earningsObjNamedec{this, "Tran_earningsDecTip/Txt_earningsObjNamedec"};

  Rows<SolTheCityReturns> cityreturnslist{Sol_TheCityReturns};

  void SetData(const CLS_StrategyCityInfo& city);
  void showBuffs(const ConfigCity& row, std::int32_t level);
  void showSpoils(const ConfigCity& row, const CLS_StrategyCityInfo& city);
  void SetEarningsDecTip(const ConfigCityBuff& buff);
};
