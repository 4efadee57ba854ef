#pragma once
// The treasure pavilion of a clan's city: a shop whose goods depend on its level.
#include "features/buildings/CityBuildingPage.h"
#include "features/market/SolTreasureCabinetItem.h"
#include "ui/Com_PropIcon.h"
#include "ui/ScrollList.h"

class Page_TreasureCabinet : public CityBuildingPage {
public:
  Page_TreasureCabinet()
      : CityBuildingPage(EBuildingType::珍宝阁, "FieldBuild_hud_zhenbaoge",
                         {{"info", "LangIns_0225_27"}, {"sell", "LangIns_0225_28"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_sell{this, "Tran_sell"};
  Tran Tran_sellScrollArea{this, "Tran_sell/Tran_sellScrollArea"};
  RowTemplate<SolTreasureCabinetItem> Sol_TreasureCabinetItem{this, "Tran_sell/Tran_sellScrollArea/Sol_TreasureCabinetItem"};
  Text Txt_num{this, "Tran_sell/Txt_num"};  // the player's contribution

  Tran Tran_PurchaseConfirmation{this, "Tran_PurchaseConfirmation"};
  Control<Com_PropIcon> buyIcon{this, "Tran_PurchaseConfirmation/Bg/Tran_buyicon/Com_PropIcon"};
  Text Txt_buyitemname{this, "Tran_PurchaseConfirmation/Bg/Txt_buyitemname"};
  Text Txt_buyitemdes{this, "Tran_PurchaseConfirmation/Bg/Txt_buyitemdes"};
  Image Img_CurrencyType{this, "Tran_PurchaseConfirmation/Bg/Img_CurrencyType"};
  Text Txt_buynum{this, "Tran_PurchaseConfirmation/Bg/Txt_buynum"};
  Button Btn_buysure{this, "Tran_PurchaseConfirmation/Bg/Btn_buysure"},
      Btn_buyclose{this, "Tran_PurchaseConfirmation/Bg/Btn_buyclose"};

  ScrollList<SolTreasureCabinetItem> goods_{*this, Tran_sellScrollArea, Sol_TreasureCabinetItem, {.ConstraintCount = 2}};
  std::int32_t Itemconfigid = 0;  // chosen

  void CreateScroll();
  void itemBtnClick(const ConfigCityShop& goods, const ConfigItem& item);
};
