#pragma once
// What the design data says about the goods of the shop, by their ids, and about what they are paid with.
#include <cstdint>
#include <optional>
#include <string>

#include "protocol/core/ItemRecords.h"

struct ConfigShopGoods;

namespace ShopData {

std::string getPageNameByID(std::int32_t page);
bool GetItemDisplayByShopID(std::int32_t id);  // some are sold elsewhere only

std::string getItemNameByShopID(std::int32_t id);
std::string getItemDescByShopID(std::int32_t id);
float getItemSalePriceByShopID(std::int32_t id);  // what the player pays for one

std::string GetMoneyNameByEType(EAwardType type);          // empty for what has no name
std::optional<std::int64_t> GetOwnMoney(EAwardType type);  // none: the client isn't told

}  // namespace ShopData
