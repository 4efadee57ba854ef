#pragma once
// Asks before the player pays gold. Missing gold is paid in ingots.
//
//   GameHelper::ShowComPurchaseWindow().LoadWarningTips("...").LoadIngotInfo(gold).SetSureBtnClickCallback([] { ... });
#include "layouts/Com_PurchaseWindow.h"
#include "protocol/core/ItemRecords.h"

class Com_PurchaseWindow : public layout::Com_PurchaseWindow<> {
public:
  using Action = std::function<void()>;

  Com_PurchaseWindow& LoadTitle(std::string_view title);  // replaces the default title; all parameters for texts are text keys
  Com_PurchaseWindow& LoadItemInfo(std::int32_t itemId, EAwardType awardType, std::int64_t num);  // shows the item to buy
  Com_PurchaseWindow& LoadWarningTips(std::string_view tips);                                     // explains the purchase
  Com_PurchaseWindow& LoadIngotInfo(std::int64_t boundIngotCost);
  Com_PurchaseWindow& SetSureBtnClickCallback(Action sure);  // runs if the player agrees and can pay

protected:
  void OnLoadedUIObj() override;

private:
  Action HandleSureBtnClick;
  std::optional<std::int64_t> price_;  // in gold
  bool IsIngotEnough = false;

  void OnSureBtnClick();
  void CloseWindow();
};
