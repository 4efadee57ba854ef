#pragma once
// Screen of the titles of nobility: a row with all titles, their bonuses, and the daily award for the player's own title.
#include "engine/tween.h"
#include "layouts/Page_JueWei.h"
#include "ui/Rows.h"

struct ConfigNobility;

class Page_JueWei : public layout::Page_JueWei<> {
protected:
  void OnLoadedUIObj() override;

private:
  class SolJueWeiItem : public UIBase {
  public:
    void SetData(const ConfigNobility& title);

  private:
    Image Img_Icon{this, "Img_Icon"};
    Text Txt_Name{this, "Img_Icon/Txt_Name"};
  };
  class SolBonus : public UIBase {
  public:
    void show(const char* name, double own, double gain);

  private:
    Text Txt_name{this, "Txt_name"}, Txt_own{this, "Txt_own"}, Txt_gain{this, "Txt_gain"};
  };

  RowTemplate<SolJueWeiItem> Sol_JueWeiItem{this, "Tran_Left/Tran_TopPanel/Tran_Panel/Sol_JueWeiItem"};
  RowTemplate<SolBonus> Sol_bonus{this, "Tran_Left/Tran_Bonuses/Sol_bonus"};
  Rows<SolBonus> bonuses_{Sol_bonus};

  std::vector<Ref<SolJueWeiItem>> _itemTransforms;
  int focus_ = 0;        // index of the title in the middle
  int mTargetValue = 0;  // index of the title to which the row moves
  Tween moving_;

  float place() const;  // like focus_, but not a whole number while the row moves
  void setPlace(float place);
  void moveTo(int title);
  void Zoom();
  void SetBonuses();
  void InitData();
  void ClickAward();
};
