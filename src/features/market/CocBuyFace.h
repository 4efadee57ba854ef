#pragma once
// What others sell in the trading house: categories on the left, the offers of one beside them.
#include <optional>

#include "features/market/SolItemInfo.h"
#include "features/market/SolScrollBtn.h"
#include "ui/ScrollList.h"

class CocBuyFace : public UIBase {
public:
  void ShowBuyFace();  // from the first category

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_BtnScrollParent{this, "Tran_BtnScrollParent"};
  RowTemplate<SolScrollBtn> Sol_ScrollBtn{this, "Tran_BtnScrollParent/Sol_ScrollBtn"};
  Dropdown Drop_down{this, "Tran_BuyTop/Drop_down"};  // quality
  Input Ipt_Find{this, "Tran_BuyTop/Ipt_Find"};
  Button Btn_FindBtn{this, "Tran_BuyTop/Btn_FindBtn"}, Txt_Sort{this, "Tran_BuyTop/Txt_Sort"};
  Image Img_JianTou{this, "Tran_BuyTop/Txt_Sort/Img_JianTou"};
  Text Txt_BuySuger{this, "Tran_BuyTop/SugerIcon/Txt_BuySuger"};  // the player's gold
  Tran Tran_BuyRight{this, "Tran_BuyRight"};
  RowTemplate<SolItemInfo> Sol_ItemInfo{this, "Tran_BuyRight/Sol_ItemInfo"};
  Text Txt_BuyTextShow{this, "Txt_BuyTextShow"}, Txt_SearchTextShow{this, "Txt_SearchTextShow"};  // nothing there, nothing found
  Tran Tran_BuyBottom{this, "Tran_BuyBottom"};
  Button Btn_PageUp{this, "Tran_BuyBottom/Btn_PageUp"}, Btn_PageDown{this, "Tran_BuyBottom/Btn_PageDown"};
  Text Txt_PageNum{this, "Tran_BuyBottom/Txt_PageNum"};
  Button Btn_BuyBtn{this, "Tran_BuyBottom/Btn_BuyBtn"};

  ScrollList<SolScrollBtn> categories_{*this, Tran_BtnScrollParent, Sol_ScrollBtn};
  Rows<SolItemInfo> offers_{Sol_ItemInfo};

  CocBtnData category_;
  std::optional<int> subCategory_, quality_;
  int mNowPage = 1;
  std::optional<CocInfo> chosen_;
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
