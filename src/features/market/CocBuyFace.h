#pragma once
// Tab of the trading house where the player buys goods from other players. The categories are on the left, the offers of the
// selected category beside them.
#include <optional>

#include "features/market/SolItemInfo.h"
#include "features/market/SolScrollBtn.h"
#include "layouts/Page_CocNew.h"
#include "ui/ScrollList.h"

class CocBuyFace : public layout::CocBuyFace<> {
public:
  void ShowBuyFace();  // opens the category that was selected last, otherwise the first category

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolScrollBtn> categories_{*this, Tran_BtnScrollParent, Sol_ScrollBtn};
  Rows<SolItemInfo> offers_{Sol_ItemInfo};

  CocBtnData category_;
  std::optional<int> subCategory_, quality_;
  int mNowPage = 1;
  std::optional<CocInfo> chosen_;
  std::int64_t bought_ = 0;  // id of the offer that the player last wanted to buy
  Ref<SolItemInfo> chosenCell_;
  bool searched_ = false;

  void showCategories();
  void RefreshDrop();
  void choose(const CocBtnData& category);
  void chooseQuality(int option);
  std::vector<CocInfo> view() const;
  void RefreshBuyGoods();
  void RefreshSugerNum();
  void showOrder();
  void turnPage(int by);
  void select(const std::optional<CocInfo>& offer);
  void FindBottonOnClick();
  void BuyBottonOnClick();
};
