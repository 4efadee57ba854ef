#pragma once
// Tab of the trading house where the player sells goods. It lists his offers, and the goods that he owns and could offer.
#include "features/market/CocSalePanel.h"
#include "features/market/SolItemSmall.h"
#include "layouts/Page_CocNew.h"
#include "ui/RowAction.h"

class Com_WarriorAttributeShow;
class Com_WarriorPack;

class CocSellFace : public layout::CocSellFace<> {
public:
  void ShowSellFace();  // shows the player's offers and the list of his generals

protected:
  void OnLoadedUIObj() override;

private:
  struct Cell : UIBase {
    GoodsIcon icon;
    RowAction<> tapped{this};
  };
  RowTemplate<Cell> Sol_Goods{this, "Tran_ScrollView/Sol_Goods"};
  Widget<CocSalePanel> salePanel{this, "Tran_ShellDes"};

  ScrollList<SolItemSmall> sold_{*this, Tran_SellLeftScrollView, Sol_ItemSmall};
  ScrollList<Cell> goods_{*this, Tran_ScrollView, Sol_Goods, {.ConstraintCount = 4}};
  ECocGoodsType tag_ = ECocGoodsType::Warrior;
  Ref<Com_WarriorPack> mWarriorPack;
  Ref<Com_WarriorAttributeShow> mWarriorDes;
  std::int64_t generalOffer_ = 0;  // id of the trade offer for the general whose details are shown; 0 if he isn't on sale

  std::vector<CocInfo> goods() const;
  void showGoods(bool fromStart);
  void WarriorBag();
  void RefreshUpOrDownItem();
  void mark(std::int64_t offerId);  // shows this offer as selected; 0: none
  void offer(const CocInfo& goods);
  void SellItemOnClick(const CocInfo& offer);
  Com_WarriorAttributeShow& card();
};
