#pragma once
// A window with a general's details. On the market, the player also uses it to offer the general for sale or to withdraw the
// offer.
#include <cstdint>
#include <functional>

#include "layouts/Com_WarriorAttributeShow.h"
#include "ui/WarriorCard.h"

struct WarriorSale {
  std::int64_t sellMoneyMax = 0;                              // the highest price that the player can enter
  std::int64_t sellMoney = 0;                                 // the price of the current offer
  std::function<void(std::int64_t price)> clickShelves = {};  // runs when the player confirms the sale or withdrawal
};

class Com_WarriorAttributeShow : public layout::Com_WarriorAttributeShow<> {
public:
  enum class ComWarriorUiType { WarriorDetails = 0, SellWarrior = 1, CancelSell = 2 };

  void SetWarriorInUi(const CLS_WarriorInfo& warData, Node& parent, ComWarriorUiType warrType = ComWarriorUiType::WarriorDetails,
                      WarriorSale sale = {});
  // Shows the general with this ConfigWarrior::Id at level 1. If `isDestroyWarriorAttributeWindow` is true, the window is
  // destroyed when the player closes it; otherwise it is only hidden.
  void SetWarriorInUi(std::int32_t warriorConfigId, bool isDestroyWarriorAttributeWindow);

  // Returns the tax on a sale. `maxPrice` is the usual price; the part of the price above it has a different tax rate.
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
