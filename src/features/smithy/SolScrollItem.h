#pragma once
// A recipe: its product, its materials, and how many are to be made.
#include <functional>

#include "features/smithy/MaterialCost.h"
#include "features/smithy/recipes.h"
#include "ui/RowAction.h"

struct ConfigEquip;

class SolScrollItem : public UIBase {
public:
  void SetFaceByInfo(const MakeInfo& recipe);

  RowAction<int> make;
  std::function<void(const ConfigEquip& product)> describe;

protected:
  void OnLoadedUIObj() override;

private:
  static constexpr int mMaxNum = 10;

  Tran Img_SItem{this, "Img_SItem"};
  Control<Com_PropIcon> mRewardIcon{this, "Img_SItem/Tran_Item/Img_Icon/Com_PropIcon"};
  Text Txt_IconName{this, "Img_SItem/Tran_Item/Txt_IconName"}, Txt_IconNum{this, "Img_SItem/Tran_Item/Txt_IconNum"};
  Control<MaterialCost> materials_[4]{{this, "Img_SItem/Tran_Res/Tran_Res1"},
                                      {this, "Img_SItem/Tran_Res/Tran_Res2"},
                                      {this, "Img_SItem/Tran_Res/Tran_Res3"},
                                      {this, "Img_SItem/Tran_Res/Tran_Res4"}};
  Button Img_SubBtn{this, "Img_SItem/Tran_Btn/Img_SubBtn"}, Img_AddBtn{this, "Img_SItem/Tran_Btn/Img_AddBtn"};
  Text Txt_Number{this, "Img_SItem/Tran_Btn/Img_Input/Txt_Number"};
  Button Img_Make{this, "Img_SItem/Tran_Btn/Img_Make"};
  Image Img_Lock{this, "Img_Lock"};
  Text Txt_Lock{this, "Img_Lock/Txt_Lock"};

  std::optional<MakeInfo> makeInfo;
  int mMakeNum = 1;

  void SetNumber(int count);
  void showProductTip();
};
