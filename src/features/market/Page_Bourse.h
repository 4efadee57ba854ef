#pragma once
// Screen of the exchange, where players trade gold for ingots. It shows the orders of other players, the player's own orders, and
// past trades.
#include "features/market/SolTradeItem.h"
#include "features/market/SolTradeJournalItem.h"
#include "layouts/Page_Bourse.h"
#include "stores/BourseManager.h"
#include "ui/NumberPicker.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class Page_Bourse : public layout::Page_Bourse<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct Tab;  // properties in which the four tabs differ
  struct Figure {
    Figure(UIBase* owner, std::string_view name, std::string_view number) : name(owner, name), number(owner, number) {}
    Text name, number;
    void show(std::string_view key, std::string value) const;
    void show(std::string_view key, std::int64_t value) const { show(key, std::to_string(value)); }
  };

  Figure first_{this, "Tran_Trade_Panel/Tran_Deal/Txt_1", "Tran_Trade_Panel/Tran_Deal/Txt_Figure1"};
  Figure second_{this, "Tran_Trade_Panel/Tran_Deal/Txt_3", "Tran_Trade_Panel/Tran_Deal/Txt_Figure2"};
  Figure third_{this, "Tran_Trade_Panel/Tran_Deal/Txt_4", "Tran_Trade_Panel/Tran_Deal/Txt_Figure3"};

  Rows<SolTradeItem> rows_{Sol_Trade_Item};
  ScrollList<SolTradeJournalItem> journal_{*this, Tran_Journal_Area, Sol_Trade_Journal_Item};
  NumberPicker groups_{*this, Img_Num_Shuru, Txt_Num_Shuru, Btn_Num_Minus, Btn_Num_Plus};
  NumberPicker price_{*this, Img_Price_Shuru, Txt_Price_Shuru, Btn_Price_Minus, Btn_Price_Plus};

  std::vector<CLS_DesignInfo> orders_;  // orders that the client has received for the open tab
  int page_ = 1, totalPage = 0;         // current page and number of pages; a page shows five orders
  std::optional<CLS_DesignInfo> chosen_;
  std::int64_t groupSize_ = 0, maxGroups_ = 0;
  std::pair<std::int64_t, std::int64_t> money_;  // last known gold and ingots of the player

  const Tab& tab() const;
  void openTab(BourseManager::TradeType type);
  void ReceiveList(const G2C_Exchange_List& answer);
  void openPage(int page);
  void turnPage(int by);
  void showItemByPage();
  void choose(std::optional<CLS_DesignInfo> order);
  void showDeal();
  void confirm();
  int tradeLogType() const;  // C2G_GetTransactionLogList::Type for the open tab of past trades
  void showTradeLog();
  void ReceiveTradeLogList();
};
