/*
 * Fills one window for three uses, told apart by mWarrType: details, a new offer and the
 * withdrawal of an offer. SetWarriorInUi() stores the general, the use and the sale, then shows
 * the matching parts. For an offer, the number keyboard sets SellMoney, ClickShelves() checks it
 * and shows the tax, and ClickShelvesOK() hides the window and hands the price to the
 * `clickShelves` callback. A withdrawal skips those price checks and asks in a pop-up instead.
 */
#include "ui/Com_WarriorAttributeShow.h"

#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/WarriorHelper.h"
#include "data/global_constants.h"
#include "data/tables/lord.h"
#include "data/tables/warriors.h"
#include "data/unlocks.h"
#include "data/warrior_lists.h"
#include "engine/format.h"
#include "rules/generals.h"
#include "rules/prices.h"
#include "ui/UIManager.h"

void Com_WarriorAttributeShow::OnLoadedUIObj() {
  for (const auto* close : {&Btn_AttributeClose, &Btn_Close, &Btn_Cancel}) setOnClick([this] { ClickClose(); }, *close);
  setOnClick(
      [this] {
        // A tap on the shaded background closes only the details, so it can't discard a sale or
        // withdrawal that the player is working on.
        if (mWarrType == ComWarriorUiType::WarriorDetails) ClickClose();
      },
      Img_ShadeBg);
  setOnClick([this] { ClickInputMoney(); }, Btn_InputMoney);
  setOnClick([this] { ClickShelves(); }, Btn_Shelves);
  setOnClick([this] { ClickShelvesOK(); }, Btn_OK_2);
  for (const auto* back : {&Btn_close, &Btn_closeTips}) setOnClick([this] { Tran_SalesTips.setActive(false); }, *back);
}

void Com_WarriorAttributeShow::SetWarriorInUi(const CLS_WarriorInfo& warData, Node& parent, ComWarriorUiType warrType,
                                              WarriorSale sale) {
  mWarriorData = warData;
  mWarrType = warrType;
  sale_ = std::move(sale);
  node().setParent(parent, Keep::LocalPlace);

  const bool details = warrType == ComWarriorUiType::WarriorDetails, cancel = warrType == ComWarriorUiType::CancelSell;
  card->show(warData, !details);
  node().setPosition({0, details ? (Tran_GeneralAttribute->size().y - node().size().y) / 2 : 0, 0});  // centres the visible part
  Tran_GeneralAttribute.setActive(details);
  Tran_SellGeneral.setActive(!details);
  Tran_SalesTips.setActive(false);
  Btn_InputMoney.setActive(!cancel);
  Tran_Poundage.setActive(!cancel);
  Txt_ShelvesOrCancelSell.say(cancel ? "tradeTips_down" : "tradeTips_up");
  const auto* privilege = details ? nullptr : UIDataManager::GetVipPrivilege();
  Txt_poundageNum.show(privilege ? privilege->CocSellCost : 0);
  refreshBuyNumer(std::to_string(sale_.sellMoney));
  node().setActive(true);
}

void Com_WarriorAttributeShow::SetWarriorInUi(std::int32_t warriorConfigId, bool isDestroyWarriorAttributeWindow) {
  _isDestroyWarriorAttributeWindow = isDestroyWarriorAttributeWindow;
  // If no general can be generated for the id, the window is neither filled nor shown.
  if (const auto warrior = WarriorHelper::GenerateWarriorInfo(warriorConfigId))
    SetWarriorInUi(*warrior, MainManager::UI().PanelWindow());
}

void Com_WarriorAttributeShow::ClickClose() {
  SellMoney = 0;
  // A destroyed window sends no message; a hidden one tells the listeners that it has closed.
  if (_isDestroyWarriorAttributeWindow) return node().destroy();
  node().setActive(false);
  MessageDispatcher::SendMessage("UI_CocShellWarriorClose_Event");
}

// --- the sale of the general --------------------------------------------------------------------------------------------

void Com_WarriorAttributeShow::ClickInputMoney() {
  MainManager::UI().ShowNumKeyBoard(Btn_InputMoney.node(), 0, double(sale_.sellMoneyMax),
                                    [self = Ref(this)](const std::string& number) {
                                      // The keyboard can outlive this window, so the callback
                                      // checks the reference first.
                                      if (self) self->refreshBuyNumer(number);
                                    });
}

void Com_WarriorAttributeShow::refreshBuyNumer(const std::string& number) {
  // Input that isn't a number counts as 0, which ClickShelves() refuses for a new offer.
  SellMoney = parseLong(number).value_or(0);
  Txt_PriceNum.show(SellMoney);
}

std::int64_t Com_WarriorAttributeShow::saleTax(std::int64_t price, std::int64_t maxPrice, std::int64_t count) {
  const auto* privilege = ConfigUtil::mConfigVipPrivilegeData[0];
  // The rate is cut to a whole number: 5.9 would become 5.
  const auto rateAbove = std::int64_t(UIDataManager::constant<double>(EGlobalId::拍卖行溢价超出部分税率));
  return rules::saleTax(price, maxPrice, count, privilege ? privilege->CocSellTax : 0, rateAbove);
}

void Com_WarriorAttributeShow::ClickShelves() {
  if (!mWarriorData.DictEquiped.empty()) return prompt("ShangHui_tips_20");
  if (mWarrType != ComWarriorUiType::SellWarrior)
    return MainManager::UI().ShowPopUp("ShangHui_tips_17", ePopUpType::TypeCancelOK, [self = Ref(this)] {
      if (self) self->ClickShelvesOK();
    });
  // From here on, the checks are for a new offer. The general must not be the player's last one,
  // and the price must exceed MinTradePrice: with a minimum of 100, 100 is refused and 101 passes.
  if (!UIDataManager::hasFighterBesides({mWarriorData.Id})) return prompt("Warrior_OneMustStay");
  if (SellMoney == 0) return prompt("ShangHui_tips_18");
  const auto* row = ConfigUtil::mConfigWarriorData[mWarriorData.ConfigId];
  if (!row) return;
  if (SellMoney <= row->MinTradePrice) return prompt(Util::StringFormat("ShangHui_tips_19", row->MinTradePrice));

  Txt_desc.say("Trade_newTips1", saleTax(SellMoney, rules::usualPrice(*row, mWarriorData.AdvanceLv)));
  Tran_SalesTips.setActive(true);
}

void Com_WarriorAttributeShow::ClickShelvesOK() {
  const auto price = std::exchange(SellMoney, 0);
  node().setActive(false);
  // Runs a copy, because the callback may call SetWarriorInUi(), which replaces sale_.
  if (const auto agreed = sale_.clickShelves) agreed(price);
}
