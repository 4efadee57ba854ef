#pragma once
// Row for an order on the exchange. The player can cancel his own orders.
#include "engine/date_time.h"
#include "layouts/Page_Bourse.h"
#include "ui/RowAction.h"

struct CLS_DesignInfo;

class SolTradeItem : public layout::SolTradeItem<> {
public:
  void SetInfo(const CLS_DesignInfo& order, std::int64_t groupSize, std::string_view kind, bool own);
  void SetSelect(bool selected) { Img_Trade_Select.setActive(selected); }

  RowAction<> onTap{this, Img_Trade_Item_Bg}, onDelete{this, Btn_Trade_Item_Delete};

protected:
  void OnLoadedUIObj() override;

private:
  DateTime expires_{0};

  void showTimeLeft();
};
