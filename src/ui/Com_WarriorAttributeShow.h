#pragma once
// A general's card above the screen, for viewing him, offering him for sale, or withdrawing the offer.
#include <cstdint>
#include <functional>

#include "layouts/Com_WarriorAttributeShow.h"
#include "ui/WarriorCard.h"

struct WarriorSale {
  std::int64_t sellMoneyMax = 0;                              // the highest allowed price
  std::int64_t sellMoney = 0;                                 // the price of the current offer
  std::function<void(std::int64_t price)> clickShelves = {};  // runs when the player confirms
};

class Com_WarriorAttributeShow : public layout::Com_WarriorAttributeShow<> {
public:
  enum class ComWarriorUiType { WarriorDetails = 0, SellWarrior = 1, CancelSell = 2 };

  void SetWarriorInUi(const CLS_WarriorInfo& warData, Node& parent, ComWarriorUiType warrType = ComWarriorUiType::WarriorDetails,
                      WarriorSale sale = {});
  // Shows a general who has just joined, above all dialogs.
  void SetWarriorInUi(std::int32_t warriorConfigId, bool isDestroyWarriorAttributeWindow);

  // Tax on a sale. The part of the price above `maxPrice` has its own tax rate.
  static std::int64_t saleTax(std::int64_t price, std::int64_t maxPrice, std::int64_t count = 1);

private:
  Widget<WarriorCard> card{this, "WarriorCard"};

  CLS_WarriorInfo mWarriorData;
  ComWarriorUiType mWarrType = ComWarriorUiType::WarriorDetails;
  WarriorSale sale_;
  std::int64_t SellMoney = 0;
  bool _isDestroyWarriorAttributeWindow = false;

  void OnLoadedUIObj() override;
  void ClickClose();
  void ClickInputMoney();
  void refreshBuyNumer(const std::string& number);
  void ClickShelves();
  void ClickShelvesOK();
};
