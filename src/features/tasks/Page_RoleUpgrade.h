#pragma once
// Announces that the player has reached a new level. Shows his awards, and the features that this level or a later one unlocks.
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
  // next_ shows the first feature in detail, these rows show the others. The level that unlocks a feature determines the order.
  RowTemplate<SolFeature> Sol_feature{this, "Img_Mask_bg/Tran_promote/Tran_NewFeatureUnlocking/Sol_feature"};
  Rows<SolFeature> features_{Sol_feature};

  std::string _gotoConfigId;
  GeneralAwardData news_;

  void showFeatures();
  void close();
};
