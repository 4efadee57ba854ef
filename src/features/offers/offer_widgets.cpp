/*
 * Draws the buttons of the offers and finds the products that they sell. StoreButton keeps its
 * last offer as a function, so that it can redraw itself whenever OffersChanged arrives.
 */
#include "features/offers/offer_widgets.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "data/pending_purchases.h"

void OfferButton::show(ButtonType look, bool enabled, std::string_view text) const {
  UIDataManager::SetButtonToGrey(*button, look, enabled);
  CommonTool::SetString(*caption, text);
}

void StoreButton::offer(std::int32_t product, bool onSale, std::string_view text, ButtonType soldOut) {
  // show_ is empty only on the first call, so the button listens once. The listener runs whatever
  // show_ holds by then, which is the latest offer.
  if (!show_) owner_.listen<OffersChanged>([this] { show_(); });
  // Copies the text, because the view may not outlive this call.
  show_ = [this, product, onSale, text = std::string(text), soldOut] {
    show(onSale ? ButtonType::yellow5 : soldOut, onSale && !OfferSales::isUnderWay(product), text);
  };
  show_();
}

void StoreButton::offer(ERechargeType only, bool onSale, ButtonType soldOut) {
  const auto* product = GetEGlobalDataAll(only);
  // Without a product of this type, the button is shown as not on sale and has no price.
  offer(product ? product->Id : 0, product && onSale, product ? inWon(product->RmbCost) : "", soldOut);
}

const ConfigRecharge* GetEGlobalDataAll(ERechargeType type) {
  const auto& products = ConfigUtil::mConfigRechargeData;
  const auto* first = std::ranges::find(products, int(type), &ConfigRecharge::RechargeType);
  return first == products.end() ? nullptr : first;
}

std::string inWon(std::int32_t price) { return "₩" + std::to_string(price); }
