#pragma once
// Goods that the player puts up for sale, or takes back, beside what others ask for the like.
#include "features/market/SolShellDesGoods.h"
#include "ui/NumberPicker.h"
#include "ui/ScrollList.h"

class CocSalePanel : public UIBase {
public:
  void sell(const CocInfo& goods, ECocGoodsType type);  // all that the player has of them
  void takeBack(const CocInfo& offer);
  void close();

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_SellText1{this, "Txt_SellText1"};
  Tran Tran_NowShell{this, "Tran_NowShell"};
  RowTemplate<SolShellDesGoods> Sol_ShellDesGoods{this, "Tran_NowShell/Sol_ShellDesGoods"};
  Text Txt_NoNowItem{this, "Txt_NoNowItem"};

  Tran Tran_NowShellIconParent{this, "Tran_NowShellIconParent"};
  Text Txt_ShellDesItemName{this, "Txt_ShellDesItemName"}, Txt_ShellDesItemLv{this, "Txt_ShellDesItemLv"};
  Text Txt_PropIntroduce{this, "Txt_PropIntroduce"};
  Tran Tran_SellNum{this, "Tran_SellNum"};
  Button Btn_NumberShellUp{this, "Tran_SellNum/Btn_NumberShellUp"};
  Text Txt_NumberShellUp{this, "Tran_SellNum/Btn_NumberShellUp/Txt_NumberShellUp"};
  Button Btn_NumMinus{this, "Tran_SellNum/Btn_NumMinus"}, Btn_NumPlus{this, "Tran_SellNum/Btn_NumPlus"};
  Button Btn_NumberShellPrice{this, "Tran_SellPrice/Btn_NumberShellPrice"};
  Text Txt_NumberShellPrice{this, "Tran_SellPrice/Btn_NumberShellPrice/Txt_NumberShellPrice"};
  Button Btn_PriceMinus{this, "Tran_SellPrice/Btn_PriceMinus"}, Btn_PricePlus{this, "Tran_SellPrice/Btn_PricePlus"};
  Text Txt_NumberTotalsellPrice{this, "Tran_TotalPrice/Txt_NumberTotalsellPrice"};
  Tran Tran_Tax{this, "Tran_Tax"};
  Text Txt_ShellNumerSui{this, "Tran_Tax/Txt_ShellNumerSui"};  // what offering costs
  Button Btn_ShellUpOrDown{this, "Btn_ShellUpOrDown"}, Btn_ShellDesCanle{this, "Btn_ShellDesCanle"}, Btn_ShellClose{this, "Btn_ShellClose"};
  Text Txt_SellUpOrDown{this, "Btn_ShellUpOrDown/Txt_SellUpOrDown"};

  Tran Tran_SalesTips{this, "Tran_SalesTips"};
  Text Txt_desc{this, "Tran_SalesTips/Txt_desc"};
  Button Btn_sure{this, "Tran_SalesTips/Btn_sure"}, Btn_closeTips{this, "Tran_SalesTips/Btn_closeTips"};

  ScrollList<SolShellDesGoods> others_{*this, Tran_NowShell, Sol_ShellDesGoods};
  NumberPicker count_{*this, Btn_NumberShellUp, Txt_NumberShellUp, Btn_NumMinus, Btn_NumPlus};
  NumberPicker price_{*this, Btn_NumberShellPrice, Txt_NumberShellPrice, Btn_PriceMinus, Btn_PricePlus};
  GoodsIcon icon_;

  CocInfo goods_;
  ECocGoodsType type_{};
  bool taking_ = false;  // back

  void show(const CocInfo& goods, ECocGoodsType type, bool taking);
  void showOthers();
  void RefreshTradingInfo();
  void ShellReturnBtnOnClick();
  std::int64_t saleTax() const;
};
