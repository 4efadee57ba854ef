#pragma once
// Asks before the player pays at once, in gold. What he lacks of it is taken in ingots.
//
//   GameHelper::ShowComPurchaseWindow().LoadWarningTips("...").LoadIngotInfo(gold).SetSureBtnClickCallback([] { ... });
#include "layouts/Com_PurchaseWindow.h"
#include "protocol/core/ItemRecords.h"

class Com_PurchaseWindow : public layout::Com_PurchaseWindow<> {
public:
  using Action = std::function<void()>;

  Com_PurchaseWindow& LoadTitle(std::string_view title);  // in place of "buy at once"; texts are keys
  Com_PurchaseWindow& LoadItemInfo(std::int32_t itemId, EAwardType awardType, std::int64_t num);  // what is bought,
  Com_PurchaseWindow& LoadWarningTips(std::string_view tips);                                     // or what is done
  Com_PurchaseWindow& LoadIngotInfo(std::int64_t boundIngotCost);
  Com_PurchaseWindow& SetSureBtnClickCallback(Action sure);  // runs where he can pay

protected:
  void OnLoadedUIObj() override;

private:
  Action HandleSureBtnClick;
  std::optional<std::int64_t> price_;  // in gold
  bool IsIngotEnough = false;

  void OnSureBtnClick();
  void CloseWindow();
};
