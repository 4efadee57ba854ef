#pragma once
// Asks before the player pays at once, in gold. What he lacks of it is taken in ingots.
//
//   GameHelper::ShowComPurchaseWindow().LoadWarningTips("...").LoadIngotInfo(gold).SetSureBtnClickCallback([] { ... });
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

class Com_PurchaseWindow : public UIBase {
public:
  using Action = std::function<void()>;

  Com_PurchaseWindow& LoadTitle(std::string_view title);  // in place of "buy at once"; texts are keys
  Com_PurchaseWindow& LoadItemInfo(std::int32_t itemId, EAwardType awardType, std::int64_t num);  // what is bought,
  Com_PurchaseWindow& LoadWarningTips(std::string_view tips);                                     // or what is done
  Com_PurchaseWindow& LoadIngotInfo(std::int64_t boundIngotCost);
  Com_PurchaseWindow& SetSureBtnClickCallback(Action sure);  // runs where he can pay

  bool back() override { return CloseWindow(), true; }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Shade{this, "Bg/Img_Shade"};
  Text Txt_Title{this, "Txt_Title"};
  Tran Tran_Item{this, "Tran_Item"}, Tran_ItemIcon{this, "Tran_Item/Tran_ItemIcon"};
  Text Txt_ItemName{this, "Tran_Item/Txt_ItemName"};
  Tran Tran_Warning{this, "Tran_Warning"};
  Text Txt_Warning{this, "Tran_Warning/Txt_Warning"};
  Tran Tran_BoundIngot{this, "Ingot/Tran_BoundIngot"}, Tran_Ingot{this, "Ingot/Tran_Ingot"};  // gold, ingots
  Text Txt_Ingot_Cost_Bound{this, "Ingot/Tran_BoundIngot/Txt_Ingot_Cost_Bound"};
  Text Txt_Ingot_Cost{this, "Ingot/Tran_Ingot/Txt_Ingot_Cost"};
  Button Btn_Sure{this, "Btn_Sure"}, Btn_Cancel{this, "Btn_Cancel"}, Btn_Close{this, "Btn_Close"};

  Action HandleSureBtnClick;
  bool IsIngotEnough = false;

  void OnSureBtnClick();
  void CloseWindow();
};
