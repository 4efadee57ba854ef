#pragma once
// Design data about the shop's goods and the currencies that pay for them.
#include <cstdint>
#include <optional>
#include <string>

#include "protocol/core/ItemRecords.h"

struct ConfigShopGoods;

namespace ShopData {

std::string getPageNameByID(std::int32_t page);
bool GetItemDisplayByShopID(std::int32_t id);  // false for goods that are sold only on other pages

std::string getItemNameByShopID(std::int32_t id);
std::string getItemDescByShopID(std::int32_t id);
float getItemSalePriceByShopID(std::int32_t id);  // price of one unit

std::string GetMoneyNameByEType(EAwardType type);          // empty if the type has no name
std::optional<std::int64_t> GetOwnMoney(EAwardType type);  // empty if the client doesn't know the amount

}  // namespace ShopData
