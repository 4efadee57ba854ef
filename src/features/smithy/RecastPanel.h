#pragma once
// Panel where the player replaces the affixes (random bonuses) of a piece of equipment with new ones. He can lock affixes that he
// wants to keep, but locked affixes raise the price.
#include "features/smithy/MaterialCost.h"
#include "layouts/Page_WorkShop.h"
#include "ui/EquipHeader.h"

class RecastPanel : public layout::RecastPanel<> {
public:
  void show(const WorkShopEquipInfo* piece);

protected:
  void OnLoadedUIObj() override;

private:
  class Affix : public UIBase {
  public:
    void show(const CLS_EquipSuffix& affix);
    void showEmptyPosition(const std::string& howToUnlock);
    void setLocked(bool locked);
    bool isLocked() const { return locked_; }

    Button Img_lock{this, "Img_lock"};

  private:
    Text Txt_affix{this, "Txt_affix"};
    bool locked_ = false;
  };

  Widget<Affix> initialAffixes_[2]{{this, "Tran_HighAttributeDetails/Tran_HAInitAffix1"},
                                   {this, "Tran_HighAttributeDetails/Tran_HAInitAffix2"}};
  Widget<Affix> gained_[4]{{this, "Tran_HighAttributeDetails/Tran_HAIntensifyAffix1"},
                           {this, "Tran_HighAttributeDetails/Tran_HAIntensifyAffix2"},
                           {this, "Tran_HighAttributeDetails/Tran_HAIntensifyAffix3"},
                           {this, "Tran_HighAttributeDetails/Tran_HAIntensifyAffix4"}};

  std::optional<WorkShopEquipInfo> piece_;

  void fill();
  void InitializeHighInfo();
  void ClickLock(Affix& affix);
  void ClickBtnBeginHighWp();
  void showRecast(const CLS_EquipInfo& piece);
};
