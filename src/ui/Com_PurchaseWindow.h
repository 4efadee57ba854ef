#pragma once
// Asks the player to confirm a price in gold. If he has too little gold, he pays the rest in ingots.
//
//   GameHelper::ShowComPurchaseWindow().LoadWarningTips("...").LoadIngotInfo(gold).SetSureBtnClickCallback([] { ... });
#include "layouts/Com_PurchaseWindow.h"
#include "protocol/core/ItemRecords.h"

class Com_PurchaseWindow : public layout::Com_PurchaseWindow<> {
public:
  using Action = std::function<void()>;

  Com_PurchaseWindow& LoadTitle(std::string_view title);  // replaces the default title
  Com_PurchaseWindow& LoadItemInfo(std::int32_t itemId, EAwardType awardType, std::int64_t num);
  Com_PurchaseWindow& LoadWarningTips(std::string_view tips);
  Com_PurchaseWindow& LoadIngotInfo(std::int64_t boundIngotCost);
  Com_PurchaseWindow& SetSureBtnClickCallback(Action sure);  // `sure` runs if the player agrees and can pay

protected:
  void OnLoadedUIObj() override;

private:
  Action HandleSureBtnClick;
  std::optional<std::int64_t> price_;  // in gold
  bool IsIngotEnough = false;

  void OnSureBtnClick();
  void CloseWindow();
};
