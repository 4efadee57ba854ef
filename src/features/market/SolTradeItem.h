#pragma once
// An order of the exchange: another player's, or one of the player's own, which he may take back.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

struct CLS_DesignInfo;

class SolTradeItem : public UIBase {
public:
  void SetInfo(const CLS_DesignInfo& order, std::int64_t groupSize, std::string_view kind, bool own);
  void SetSelect(bool selected) { Img_Trade_Select.setActive(selected); }

  RowAction<> onTap, onDelete;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Trade_Item_Bg{this, "Img_Trade_Item_Bg"}, Img_Trade_Select{this, "Img_Trade_Select"};
  Text Txt_Trade_Type{this, "Txt_Trade_Type"};
  Text Txt_Trade_Item_Num{this, "Img_Resource_icon/Txt_Trade_Item_Num"},
      Txt_Trade_Item_Money{this, "Money_icon/Txt_Trade_Item_Money"};
  Text Txt_Trade_Name{this, "Txt_Trade_Name"}, Txt_Trade_Item_Time{this, "Txt_Trade_Item_Time"};
  Button Btn_Trade_Item_Delete{this, "Btn_Trade_Item_Delete"};
};
