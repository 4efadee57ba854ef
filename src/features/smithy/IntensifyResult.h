/*
 * Receives everything it shows in one News object, so it needs no access to the panel that made
 * the attempt. ShowResult() passes that object to either showKept() or showBroken(), each of which
 * fills its own list of rows.
 */
#pragma once
// Window with the result of an enhancement: the equipment's values before and after, or the materials that remain of a destroyed
// piece.
#include "features/smithy/intensify_values.h"
#include "layouts/IntensifyResult.h"
#include "ui/Com_PropIcon.h"
#include "ui/Rows.h"

struct ConfigEquip;

class IntensifyResult : public layout::IntensifyResult<> {
public:
  struct News {
    // A reference, so the row must outlive the delayed steps. EnhancePanel passes the row of the
    // equipment table, not the player's piece, which may already be destroyed.
    const ConfigEquip& piece;
    CLS_EquipIntensifyInfo before, after;
    EIntensifyResult result;
    // Read only if the piece is broken.
    std::vector<CLS_AwardItem> remains;
  };
  void ShowEquipIntensifyResult(const News& news);  // shows the result after half a second, because effects are still playing

protected:
  void OnLoadedUIObj() override;

private:
  class SolNumberItem : public UIBase {
  public:
    // Takes the name from `after` and writes the old value next to the new one.
    void setItemData(const IntensifyValue& before, const IntensifyValue& after, bool succeeded);

  private:
    Text Txt_NumberItemV1{this, "Txt_NumberItemV1"}, Txt_NumberItemV2{this, "Txt_NumberItemV2"},
        Txt_NumberItemV3{this, "Txt_NumberItemV3"};
    Image Img_NumberItemJ1{this, "Img_NumberItemJ1"}, Img_NumberItemJ2{this, "Img_NumberItemJ2"};
  };
  class SolStrengSuccessAwardItem : public UIBase {
  public:
    Widget<Com_PropIcon> AwardIcon{this, "Com_PropIcon"};
  };

  Widget<Com_PropIcon> mCloneIcon_Streng{this, "Tran_StrengSuccess/Tran_StrengSuccess_v/Tran_StrengSuccess_Icon1/Com_PropIcon"};
  RowTemplate<SolNumberItem> Sol_NumberItem{this,
                                            "Tran_StrengSuccess/Tran_StrengSuccess_v/Tran_StrengSuccess_number/Sol_NumberItem"};
  // Must stay below its template, because members are initialized in the order of their
  // declaration.
  Rows<SolNumberItem> mStrengItemList{Sol_NumberItem};

  RowTemplate<SolStrengSuccessAwardItem> Sol_StrengSuccessAwardItem{
      this, "Tran_StrengSuccess/Remains/Tran_AwardItem/Sol_StrengSuccessAwardItem"};
  Rows<SolStrengSuccessAwardItem> mAwardItemIconList{Sol_StrengSuccessAwardItem};

  void ShowResult(const News& news);
  void showKept(const News& news);
  void showBroken(const News& news);
};
