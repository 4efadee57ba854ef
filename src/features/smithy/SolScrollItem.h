/*
 * The owner fills the row through SetFaceByInfo() and learns what the player wants through `make`
 * and `describe`.
 */
#pragma once
// Row for a recipe of the smithy: the product, the materials, and the number to make.
#include <functional>

#include "features/smithy/MaterialCost.h"
#include "features/smithy/recipes.h"
#include "layouts/Page_WorkShop.h"
#include "ui/RowAction.h"

struct ConfigEquip;

class SolScrollItem : public layout::SolScrollItem<> {
public:
  void SetFaceByInfo(const MakeInfo& recipe);

  RowAction<int> make;
  // Called when the icon of equipment is tapped; items open a tip instead. Calling an empty
  // function throws, so it must be set before that.
  std::function<void(const ConfigEquip& product)> describe;

protected:
  void OnLoadedUIObj() override;

private:
  static constexpr int mMaxNum = 10;

  Widget<Com_PropIcon> mRewardIcon{this, "Img_SItem/Tran_Item/Img_Icon/Com_PropIcon"};
  Widget<MaterialCost> materials_[4]{{this, "Img_SItem/Tran_Res/Tran_Res1"},
                                     {this, "Img_SItem/Tran_Res/Tran_Res2"},
                                     {this, "Img_SItem/Tran_Res/Tran_Res3"},
                                     {this, "Img_SItem/Tran_Res/Tran_Res4"}};

  // Empty until the first SetFaceByInfo().
  std::optional<MakeInfo> makeInfo;
  // SetNumber() keeps it between 1 and mMaxNum.
  int mMakeNum = 1;

  void SetNumber(int count);
  void showProductTip();
};
