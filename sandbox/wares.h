#pragma once
// What is sold where it is needed: items of one effect, such as speed-ups and packs of a resource.
#include "Player.h"

namespace wares {

std::vector<CLS_ShopGoodsInfo> listed(Player& player, std::int32_t effect);
CLS_AwardItem buy(Player& player, std::int32_t id, std::int32_t amount);  // a row of ConfigShopSpeedUp

// Takes the items from the bag, and answers what they give together.
std::int64_t use(Player& player, std::int32_t effect, const std::vector<CLS_ShopGoodsInfo>& items);

}  // namespace wares
