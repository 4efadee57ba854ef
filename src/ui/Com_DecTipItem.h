#pragma once
// A tip for an item: its description, where the player can get it, and the recipe to make it.
#include "layouts/Com_DecTipItem.h"
#include "ui/ItemTip.h"

class Com_DecTipItem : public layout::Com_DecTipItem<ItemTip> {
public:
  void CreatDecTip(std::int32_t itemId);  // shows the description; a button shows where to get the item
  void LoadInfo(std::int32_t itemId);     // for a missing item: shows where to get it; a button shows its recipe

protected:
  void OnLoadedUIObj() override;
  void RefreshItemNumText() override;

private:
  enum class Side { Info, Source, Compound };

  Widget<Com_PropIcon> material{this, "Tran_Compound/Tran_CanCompound/Tran_ItemFrom/Com_PropIcon"};
  Widget<Com_PropIcon> product{this, "Tran_Compound/Tran_CanCompound/Tran_Target/Com_PropIcon"};

  Side side = Side::Info;
  bool lacking = false;  // true: opened by LoadInfo() for a missing item
  std::int32_t materialId = 0, needed = 0;

  void show(Side shown);
  void BtnLaiyuan();
  void LoadCompoundInfo();
  void OnCompoundBtnClick();
};
