#pragma once
// Announces a new level of the player: what he gains, and the features that it unlocks now or soon.
#include "data/GeneralAwardData.h"
#include "layouts/Page_RoleUpgrade.h"
#include "ui/Rows.h"

struct ConfigSyOpen;

class Page_RoleUpgrade : public layout::Page_RoleUpgrade<UIRefreshed<GeneralAwardData>> {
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

  Widget<SolFeature> next_{this, "Img_Mask_bg/Tran_promote/Img_GotoNewSystem/Tran_feature"};
  // The features after the one in next_, sorted by the level that unlocks them.
  RowTemplate<SolFeature> Sol_feature{this, "Img_Mask_bg/Tran_promote/Tran_NewFeatureUnlocking/Sol_feature"};
  Rows<SolFeature> features_{Sol_feature};

  std::string _gotoConfigId;
  GeneralAwardData news_;

  void showFeatures();
  void close();
};
