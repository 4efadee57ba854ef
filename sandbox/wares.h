#pragma once
// Items that the player can buy on the screen where he needs them, such as speed-ups and packs of a resource. The
// parameter `effect` (ConfigItem::UseEffect) selects the kind of item.
#include "Player.h"

namespace wares {

std::vector<CLS_ShopGoodsInfo> listed(Player& player, std::int32_t effect);
CLS_AwardItem buy(Player& player, std::int32_t id, std::int32_t amount);  // `id`: ConfigShopSpeedUp::Id

// Removes the items from the bag and returns the sum of their effects.
std::int64_t use(Player& player, std::int32_t effect, const std::vector<CLS_ShopGoodsInfo>& items);

}  // namespace wares
