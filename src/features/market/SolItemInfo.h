#pragma once
// An offer of another player.
#include "features/market/GoodsIcon.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolItemInfo : public UIBase {
public:
  void show(const CocInfo& info, UIBase& screen);
  void SetSelecteState(bool selected) { Img_Selected.setActive(selected); }

  RowAction<> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Selected{this, "Img_Selected"};
  Tran Tran_ImgParent{this, "Tran_ImgParent"};
  Text Txt_Name{this, "Txt_Name"};
  Text Txt_Type1{this, "Txt_Type1"}, Txt_Type2{this, "Txt_Type2"}, Txt_Type3{this, "Txt_Type3"};  // arm, quality, level
  Tran Tran_SellStarsHorGroup{this, "Tran_SellStarsHorGroup"};
  RowTemplate<SolTrivaldWarriorStars> Sol_TrivaldWarriorStars{this, "Tran_SellStarsHorGroup/Sol_TrivaldWarriorStars"};
  Text Txt_BuyPrice{this, "Image233/Txt_BuyPrice"};

  Rows<SolTrivaldWarriorStars> SellheroStarsList{Sol_TrivaldWarriorStars};
  GoodsIcon icon_;
};
