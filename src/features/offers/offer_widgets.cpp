#include "features/offers/offer_widgets.h"

#include <algorithm>

#include "app/CommonTool.h"

void OfferButton::show(ButtonType look, bool enabled, std::string_view text) const {
  UIDataManager::SetButtonToGrey(*button, look, enabled);
  CommonTool::SetString(*caption, text);
}

const ConfigRecharge* GetEGlobalDataAll(ERechargeType type) {
  const auto& products = ConfigUtil::mConfigRechargeData;
  const auto* first = std::ranges::find(products, int(type), &ConfigRecharge::RechargeType);
  return first == products.end() ? nullptr : first;
}

std::string priceOf(ERechargeType type) {
  const auto* product = GetEGlobalDataAll(type);
  return product ? inWon(product->RmbCost) : "";
}

std::string inWon(std::int32_t price) { return "₩" + std::to_string(price); }
