#pragma once
// The bag's tab for equipment, such as weapons. Shows the details of the selected equipment. The player can sell it, or destroy
// it to get materials.
#include "layouts/Page_bag.h"
#include "ui/Com_DecContEle.h"
#include "ui/EquipHeader.h"

class BagEquip : public layout::BagEquip<> {
public:
  void LoadEquipInfo();

protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_DecContEle> EquipEle1{this, "Tran_EquipDetail/Tran_IntensifyDes/Tran_texts/EquipEle1"};
  Widget<Com_DecContEle> EquipEle2{this, "Tran_EquipDetail/Tran_IntensifyDes/Tran_texts/EquipEle2"};

  std::int64_t shown_ = 0;  // id of the equipment whose details are shown; 0: none

  void ShowIntensifyInfoUI(const WorkShopEquipInfo* piece);
};
