#pragma once
// Returns data about the goods in the shop and about currencies.
#include <cstdint>
#include <optional>
#include <string>

#include "protocol/core/ItemRecords.h"

struct ConfigShopGoods;

namespace ShopData {

std::string getPageNameByID(std::int32_t page);
bool GetItemDisplayByShopID(std::int32_t id);  // true if the shop's screen lists these goods; `id` is a ConfigShopGoods::Id

std::string getItemNameByShopID(std::int32_t id);
std::string getItemDescByShopID(std::int32_t id);
float getItemSalePriceByShopID(std::int32_t id);  // price of one unit after the discount

std::string GetMoneyNameByEType(EAwardType type);          // name of a currency; empty for other types
std::optional<std::int64_t> GetOwnMoney(EAwardType type);  // the amount that the player owns; nullopt if it isn't known

}  // namespace ShopData
