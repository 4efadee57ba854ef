/*
 * Declares the donation panel and its item rows. Each row limits and holds the amount for one
 * item; the panel reads id() and curNum() from the rows to build the request.
 */
#pragma once
// Panel to upgrade a building in a clan's city. Players donate the items that the next level needs.
#include "features/buildings/SolTranRes.h"
#include "layouts/Com_BuildingUpgrades.h"
#include "protocol/economy/City.h"
#include "ui/NumberChooser.h"
#include "ui/Rows.h"

class SolselectNumer : public layout::SolselectNumer<> {
public:
  void init(const CLS_BuildingItemNeedInfo& need);
  int id() const { return id_; }
  // A hidden chooser counts as 0, whatever value it still holds.
  int curNum() const { return number->node().activeSelf() ? number->value() : 0; }
  void reset() { number->SetValue(0); }

private:
  Widget<NumberChooser> number{this, "Number/NumberChooser"};

  int id_ = 0;
  Ref<class Com_PropIcon> icon_;
};

class Com_BuildingUpgrades : public layout::Com_BuildingUpgrades<> {
public:
  void SetBuildingData(EBuildingType type);

protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolTranRes> Sol_wallUpdate{this, "Tran_ResData/SolTranRes"};
  Rows<SolTranRes> _leftatrebutelist{Sol_wallUpdate};
  Rows<SolselectNumer> costNumer{Sol_selectNumer};

  EBuildingType _curBuildingType{};
  // Copy of the server's record, renewed at each redraw. LevelUp() takes the building's position
  // from it.
  CLS_CityBuildingInfo buldingInfoServer;

  void ShowUiData();
  void LevelUp();
  void Reset();
};
