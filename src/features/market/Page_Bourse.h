#pragma once
// The exchange, where gold is traded for ingots: the orders of other players, the player's own, and his past trades.
#include "features/market/SolTradeItem.h"
#include "features/market/SolTradeJournalItem.h"
#include "stores/BourseManager.h"
#include "ui/NumberPicker.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class Page_Bourse : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  struct Tab;  // what differs between the four
  struct Figure {
    Figure(UIBase* owner, std::string_view name, std::string_view number) : name(owner, name), number(owner, number) {}
    Text name, number;
    void show(std::string_view key, std::string value) const;
    void show(std::string_view key, std::int64_t value) const { show(key, std::to_string(value)); }
  };

  Tran Tran_TopBg{this, "Tran_TopBg"};
  Toggle Tog_Buy{this, "Toggle_Title/Tog_Buy"}, Tog_Sold{this, "Toggle_Title/Tog_Sold"};
  Toggle Tog_Pending_Buy{this, "Toggle_Title/Tog_Pending_Buy"}, Tog_Pending_Sold{this, "Toggle_Title/Tog_Pending_Sold"};
  Button Txt_Trade_Record{this, "Toggle_Title/Txt_Trade_Record"};

  Tran Tran_Trade_Panel{this, "Tran_Trade_Panel"};
  Text Txt_Time{this, "Tran_Trade_Panel/Txt_Time"};            // the orderer, or how long the order stands
  Text Txt_Deal_Text{this, "Tran_Trade_Panel/Txt_Deal_Text"};  // over the buttons that take orders back
  Text Txt_Gold{this, "Tran_Trade_Panel/Img_Gold/Txt_Gold"};   // the player's ingots
  Text Txt_NoOrder{this, "Tran_Trade_Panel/Txt_NoOrder"};
  Tran Tran_Scroll_Area{this, "Tran_Trade_Panel/Tran_Scroll_Area"};
  RowTemplate<SolTradeItem> Sol_Trade_Item{this, "Tran_Trade_Panel/Tran_Scroll_Area/Sol_Trade_Item"};
  Button Btn_Previous{this, "Tran_Trade_Panel/Btn_Previous"}, Btn_Next{this, "Tran_Trade_Panel/Btn_Next"};
  Text Txt_Jump{this, "Tran_Trade_Panel/Txt_Jump"}, Txt_numTips{this, "Tran_Trade_Panel/Txt_numTips"};

  Tran Tran_select{this, "Tran_Trade_Panel/Tran_select"};  // "choose an order first"
  Text Txt_plsSelect{this, "Tran_Trade_Panel/Tran_select/Txt_plsSelect"};
  Tran Tran_Deal{this, "Tran_Trade_Panel/Tran_Deal"};
  Button Img_Num_Shuru{this, "Tran_Trade_Panel/Tran_Deal/Img_Num_Shuru"};
  Text Txt_Num_Shuru{this, "Tran_Trade_Panel/Tran_Deal/Img_Num_Shuru/Txt_Num_Shuru"};
  Button Btn_Num_Minus{this, "Tran_Trade_Panel/Tran_Deal/Btn_Num_Minus"},
      Btn_Num_Plus{this, "Tran_Trade_Panel/Tran_Deal/Btn_Num_Plus"};
  Tran Tran_Price{this, "Tran_Trade_Panel/Tran_Deal/Tran_Price"};
  Button Img_Price_Shuru{this, "Tran_Trade_Panel/Tran_Deal/Tran_Price/Img_Price_Shuru"};
  Text Txt_Price_Shuru{this, "Tran_Trade_Panel/Tran_Deal/Tran_Price/Img_Price_Shuru/Txt_Price_Shuru"};
  Button Btn_Price_Minus{this, "Tran_Trade_Panel/Tran_Deal/Tran_Price/Btn_Price_Minus"};
  Button Btn_Price_Plus{this, "Tran_Trade_Panel/Tran_Deal/Tran_Price/Btn_Price_Plus"};
  Figure first_{this, "Tran_Trade_Panel/Tran_Deal/Txt_1", "Tran_Trade_Panel/Tran_Deal/Txt_Figure1"};
  Figure second_{this, "Tran_Trade_Panel/Tran_Deal/Txt_3", "Tran_Trade_Panel/Tran_Deal/Txt_Figure2"};
  Figure third_{this, "Tran_Trade_Panel/Tran_Deal/Txt_4", "Tran_Trade_Panel/Tran_Deal/Txt_Figure3"};
  Button Btn_Confirm{this, "Tran_Trade_Panel/Tran_Deal/Btn_Confirm"};
  Text Txt_Confirm{this, "Tran_Trade_Panel/Tran_Deal/Btn_Confirm/Txt_Confirm"};

  Tran Tran_Trade_Journal{this, "Tran_Trade_Journal"};
  Toggle Tog_Buy_Journal{this, "Tran_Trade_Journal/Toggle_Journal/Tog_Buy_Journal"};
  Toggle Tog_Sold_Journal{this, "Tran_Trade_Journal/Toggle_Journal/Tog_Sold_Journal"};
  Tran Tran_Journal_Area{this, "Tran_Trade_Journal/Tran_Journal_Area"};
  RowTemplate<SolTradeJournalItem> Sol_Trade_Journal_Item{this, "Tran_Trade_Journal/Tran_Journal_Area/Sol_Trade_Journal_Item"};
  Text Txt_NoTrade{this, "Tran_Trade_Journal/Txt_NoTrade"};

  Rows<SolTradeItem> rows_{Sol_Trade_Item};
  ScrollList<SolTradeJournalItem> journal_{*this, Tran_Journal_Area, Sol_Trade_Journal_Item};
  NumberPicker groups_{*this, Img_Num_Shuru, Txt_Num_Shuru, Btn_Num_Minus, Btn_Num_Plus};
  NumberPicker price_{*this, Img_Price_Shuru, Txt_Price_Shuru, Btn_Price_Minus, Btn_Price_Plus};

  std::vector<CLS_DesignInfo> orders_;  // of the server's pages up to the one that came last
  int page_ = 1, totalPage = 0;         // five orders each
  std::optional<CLS_DesignInfo> chosen_;
  std::int64_t groupSize_ = 0, maxGroups_ = 0;

  const Tab& tab() const;
  void openTab(BourseManager::TradeType type);
  void ReceiveList(const G2C_Exchange_List& answer);
  void turnPage(int by);
  void showItemByPage();
  void choose(std::optional<CLS_DesignInfo> order);
  void showDeal();
  void confirm();
  void showTradeLog();
  void ReceiveTradeLogList();
};
