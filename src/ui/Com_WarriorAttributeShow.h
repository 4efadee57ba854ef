#pragma once
// A general as a card over the screen: to look at, to put up for sale, or to take off the market.
#include <cstdint>
#include <functional>

#include "layouts/Com_WarriorAttributeShow.h"
#include "ui/WarriorCard.h"

struct WarriorSale {
  std::int64_t sellMoneyMax = 0;                              // the highest price that can be asked
  std::int64_t sellMoney = 0;                                 // what he is on the market for
  std::function<void(std::int64_t price)> clickShelves = {};  // the player is sure
};

class Com_WarriorAttributeShow : public layout::Com_WarriorAttributeShow<> {
public:
  enum class ComWarriorUiType { WarriorDetails = 0, SellWarrior = 1, CancelSell = 2 };

  void SetWarriorInUi(const CLS_WarriorInfo& warData, Node& parent, ComWarriorUiType warrType = ComWarriorUiType::WarriorDetails,
                      WarriorSale sale = {});
  // As he joins, over all dialogs.
  void SetWarriorInUi(std::int32_t warriorConfigId, bool isDestroyWarriorAttributeWindow);

  // Dearer than his kind usually is, the rest of the price is taxed higher.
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
