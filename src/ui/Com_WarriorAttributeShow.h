#pragma once
// A general as a card over the screen: to look at, to put up for sale, or to take off the market.
#include <cstdint>
#include <functional>

#include "ui/WarriorCard.h"

struct WarriorSale {
  std::int64_t sellMoneyMax = 0;                              // the highest price that can be asked
  std::int64_t sellMoney = 0;                                 // what he is on the market for
  std::function<void(std::int64_t price)> clickShelves = {};  // the player is sure
};

class Com_WarriorAttributeShow : public UIBase {
public:
  enum class ComWarriorUiType { WarriorDetails = 0, SellWarrior = 1, CancelSell = 2 };

  void SetWarriorInUi(const CLS_WarriorInfo& warData, Node& parent, ComWarriorUiType warrType = ComWarriorUiType::WarriorDetails,
                      WarriorSale sale = {});
  // As he joins, over all dialogs.
  void SetWarriorInUi(std::int32_t warriorConfigId, bool isDestroyWarriorAttributeWindow);

  // Dearer than his kind usually is, the rest of the price is taxed higher.
  static std::int64_t saleTax(std::int64_t price, std::int64_t maxPrice, std::int64_t count = 1);

  bool back() override { return ClickClose(), true; }

private:
  Image Img_ShadeBg{this, "Img_ShadeBg"};
  Tran Tran_GeneralAttribute{this, "Tran_GeneralAttribute"};
  Button Btn_AttributeClose{this, "Tran_GeneralAttribute/Btn_AttributeClose"};

  Tran Tran_SellGeneral{this, "Tran_SellGeneral"};
  Button Btn_Close{this, "Tran_SellGeneral/Btn_Close"}, Btn_Cancel{this, "Tran_SellGeneral/Btn_Cancel"};
  Button Btn_Shelves{this, "Tran_SellGeneral/Btn_Shelves"};
  Text Txt_ShelvesOrCancelSell{this, "Tran_SellGeneral/Btn_Shelves/Txt_ShelvesOrCancelSell"};
  Text Txt_PriceNum{this, "Tran_SellGeneral/Tran_Price/Txt_PriceNum"};
  Button Btn_InputMoney{this, "Tran_SellGeneral/Tran_Price/Btn_InputMoney"};
  Tran Tran_Poundage{this, "Tran_SellGeneral/Tran_Poundage"};
  Text Txt_poundageNum{this, "Tran_SellGeneral/Tran_Poundage/Txt_poundageNum"};

  Control<WarriorCard> card{this, "WarriorCard"};

  Tran Tran_SalesTips{this, "Tran_SalesTips"};
  Text Txt_desc{this, "Tran_SalesTips/Txt_desc"};
  Button Btn_close{this, "Tran_SalesTips/Btn_close"}, Btn_closeTips{this, "Tran_SalesTips/Btn_closeTips"};
  Button Btn_OK_2{this, "Tran_SalesTips/Btn_OK_2"};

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
