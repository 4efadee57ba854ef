#pragma once
// Lists the county cities that can be attacked now. Each row has a button that shows the city on the map.
#include "layouts/Page_SpecialActivity.h"
#include "ui/Rows.h"

struct G2C_Metro_Info;

class SolOpeningCounty : public layout::SolOpeningCounty<> {
public:
  void InitData(std::int32_t cityId);

private:
  std::int32_t CityId = 0;

  void OnLoadedUIObj() override;
  void OnGoToCountyBtnClick();
};

class CountyAttack : public layout::CountyAttack<> {
  Rows<SolOpeningCounty> counties_{Sol_OpeningCounty};

  void OnLoadedUIObj() override;
  void ReceiveCountyAttackInfo(const G2C_Metro_Info& contest);
};
