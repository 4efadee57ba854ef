#pragma once
// Screen of the treasure pavilion, a building in a clan's city where the player buys goods. The building's level decides which
// goods he can buy.
#include "features/buildings/CityBuildingPage.h"
#include "features/market/SolTreasureCabinetItem.h"
#include "layouts/Page_TreasureCabinet.h"
#include "ui/Com_PropIcon.h"
#include "ui/ScrollList.h"

class Page_TreasureCabinet : public layout::Page_TreasureCabinet<CityBuildingPage> {
public:
  Page_TreasureCabinet()
      : layout::Page_TreasureCabinet<CityBuildingPage>(EBuildingType::珍宝阁, "FieldBuild_hud_zhenbaoge",
                                                       {{"info", "LangIns_0225_27"}, {"sell", "LangIns_0225_28"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Widget<Com_PropIcon> buyIcon{this, "Tran_PurchaseConfirmation/Bg/Tran_buyicon/Com_PropIcon"};

  ScrollList<SolTreasureCabinetItem> goods_{*this, Tran_sellScrollArea, Sol_TreasureCabinetItem, {.ConstraintCount = 2}};
  std::int32_t Itemconfigid = 0;  // ConfigCityShop::Id of the selected goods

  void CreateScroll();
  void itemBtnClick(const ConfigCityShop& goods, const ConfigItem& item);
};
