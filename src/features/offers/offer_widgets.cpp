#include "features/offers/offer_widgets.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "ui/TextColorManager.h"

void OfferButton::show(ButtonType look, bool enabled, std::string_view text) const {
  UIDataManager::SetButtonToGrey(*button, look, enabled);
  setKey(caption, text);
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
void setKey(const Text& text, std::string_view key) { text->setText(LanguageManager::GetTextByKey(key)); }
void setColor(const Text& text, int index) { text->setColor(TextColorManager::GetColorByIndex(index)); }
