/*
 * Shows one kind of goods, either to sell it or to withdraw the player's own offer. sell() and
 * takeBack() both go through show(), which fills the panel, sets the limits of the two number
 * pickers and requests offers of the same category for comparison. The main button then withdraws
 * or opens a box with the tax, and only the box's confirm button sends the sale. isOwnOffer_
 * decides between the two ways, and goods_ and type_ keep what the later steps need.
 */
#include "features/market/CocSalePanel.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "rules/prices.h"
#include "stores/CocInfoMgr.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/TextColorManager.h"
#include "ui/equip_texts.h"

void CocSalePanel::OnLoadedUIObj() {
  for (const auto* back : {&Btn_ShellClose, &Btn_ShellDesCanle}) setOnClick([this] { close(); }, *back);
  setOnClick([this] { ShellReturnBtnOnClick(); }, Btn_ShellUpOrDown);
  for (const auto* back : {&Btn_close, &Btn_closeTips}) setOnClick([this] { Tran_SalesTips.setActive(false); }, *back);
  setOnClick(
      [this] {
        Tran_SalesTips.setActive(false);
        // A piece of equipment is sold by its own id, since pieces with the same config can
        // differ. Other goods pass their config id twice.
        const auto* piece = std::get_if<CLS_EquipInfo>(&goods_.mGoodsObj);
        CocInfoMgr::Instance().SellGoodByGoodsInfoAndPrice(type_, piece ? piece->Id : goods_.configId(), goods_.configId(),
                                                           price_.value(), std::int32_t(count_.value()));
      },
      Btn_sure);
  count_.onChange = price_.onChange = [this] { RefreshTradingInfo(); };
  count_.bind();
  price_.bind();
  listen(DispatcherName::UI_CocNewSellList_Event, [this] {
    const auto others = CocInfoMgr::Instance().GetCocInfoList();
    Txt_NoNowItem.setActive(others.empty());
    showOthers(others);
  });
  close();
}

void CocSalePanel::close() {
  // Hides the box separately; otherwise it would still be open when the panel is shown again.
  Tran_SalesTips.setActive(false);
  node().setActive(false);
  if (onClose) onClose();
}

void CocSalePanel::sell(const CocInfo& goods, ECocGoodsType type) { show(goods, type, false); }
void CocSalePanel::takeBack(const CocInfo& offer) { show(offer, offer.kind(), true); }

void CocSalePanel::show(const CocInfo& goods, ECocGoodsType type, bool isOwnOffer) {
  goods_ = goods;
  type_ = type;
  isOwnOffer_ = isOwnOffer;
  const auto id = goods.configId();
  const auto* piece = std::get_if<CLS_EquipInfo>(&goods.mGoodsObj);
  const auto* item = piece ? nullptr : ConfigUtil::mConfigItemData[id];

  node().setActive(true);
  icon_.show(goods, *this, *Tran_NowShellIconParent, false);
  Txt_ShellDesItemName.say(goods.traits().name);
  Txt_PropIntroduce.setActive(item);
  // The controls have different types, so the list needs their common base class.
  for (const auto* ofPiece : std::initializer_list<const ControlBase*>{&Txt_EquipRate, &EquipEle1, &EquipEle2})
    ofPiece->setActive(piece);
  if (item) describe(*item);
  if (piece) describe(*piece);
  // Equipment is sold as a single piece, so the panel needs no count and no total. The attributes of the piece use that space.
  Tran_Viewport.node().changeRect([piece](Rect& rect) { rect.sizeDelta.y = piece ? 226 : 112; });
  Tran_SellPrice->setPosition({Tran_SellPrice->position().x, piece ? -104 : -54, 0});
  Tran_Viewport->setVerticalPosition(1);

  // An item is limited by its pile size and by what the player owns: with SellMaxPile 99 and 250
  // owned, 99 can be sold. Goods without an item row are limited to 1.
  const std::int64_t most = item ? std::min<std::int64_t>(item->SellMaxPile, goods.count()) : 1;
  const auto highest = UIDataManager::constant<std::int64_t>(EGlobalId::交易所上架单价上限);
  const std::int64_t count = isOwnOffer ? goods.count() : 1, price = isOwnOffer ? goods.mAuctionInfo.Price : 0;
  // For an own offer, both ends of the range are the offered value, so count and price are fixed.
  // A new sale starts with count 1 and price 0. The old ranges belong to the previous goods, so
  // they are replaced before the values.
  count_.setRange(isOwnOffer ? count : 1, isOwnOffer ? count : most);
  price_.setRange(isOwnOffer ? price : 0, isOwnOffer ? price : highest);
  count_.set(count);
  price_.set(price);
  for (const auto* ofMany : {&Tran_SellNum, &Tran_TotalPrice}) ofMany->setActive(!piece);
  for (const auto* step : {&Btn_NumMinus, &Btn_NumPlus, &Btn_PriceMinus, &Btn_PricePlus}) step->setActive(!isOwnOffer);
  Tran_Tax.setActive(!isOwnOffer);
  Txt_SellUpOrDown.say(isOwnOffer ? "ShangHui_button_15" : "ShangHui_button_14");
  Txt_SellText1.say(isOwnOffer ? "exchange_tips_1" : "exchange_tips_2");
  RefreshTradingInfo();

  showOthers({});  // removes the offers that were listed for the previous goods
  const auto category = goods.traits().goodsType;
  // Goods without a category have nothing to compare with, so the text appears at once and no
  // request is made. Otherwise it stays hidden until UI_CocNewSellList_Event brings the list.
  Txt_NoNowItem.setActive(category == EGoodsType{});
  if (category != EGoodsType{}) CocInfoMgr::Instance().IsRequestType(category);
}

void CocSalePanel::describe(const ConfigItem& item) {
  // Resets the colour that a piece of equipment shown earlier may have left on the name.
  Txt_ShellDesItemName->setColor(Color::white);
  Txt_ShellDesItemLv.show(LanguageManager::GetTextByKey("Info_level") + std::to_string(item.Level));
  Txt_PropIntroduce.say(item.Desc);
}

void CocSalePanel::describe(const CLS_EquipInfo& piece) {
  const auto* row = ConfigUtil::mConfigEquipData[piece.ConfigId];
  if (!row) return;
  for (const auto* text : {&Txt_ShellDesItemName, &Txt_EquipRate})
    (*text)->setColor(TextColorManager::GetColorByQuality(row->Quality));
  Txt_ShellDesItemLv.show(LanguageManager::GetTextByKey("Info_level") + std::to_string(row->Level));
  Txt_EquipRate.say("LangIns_0225_30", piece.Score);
  EquipEle1->AddText("Equipinfo_base", equipTexts::withoutLastBreak(equipTexts::baseLines(piece)));
  EquipEle2->AddText("Equipinfo_high", equipTexts::withoutLastBreak(equipTexts::affixLines(piece)));
}

void CocSalePanel::showOthers(std::vector<CocInfo> others) {
  others_.show(others, [this](SolShellDesGoods& row, const auto& entry) { row.SetShellDesGoods(entry, *this); });
}

// Runs at each change of a picker: 5 units at a price of 200 show a total of 1000. The fee depends
// on the VIP privilege, not on count or price, and shows 0 without one. The tax from saleTax() is
// separate and appears only in the box.
void CocSalePanel::RefreshTradingInfo() {
  const auto* privilege = UIDataManager::GetVipPrivilege();
  Txt_NumberTotalsellPrice.show(count_.value() * price_.value());
  Txt_ShellNumerSui.show(privilege ? privilege->CocSellCost : 0);
}

// Returns the tax for the sale. Souls (items to exchange for a general) aren't taxed.
std::int64_t CocSalePanel::saleTax() const {
  // Price and count come from the pickers; only the usual price depends on the goods. Items use
  // MaxTradePrice, or 0 without a row, while equipment gets a price calculated for the single
  // piece.
  const auto taxed = [this](std::int64_t usual) {
    return Com_WarriorAttributeShow::saleTax(price_.value(), usual, count_.value());
  };
  if (type_ == ECocGoodsType::WarriorSoul) return 0;
  const auto* piece = std::get_if<CLS_EquipInfo>(&goods_.mGoodsObj);
  if (!piece) {
    const auto* item = ConfigUtil::mConfigItemData[goods_.configId()];
    return taxed(item ? item->MaxTradePrice : 0);
  }
  return taxed(rules::usualPrice(*piece, ConfigUtil::mConfigEquipIntensifyData));
}

// An own offer is withdrawn after a confirmation, using a copy because the panel may show other
// goods by then. For a sale, CheckPrice() must accept the price before the tax is calculated and
// the box opens.
void CocSalePanel::ShellReturnBtnOnClick() {
  if (isOwnOffer_)
    return MainManager::UI().ShowPopUp("ShangHui_tips_17", ePopUpType::TypeCancelOK, [offer = goods_] {
      CocInfoMgr::Instance().ReturnGoodsByListIdAndType(offer.mAuctionInfo.Id, offer.kind());
    });
  if (!CocInfoMgr::CheckPrice(type_, goods_.configId(), price_.value())) return;
  Txt_desc.say("Trade_newTips1", saleTax());
  Tran_SalesTips.setActive(true);
}
