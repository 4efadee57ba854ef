#pragma once
// The bag's equipment: what a piece is worth. It can be sold, or taken apart for materials.
#include "ui/Com_DecContEle.h"
#include "ui/EquipHeader.h"

class BagEquip : public UIBase {
public:
  void LoadEquipInfo();

protected:
  void OnLoadedUIObj() override;

private:
  Control<EquipList> Tran_EquipList{this, "Tran_EquipList"};
  Dropdown Drop_down_Equip{this, "Drop_down_Equip"};  // how they are sorted
  Tran Img_NotHave{this, "Img_NotHave"};
  Tran Tran_EquipDetail{this, "Tran_EquipDetail"};
  Control<EquipHeader> Tran_Header{this, "Tran_EquipDetail/Tran_Header"};
  ScrollRect Tran_IntensifyDes{this, "Tran_EquipDetail/Tran_IntensifyDes"};
  Control<Com_DecContEle> EquipEle1{this, "Tran_EquipDetail/Tran_IntensifyDes/Tran_texts/EquipEle1"};
  Control<Com_DecContEle> EquipEle2{this, "Tran_EquipDetail/Tran_IntensifyDes/Tran_texts/EquipEle2"};
  Text Txt_EquipSellPrice{this, "Tran_EquipDetail/Txt_EquipSellPrice"};
  Button Btn_SellEquip{this, "Tran_EquipDetail/Tran_buttons/Btn_SellEquip"},
      Btn_ResolveEquip{this, "Tran_EquipDetail/Tran_buttons/Btn_ResolveEquip"};
  Button Btn_BatchResolve{this, "Btn_BatchResolve"};

  void ShowIntensifyInfoUI(const WorkShopEquipInfo* piece);
  void OnBatchResolveEquipBtnClick();
};
