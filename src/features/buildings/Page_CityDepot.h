#pragma once
// The main city's depot: what the city earns, and what is left of it when the city falls.
#include "features/buildings/CityBuildingPage.h"

class Page_CityDepot : public CityBuildingPage {
public:
  Page_CityDepot();

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_depot{this, "Tran_depot"};
  Text Txt_fanrong{this, "Tran_depot/Txt_fanrong"},
      Txt_wushenxiang{this, "Tran_depot/Txt_wushenxiang"};  // prosperity, the war god's level
  Text Txt_meirishouyi{this, "Tran_depot/Txt_meirishouyi"},
      Txt_benqi{this, "Tran_depot/Txt_benqi"};       // earned today, and since the last settlement
  Text Txt_jiesuan{this, "Tran_depot/Txt_jiesuan"};  // the next one
  Text Txt_gongposhouyi{this, "Tran_depot/Txt_gongposhouyi"},
      Txt_gongpojinbi{this, "Tran_depot/Txt_gongpojinbi"};  // kept when it falls

  void DepotInfo(const G2C_City_DepotInfo& info);
};

DateTime GetSundayDate(DateTime now);  // accounts are settled on Sundays
