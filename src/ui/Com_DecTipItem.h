#pragma once
// The tip of a bag item.
#include "ui/ItemTip.h"

class Com_DecTipItem : public ItemTip {
public:
  void CreatDecTip(std::int32_t itemId);  // what it is; turned over, where it is to be found
  void LoadInfo(std::int32_t itemId);     // for one that is lacking: where it is to be found, and what it is made of

protected:
  void OnLoadedUIObj() override;
  void RefreshItemNumText() override;

private:
  enum class Side { Info, Source, Compound };

  Tran Tran_tongyong{this, "Tran_tongyong"};
  Text Txt_ObjType{this, "Tran_BaseInfo/Txt_ObjType"}, Txt_Dec{this, "Tran_tongyong/Txt_Dec"};
  Tran Tran_tujing{this, "Tran_tujing"};
  Tran Tran_Compound{this, "Tran_Compound"}, Tran_CanCompound{this, "Tran_Compound/Tran_CanCompound"};
  Control<Com_PropIcon> material{this, "Tran_Compound/Tran_CanCompound/Tran_ItemFrom/Com_PropIcon"};
  Text Txt_name_from{this, "Tran_Compound/Tran_CanCompound/Tran_ItemFrom/Txt_name_from"};
  Text Txt_num{this, "Tran_Compound/Tran_CanCompound/Tran_ItemFrom/Txt_num"};
  Control<Com_PropIcon> product{this, "Tran_Compound/Tran_CanCompound/Tran_Target/Com_PropIcon"};
  Text Txt_name_target{this, "Tran_Compound/Tran_CanCompound/Tran_Target/Txt_name_target"};
  Button Btn_Compound{this, "Tran_Compound/Tran_CanCompound/Btn_Compound"};
  Text Txt_NoCompoundMaterial{this, "Tran_Compound/Txt_NoCompoundMaterial"};
  Button Btn_Laiyuan{this, "Tran_foot/Btn_Laiyuan"};  // shows the other side
  Text Txt_Laiyuan{this, "Tran_foot/Btn_Laiyuan/Txt_Laiyuan"};

  Side side = Side::Info;
  bool lacking = false;  // the sides are those of LoadInfo
  std::int32_t materialId = 0, needed = 0;

  void show(Side shown);
  void BtnLaiyuan();
  void LoadCompoundInfo();
  void OnCompoundBtnClick();
};
