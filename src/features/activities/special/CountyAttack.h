#pragma once
// The county cities that are fought over now, each with the way there.
#include "ui/Rows.h"

struct G2C_Metro_Info;

class SolOpeningCounty : public UIBase {
public:
  void InitData(std::int32_t cityId);

private:
  Text Txt_Name{this, "Txt_Name"};
  Button Btn_GoTo{this, "Btn_GoTo"};

  std::int32_t CityId = 0;

  void OnLoadedUIObj() override;
  void OnGoToCountyBtnClick();
};

class CountyAttack : public UIBase {
  Text Txt_CountyAttackDes4{this, "Txt_CountyAttackDes4"};  // there are none
  RowTemplate<SolOpeningCounty> Sol_OpeningCounty{this, "Tran_OpeningCounty/Tran_List/Sol_OpeningCounty"};
  Rows<SolOpeningCounty> counties_{Sol_OpeningCounty};

  void OnLoadedUIObj() override;
  void ReceiveCountyAttackInfo(const G2C_Metro_Info& contest);
};
