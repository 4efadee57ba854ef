// The bag: selling, using and crafting items.
#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "chance.h"
#include "clans.h"
#include "data/tables/items.h"
#include "exile.h"
#include "fief.h"
#include "protocol/economy/Item.h"
#include "tables.h"
#include "wares.h"

namespace {

using Awards = std::vector<CLS_AwardItem>;

// Returns the resource that an item gives if its use effect is `effect`. Empty for effects that give no resource.
std::optional<EAwardType> resourceGivenBy(std::int32_t effect) {
  // Both use and the handler of C2G_Item_ResourcesUse go through this mapping, so a case added
  // here changes both.
  switch (effect) {
    case 22: return EAwardType::体力;
    case int(EUseEffect::银两): return EAwardType::银两;
    case int(EUseEffect::木材): return EAwardType::木材;
    case int(EUseEffect::铁矿): return EAwardType::铁矿;
    case int(EUseEffect::粮草): return EAwardType::粮草;
    default: return {};
  }
}

// Draws one prize from the chest's own list if IsBoxRoulette is set, otherwise from the shared
// list. That list is parsed once, but existing filters the candidates again on each draw.
CLS_AwardItem prizeOf(const ConfigItem& chest) {
  static const auto common = goods("1_0_5000|15_0_5000|11_0_5000|13_0_2000|21_64000101_2|21_65000001_5|21_66000001_1");
  const auto prizes = existing(chest.IsBoxRoulette ? goods(chest.BoxRoulette) : common);
  if (prizes.empty()) refuse(EProtocolResult::不可使用);  // designers have removed all prizes
  return oneOf(prizes);
}

// Picks the branch by UseEffect first and falls back to GoodsType. The count must be at least 1,
// which the handler of C2G_Item_Use checks.
G2C_Item_Use use(Player& player, const ConfigItem& item, std::int32_t count) {
  constexpr int chest = 101;
  G2C_Item_Use reply{.Id = item.Id, .Count = count};
  if (player.base.Level < item.Level) refuse(EProtocolResult::等级不足);
  // Takes each * count of the item, but just count keys if the item has a KeyCost: with each = 10
  // and count = 3, that is 30 items and 3 keys.
  const auto pay = [&](std::int32_t each) {
    Awards price{{.Type = EAwardType::道具, .ConfigId = item.Id, .Count = std::int64_t(each) * count}};
    if (item.KeyCost) price.push_back({.Type = EAwardType::道具, .ConfigId = item.KeyCost, .Count = count});
    player.pay(price);
  };
  if (const auto kind = resourceGivenBy(item.UseEffect)) {
    pay(1);
    // The cast widens before the multiplication: 1,000,000 per item times 3,000 items is
    // 3,000,000,000, which doesn't fit into 32 bits.
    reply.ListAward = {{.Type = *kind, .Count = std::int64_t(item.UseEffectArgs) * count}};
  } else if (item.UseEffect == chest) {
    pay(1);
    for (int i = 0; i < count; ++i) {
      reply.ListAward.push_back(prizeOf(item));
      // Keeps the draws apart, one inner list per chest, because ListAward is merged at the end.
      reply.ListListAward.push_back({{reply.ListAward.back()}});
    }
  } else if (item.UseEffect == int(EUseEffect::充值势力宝箱)) {
    if (!clans::hasRoomForChest(player)) refuse(EProtocolResult::不可使用);
    pay(1);
    reply.ListAward.assign(std::size_t(count), {.Type = EAwardType::充值势力宝箱, .ConfigId = item.UseEffectArgs, .Count = 1});
  } else if (item.UseEffect == int(EUseEffect::随机迁城令)) {
    // Both conditions are checked before pay, so a refused move costs no item.
    if (fief::levelOf(player, EBuildingType::要塞) < 1) refuse(EProtocolResult::尚未建造要塞);
    if (!exile::armiesOf(player).empty()) refuse(EProtocolResult::流亡军出征中不能迁移);
    pay(1);
    exile::moveAtRandom(player);
  } else if (item.GoodsType == int(EGoodsType::武将将魂)) {
    pay(item.CompoundNumber);
    // A general's id is the item's id less 62,000,000: item 62,000,015 gives general 15. Each
    // general costs CompoundNumber items.
    reply.ListAward = {{.Type = EAwardType::武将, .ConfigId = item.Id - 62'000'000, .Count = count}};
  } else {
    refuse(EProtocolResult::不可使用);  // can't be used from the bag
  }
  // giveBought gets the unmerged awards, one entry per opened chest; they are merged afterwards
  // for the reply. The items are copied last, so that the client sees the bag after both payment
  // and awards.
  player.giveBought(reply.ListAward);
  reply.ListAward = summed(reply.ListAward);
  reply.ListItem = player.items;
  return reply;
}

const Answers bag{
    answer([](Player& player, const C2G_Item_List&) { return G2C_Item_List{player.items}; }),

    answer([](Player& player, const C2G_Item_Sell& request) {
      const auto price = known<ConfigItem>(request.Id).SellPrice;
      // A negative price marks an item that can't be sold. A price of 0 passes, and the item then
      // brings no silver.
      if (price < 0) refuse(EProtocolResult::不可卖店);
      // Without this check, a negative count would turn both the payment and the silver negative.
      if (request.Count < 1) refuse(EProtocolResult::数量不合法);
      player.pay({{.Type = EAwardType::道具, .ConfigId = request.Id, .Count = request.Count}});
      player.gain({.Type = EAwardType::银两, .Count = std::int64_t(price) * request.Count});
      return G2C_Item_Sell{player.items};
    }),

    answer([](Player& player, const C2G_Item_Use& request) {
      if (request.Count < 1) refuse(EProtocolResult::数量不合法);
      return use(player, known<ConfigItem>(request.Id), request.Count);
    }),

    answer([](Player& player, const C2G_Item_Compound& request) {
      const auto recipe = goods(known<ConfigItem>(request.ConfigId).MaterialCompound);
      // An item without a MaterialCompound recipe can't be crafted; without this refusal it would
      // be made from nothing. One request makes one item.
      if (recipe.empty()) refuse(EProtocolResult::不需要合成);
      player.pay(recipe);
      player.gain({.Type = EAwardType::道具, .ConfigId = request.ConfigId, .Count = 1});
      return G2C_Item_Compound{request.ConfigId, player.items};
    }),

    answer([](Player& player, const C2G_Item_ResourcesList& request) {
      return G2C_Item_ResourcesList{wares::listed(player, request.Type)};
    }),

    answer([](Player& player, const C2G_Item_ResourcesUse& request) {
      const auto kind = resourceGivenBy(request.Type);
      // Must come before the next statement, which dereferences kind and calls wares::use.
      if (!kind) refuse(EProtocolResult::类型错误);
      const CLS_AwardItem award{.Type = *kind, .Count = wares::use(player, request.Type, request.Items)};
      player.gain(award);
      return G2C_Item_ResourcesUse{wares::listed(player, request.Type), {award}};
    }),

    answer([](Player& player, const C2G_Item_ResourcesBuy& request) {
      // The purchase is a statement of its own, so it's complete before wares::listed reads the
      // wares for the reply.
      const auto bought = wares::buy(player, request.ID, request.Amount);
      return G2C_Item_ResourcesBuy{wares::listed(player, request.Type), {bought}};
    }),
};

}  // namespace
