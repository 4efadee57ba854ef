#pragma once
// Panel where the player offers goods in the trading house, or withdraws an offer. Also lists other players' offers in the same
// category, so that he can compare prices.
#include "features/market/SolShellDesGoods.h"
#include "ui/Com_DecContEle.h"
#include "ui/NumberPicker.h"
#include "ui/ScrollList.h"

struct ConfigItem;

class CocSalePanel : public UIBase {
public:
  void sell(const CocInfo& goods, ECocGoodsType type);  // goods.count(): number of units that the player owns
  void takeBack(const CocInfo& offer);
  void close();
  // Returns the id of the player's own offer that the panel shows, or 0 if it shows none of his offers.
  std::int64_t offerId() const { return isOwnOffer_ && node().activeSelf() ? goods_.mAuctionInfo.Id : 0; }

  std::function<void()> onClose;

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_SellText1{this, "Txt_SellText1"};
  Tran Tran_NowShell{this, "Tran_NowShell"};
  RowTemplate<SolShellDesGoods> Sol_ShellDesGoods{this, "Tran_NowShell/Sol_ShellDesGoods"};
  Text Txt_NoNowItem{this, "Txt_NoNowItem"};

  Tran Tran_NowShellIconParent{this, "Tran_NowShellIconParent"};
  Text Txt_ShellDesItemName{this, "Txt_ShellDesItemName"}, Txt_ShellDesItemLv{this, "Txt_ShellDesItemLv"};
  Text Txt_EquipRate{this, "Txt_EquipRate"};
  ScrollRect Tran_Viewport{this, "Tran_Viewport"};
  Text Txt_PropIntroduce{this, "Tran_Viewport/Tran_ScrollViewItem/Txt_PropIntroduce"};
  Widget<Com_DecContEle> EquipEle1{this, "Tran_Viewport/Tran_ScrollViewItem/Tran_base"};
  Widget<Com_DecContEle> EquipEle2{this, "Tran_Viewport/Tran_ScrollViewItem/Tran_affixes"};
  Tran Tran_SellNum{this, "Tran_SellNum"};
  Button Btn_NumberShellUp{this, "Tran_SellNum/Btn_NumberShellUp"};
  Text Txt_NumberShellUp{this, "Tran_SellNum/Btn_NumberShellUp/Txt_NumberShellUp"};
  Button Btn_NumMinus{this, "Tran_SellNum/Btn_NumMinus"}, Btn_NumPlus{this, "Tran_SellNum/Btn_NumPlus"};
  Tran Tran_SellPrice{this, "Tran_SellPrice"};
  Button Btn_NumberShellPrice{this, "Tran_SellPrice/Btn_NumberShellPrice"};
  Text Txt_NumberShellPrice{this, "Tran_SellPrice/Btn_NumberShellPrice/Txt_NumberShellPrice"};
  Button Btn_PriceMinus{this, "Tran_SellPrice/Btn_PriceMinus"}, Btn_PricePlus{this, "Tran_SellPrice/Btn_PricePlus"};
  Tran Tran_TotalPrice{this, "Tran_TotalPrice"};
  Text Txt_NumberTotalsellPrice{this, "Tran_TotalPrice/Txt_NumberTotalsellPrice"};
  Tran Tran_Tax{this, "Tran_Tax"};
  Text Txt_ShellNumerSui{this, "Tran_Tax/Txt_ShellNumerSui"};  // the fee that the player pays for making an offer
  Button Btn_ShellUpOrDown{this, "Btn_ShellUpOrDown"}, Btn_ShellDesCanle{this, "Btn_ShellDesCanle"};
  Button Btn_ShellClose{this, "Btn_ShellClose"};
  Text Txt_SellUpOrDown{this, "Btn_ShellUpOrDown/Txt_SellUpOrDown"};

  Tran Tran_SalesTips{this, "Tran_SalesTips"};
  Text Txt_desc{this, "Tran_SalesTips/Txt_desc"};
  Button Btn_sure{this, "Tran_SalesTips/Btn_sure"}, Btn_closeTips{this, "Tran_SalesTips/Btn_closeTips"};
  Button Btn_close{this, "Tran_SalesTips/Btn_close"};

  ScrollList<SolShellDesGoods> others_{*this, Tran_NowShell, Sol_ShellDesGoods};
  NumberPicker count_{*this, Btn_NumberShellUp, Txt_NumberShellUp, Btn_NumMinus, Btn_NumPlus};
  NumberPicker price_{*this, Btn_NumberShellPrice, Txt_NumberShellPrice, Btn_PriceMinus, Btn_PricePlus};
  GoodsIcon icon_;

  CocInfo goods_;
  ECocGoodsType type_{};
  bool isOwnOffer_ = false;

  void show(const CocInfo& goods, ECocGoodsType type, bool isOwnOffer);
  void describe(const ConfigItem& item);
  void describe(const CLS_EquipInfo& piece);
  void showOthers(std::vector<CocInfo> others);
  void RefreshTradingInfo();
  void ShellReturnBtnOnClick();
  std::int64_t saleTax() const;
};
