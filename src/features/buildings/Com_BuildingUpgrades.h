#pragma once
// The panel on which a building of the main city is raised: its players bring the items that the next level needs, a few at a
// time.
#include "features/buildings/SolTranRes.h"
#include "protocol/economy/City.h"
#include "ui/NumberChooser.h"
#include "ui/Rows.h"

class SolselectNumer : public UIBase {
public:
  void init(const CLS_BuildingItemNeedInfo& need);
  int id() const { return id_; }
  int curNum() const { return number->node().activeSelf() ? number->value() : 0; }
  void reset() { number->SetValue(0); }

private:
  Tran Img_icon{this, "Img_icon"};
  Text Txt_name{this, "Txt_name"}, Txt_num{this, "Txt_num"}, Txt_OwnNum{this, "Txt_OwnNum"};  // still needed, owned
  Control<NumberChooser> number{this, "Number/NumberChooser"};
  Image Img_lock{this, "Img_lock"};  // there is nothing to bring

  int id_ = 0;
  Ref<class Com_PropIcon> icon_;
};

class Com_BuildingUpgrades : public UIBase {
public:
  void SetBuildingData(EBuildingType type);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_BuildHeader{this, "Img_BuildHeader"};
  Text Txt_BuildLv{this, "Txt_BuildLv"}, Txt_Des{this, "Txt_Des"};
  Tran Tran_ResData{this, "Tran_ResData"};
  RowTemplate<SolTranRes> Sol_wallUpdate{this, "Tran_ResData/SolTranRes"};
  Rows<SolTranRes> _leftatrebutelist{Sol_wallUpdate};
  Tran Tran_Levelup{this, "Tran_Levelup"}, Tran_MaxLevel{this, "Tran_MaxLevel"};
  RowTemplate<SolselectNumer> Sol_selectNumer{this, "Tran_Levelup/Tran_selectNumer/Sol_selectNumer"};
  Rows<SolselectNumer> costNumer{Sol_selectNumer};
  Button Btn_levelUp{this, "Tran_Levelup/Btn_levelUp"}, Btn_reset{this, "Tran_Levelup/Btn_reset"};

  EBuildingType _curBuildingType{};
  CLS_CityBuildingInfo buldingInfoServer;

  void ShowUiData();
  void LevelUp();
  void Reset();
};
