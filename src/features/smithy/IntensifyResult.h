#pragma once
// What became of a piece of equipment: its values before and after, or what is left of it.
#include "features/smithy/intensify_values.h"
#include "ui/Com_PropIcon.h"
#include "ui/Rows.h"

struct ConfigEquip;

class IntensifyResult : public UIBase {
public:
  struct News {
    const ConfigEquip& piece;
    CLS_EquipIntensifyInfo before, after;
    EIntensifyResult result;
    std::vector<CLS_AwardItem> remains;
  };
  void show(const News& news);

protected:
  void OnLoadedUIObj() override;

private:
  class SolNumberItem : public UIBase {
  public:
    void setItemData(const IntensifyValue& before, const IntensifyValue& after);

  private:
    Text Txt_NumberItemV1{this, "Txt_NumberItemV1"}, Txt_NumberItemV2{this, "Txt_NumberItemV2"},
        Txt_NumberItemV3{this, "Txt_NumberItemV3"};
    Image Img_NumberItemJ2{this, "Img_NumberItemJ2"};
  };
  class SolStrengSuccessAwardItem : public UIBase {
  public:
    Control<Com_PropIcon> AwardIcon{this, "Com_PropIcon"};
  };

  Image Img_StrengSuccessBg{this, "Img_StrengSuccessBg"};
  Text Txt_StrengSuccessTitel{this, "Img_StrengSuccessTitel/Txt_StrengSuccessTitel"};
  Tran Tran_StrengSuccess_v{this, "Tran_StrengSuccess_v"};  // it is still there
  Control<Com_PropIcon> mCloneIcon_Streng{this, "Tran_StrengSuccess_v/Tran_StrengSuccess_Icon1/Com_PropIcon"};
  Text Txt_StrengSuccess_Name{this, "Tran_StrengSuccess_v/Txt_StrengSuccess_Name"};
  RowTemplate<SolNumberItem> Sol_NumberItem{this, "Tran_StrengSuccess_v/Tran_StrengSuccess_number/Sol_NumberItem"};
  Rows<SolNumberItem> mStrengItemList{Sol_NumberItem};
  Image Img_StrengSuccess_Icon2{this, "Img_StrengSuccess_Icon2"};  // it breaks
  RowTemplate<SolStrengSuccessAwardItem> Sol_StrengSuccessAwardItem{this, "Tran_AwardItem/Sol_StrengSuccessAwardItem"};
  Rows<SolStrengSuccessAwardItem> mAwardItemIconList{Sol_StrengSuccessAwardItem};
  Button Btn_StrengSuccess{this, "Btn_StrengSuccess"};

  void showKept(const News& news);
  void showBroken(const News& news);
};
