#pragma once
// The lord has reached a new level: what he gains, and what opens now or soon.
#include "data/GeneralAwardData.h"
#include "ui/AwardIcons.h"
#include "ui/Rows.h"

struct ConfigSyOpen;

class Page_RoleUpgrade : public UIRefreshed<GeneralAwardData> {
public:
  bool back() override { return close(), true; }

protected:
  void OnLoadedUIObj() override;
  void refresh(const GeneralAwardData& news) override;

private:
  class SolFeature : public UIBase {
  public:
    void show(const ConfigSyOpen& feature, bool isOpen);

  private:
    Text Txt_SystemName{this, "Txt_SystemName"}, Txt_Open{this, "Txt_Open"};
  };

  Image Img_Mask_bg{this, "Img_Mask_bg"};
  Text Txt_Lv{this, "Img_Mask_bg/Tran_promote/Txt_Lv"};
  Text Txt_PhysicalPower{this, "Img_Mask_bg/Tran_promote/Img_PhysicalPower/Txt_PhysicalPower"};
  Tran Tran_MaleRole{this, "Img_Mask_bg/Tran_promote/Tran_MaleRole"},
      Tran_FemaleRole{this, "Img_Mask_bg/Tran_promote/Tran_FemaleRole"};
  AwardIcons Tran_LevelUpAward{this, "Img_Mask_bg/Tran_promote/Tran_LevelUpAward", "Sol_AwordItem"};

  Image Img_GotoNewSystem{this, "Img_Mask_bg/Tran_promote/Img_GotoNewSystem"};  // the next feature,
  Control<SolFeature> next_{this, "Img_Mask_bg/Tran_promote/Img_GotoNewSystem/Tran_feature"};
  Text Txt_SystemDesc{this, "Img_Mask_bg/Tran_promote/Img_GotoNewSystem/Txt_SystemDesc"};
  Button Btn_GotoNewSystem{this, "Img_Mask_bg/Tran_promote/Img_GotoNewSystem/Btn_GotoNewSystem"};
  RowTemplate<SolFeature> Sol_feature{this,
                                      "Img_Mask_bg/Tran_promote/Tran_NewFeatureUnlocking/Sol_feature"};  // and those after it
  Rows<SolFeature> features_{Sol_feature};

  std::string _gotoConfigId;

  void showFeatures(int level);
  void close();
};
