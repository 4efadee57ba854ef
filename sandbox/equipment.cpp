// The generals' equipment, and the smithy, where players improve it. Each piece is either in the bag or worn by one general.
#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "chance.h"
#include "constants.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "fief.h"
#include "generals.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Smith.h"
#include "rules/prices.h"
#include "tables.h"

namespace {

// --- where a piece is ---------------------------------------------------------------------------------------------------

CLS_EquipInfo takeFromBag(Player& player, std::int64_t id) {
  // The search covers the bag alone, so a piece that a general wears is refused here like an
  // unknown id and must be taken off first.
  const auto at = std::ranges::find(player.equips, id, &CLS_EquipInfo::Id);
  if (at == player.equips.end()) refuse(EProtocolResult::错误的装备ID);
  // The copy has to be made before erase(), which destroys the element that `at` points to.
  const auto piece = *at;
  player.equips.erase(at);
  return piece;
}

// Moves the piece in this slot back to the bag; an empty slot is left as it is. The general's
// attributes are still the old ones afterwards, so the caller must refresh him once it has
// finished with all slots.
void undress(Player& player, CLS_WarriorInfo& general, std::int32_t slot) {
  const auto* worn = general.DictEquiped.find(slot);
  if (!worn) return;
  player.equips.push_back(*worn);
  general.DictEquiped.erase(slot);
}

// Changes a piece of equipment. If a general wears it, recalculates his attributes.
template <class Change>
void change(Player& player, std::int64_t id, Change change) {
  // `change` gets a reference into the bag or into a general's DictEquiped, so it must not add or
  // remove pieces there. For this reason an enhancement that shatters a piece calls lose() after
  // this function has returned.
  if (const auto at = std::ranges::find(player.equips, id, &CLS_EquipInfo::Id); at != player.equips.end()) return change(*at);
  for (auto& general : player.warriors)
    for (auto& [slot, piece] : general.DictEquiped)
      if (piece.Id == id) {
        change(piece);
        return generals::refresh(player, general);
      }
  // If the id is found nowhere, the callback hasn't run, so a payment inside it hasn't been made
  // either.
  refuse(EProtocolResult::错误的装备ID);
}

// Destroys a piece, whether it is in the bag or worn. Unlike change(), it does nothing if the id
// is unknown.
void lose(Player& player, std::int64_t id) {
  std::erase_if(player.equips, [id](const auto& piece) { return piece.Id == id; });
  for (auto& general : player.warriors)
    for (const auto& [slot, piece] : general.DictEquiped)
      if (piece.Id == id) {
        // Erasing breaks the iteration over DictEquiped, so the function has to return straight
        // afterwards.
        general.DictEquiped.erase(slot);
        return generals::refresh(player, general);
      }
}

// Shared reply of the requests that show or change what a general wears. DictEquiped holds his
// pieces by slot, DictEquip the bag by piece id. The general is copied as he is now, so refresh
// him first.
template <class Reply>
Reply describe(const Player& player, const CLS_WarriorInfo& general) {
  Reply reply{.DictEquiped = general.DictEquiped, .WarriorInfo = general};
  for (const auto& piece : player.equips) reply.DictEquip[piece.Id] = piece;
  return reply;
}

// --- selling and dismantling --------------------------------------------------------------------------------------------

const ConfigEquip& kindOf(std::int32_t configId) { return known<ConfigEquip>(configId); }

// The quality is the last part of the item id: ore for quality 3 is item 65'000'003.
CLS_AwardItem ore(int quality, std::int64_t count) {
  return {.Type = EAwardType::道具, .ConfigId = 65'000'000 + quality, .Count = count};
}

// Takes the pieces out of the bag one by one and grants what `valueOf` returns for their kind. An
// id that is listed twice is refused the second time, because its piece has already left the bag.
// The reply shows the sum of the awards.
template <class Reply, class Value>
Reply giveAway(Player& player, const std::vector<std::int64_t>& ids, Value valueOf) {
  std::vector<CLS_AwardItem> awards;
  for (const auto id : ids) player.gain(awards.emplace_back(valueOf(kindOf(takeFromBag(player, id).ConfigId))));
  return Reply{summed(awards)};
}

constexpr auto silver = [](const ConfigEquip& kind) { return CLS_AwardItem{.Type = EAwardType::银两, .Count = kind.GoldPrice}; };
// The yield depends on the kind alone, so ore spent on enhancing a piece doesn't come back when it
// is dismantled.
constexpr auto material = [](const ConfigEquip& kind) { return ore(kind.Quality, 2); };

// --- enhancing ----------------------------------------------------------------------------------------------------------

const ConfigEquipIntensify* stepOf(const CLS_EquipInfo& piece, int step) {
  const auto& rows = table<ConfigEquipIntensify>();
  const auto at = std::ranges::find_if(
      rows, [&](const ConfigEquipIntensify& row) { return row.EquipId == piece.ConfigId && row.IntensityId == step; });
  // Null means that the table has no row for this kind and level, so callers must be ready for it.
  return at == rows.end() ? nullptr : &*at;
}

// Null means that the piece can't be enhanced further, either because its kind's limit is reached
// or because the next level has no row.
const ConfigEquipIntensify* nextStepOf(const CLS_EquipInfo& piece) {
  return piece.Intensify < kindOf(piece.ConfigId).IntensifyMax ? stepOf(piece, piece.Intensify + 1) : nullptr;
}

// The values are totals for the level, not additions to the previous one: enhance() replaces the
// old map with this one, and describe() subtracts two of them to show the increase. Without a row
// the map is empty.
OrderedMap<std::int32_t, float> gainOf(const ConfigEquipIntensify* step) {
  OrderedMap<std::int32_t, float> gain;
  const auto add = [&](EPassiveType attribute, double value) {
    if (value > 0) gain[int(attribute)] = float(value);
  };
  if (!step) return gain;
  add(EPassiveType::攻击, step->Atk);
  add(EPassiveType::防御, step->Def);
  add(EPassiveType::谋略, step->Inte);
  add(EPassiveType::兵力, step->Army);
  return gain;
}

// Sets the level in either direction; a failed attempt uses it to go down by one. The bonus is
// looked up anew for the target level instead of being added or subtracted.
void enhance(CLS_EquipInfo& piece, int level) {
  piece.Intensify = level;
  piece.CombatPropertyIntensify = gainOf(stepOf(piece, level));
  // Counts the thresholds that the level has reached. If they were 3|6|9, level 7 would open two
  // affixes. The loop below only adds affixes, so a piece that drops a level keeps those it has,
  // and gets no second one when it climbs back.
  const auto opened =
      std::ranges::count_if(splitInts(constant(EGlobalId::装备强化词条开启等级), '|'), [&](int from) { return level >= from; });
  while (std::int64_t(piece.ListSuffix2.size()) < opened) piece.ListSuffix2.push_back(generals::rollAffix());
  generals::refresh(piece);
}

// The cost grows with the level: going from 4 to 5 takes 5 ores of the piece's quality and 1000
// silver. describe() relies on the order, ore first and silver second.
std::vector<CLS_AwardItem> priceOf(const CLS_EquipInfo& piece) {
  return {ore(kindOf(piece.ConfigId).Quality, piece.Intensify + 1),
          {.Type = EAwardType::银两, .Count = 200 * (piece.Intensify + 1)}};
}

// Uses up a rune, an item that protects equipment from damage if an improvement fails. If the player has none, buys some first.
void spendRune(Player& player) {
  const CLS_AwardItem rune{.Type = EAwardType::道具, .ConfigId = number(EGlobalId::装备强化防爆符道具), .Count = 1};
  // A purchase adds a whole pack, and just one rune is used below, so the rest stays with the
  // player for later attempts.
  if (player.owned(rune) < 1) {
    player.payGold(number(EGlobalId::装备强化防爆符价格));
    player.gain({.Type = rune.Type, .ConfigId = rune.ConfigId, .Count = number(EGlobalId::装备强化防爆符单次购买数)});
  }
  player.pay({rune});
}

CLS_EquipIntensifyInfo describe(const Player& player, const CLS_EquipInfo& piece) {
  const auto value = [&](EPassiveType attribute) {  // without affixes (random bonuses), because they are shown separately
    return piece.CombatPropertyBase.get(int(attribute)) + piece.CombatPropertyIntensify.get(int(attribute));
  };
  const auto* next = nextStepOf(piece);
  // Shows the level that the next attempt would reach, or the present one if there is no next
  // step. In that case the increases and the price below stay unset.
  CLS_EquipIntensifyInfo info{.IntensityId = piece.Intensify + (next ? 1 : 0),
                              .Atk = value(EPassiveType::攻击),
                              .Def = value(EPassiveType::防御),
                              .Hp = std::int32_t(value(EPassiveType::兵力)),
                              .Inte = value(EPassiveType::谋略),
                              .Break = value(EPassiveType::攻城),
                              .Score = piece.Score};
  if (!next) return info;
  const auto now = gainOf(stepOf(piece, piece.Intensify)), then = gainOf(next);
  const auto more = [&](EPassiveType attribute) { return then.get(int(attribute)) - now.get(int(attribute)); };
  info.IntensityAtk = more(EPassiveType::攻击);
  info.IntensityDef = more(EPassiveType::防御);
  info.IntensityInte = more(EPassiveType::谋略);
  info.IntensityHp = std::int32_t(more(EPassiveType::兵力));
  const auto price = priceOf(piece);
  info.Gold = std::int32_t(price[1].Count);
  // The entry holds the item id, the number owned and the number needed. Only the ore is listed
  // here, because the silver is already in Gold.
  info.ListItemNeedInfo = {{price[0].ConfigId, std::int32_t(player.owned(price[0])), std::int32_t(price[0].Count)}};
  return info;
}

// --- forging ------------------------------------------------------------------------------------------------------------

std::vector<CLS_AwardItem> priceOf(const ConfigSmith& recipe, int count) {
  auto price = goods(recipe.material);
  for (auto& part : price) part.Count *= count;
  return price;
}

// The recipe's type decides whether its product is a piece of equipment or a stackable item. The
// first number in Templet is the product's id.
CLS_AwardItem productOf(const ConfigSmith& recipe) {
  constexpr int equipment = 1;
  return {.Type = recipe.Type == equipment ? EAwardType::装备 : EAwardType::道具,
          .ConfigId = splitInts(recipe.Templet, '|').at(0),
          .Count = 1};
}

// Returns how many pieces of this kind the player owns, including those that his generals wear.
std::int64_t piecesOf(const Player& player, std::int32_t configId) {
  auto pieces = std::ranges::count(player.equips, configId, &CLS_EquipInfo::ConfigId);
  for (const auto& general : player.warriors)
    for (const auto& [slot, piece] : general.DictEquiped) pieces += piece.ConfigId == configId;
  return pieces;
}

bool opens(Player& player, const ConfigSmith& recipe) {
  return fief::levelOf(player, EBuildingType::工坊) >= recipe.BuildingLevel;
}

const Answers equipment{
    answer([](Player& player, const C2G_Equip_WarriorList& request) {
      return describe<G2C_Equip_WarriorList>(player, generals::of(player, request.Id));
    }),
    answer([](Player& player, const C2G_Equip_WarriorWield& request) {
      auto& general = generals::of(player, request.WarriorId);
      for (const auto id : request.ListEquipId) {
        // The new piece leaves the bag before the old one returns to it, and undress() must run
        // before the assignment, which would otherwise overwrite the worn piece and lose it. If
        // two pieces in the request share a slot, the later one stays on and the earlier one goes
        // back to the bag.
        const auto piece = takeFromBag(player, id);
        undress(player, general, piece.EquipType);
        general.DictEquiped[piece.EquipType] = piece;
      }
      generals::refresh(player, general);
      return describe<G2C_Equip_WarriorWield>(player, general);
    }),
    answer([](Player& player, const C2G_Equip_WarriorRemove& request) {
      auto& general = generals::of(player, request.WarriorId);
      for (const auto slot : request.ListEquipType) undress(player, general, slot);
      generals::refresh(player, general);
      return describe<G2C_Equip_WarriorRemove>(player, general);
    }),
    answer([](Player& player, const C2G_Equip_Sell& request) { return giveAway<G2C_Equip_Sell>(player, request.Id, silver); }),
    answer([](Player& player, const C2G_Equip_Resolve& request) {
      return giveAway<G2C_Equip_Resolve>(player, request.Id, material);
    }),
    answer([](Player& player, const C2G_Equip_ResolveQuality& request) {
      // The ids are collected first, because giveAway() erases from player.equips and would break
      // a loop over it. Pieces of an unknown kind are skipped here, so they don't spoil the whole
      // request.
      std::vector<std::int64_t> ids;
      for (const auto& piece : player.equips)
        if (const auto* kind = row<ConfigEquip>(piece.ConfigId); kind && std::ranges::count(request.ListQuality, kind->Quality))
          ids.push_back(piece.Id);
      return giveAway<G2C_Equip_ResolveQuality>(player, ids, material);
    }),

    answer([](Player& player, const C2G_Equip_IntensifyInfo& request) {
      G2C_Equip_IntensifyInfo reply;
      change(player, request.EquipUid, [&](CLS_EquipInfo& piece) { reply.IntensityInfo = describe(player, piece); });
      return reply;
    }),
    answer([](Player& player, const C2G_Equip_Intensify& request) {
      G2C_Equip_Intensify reply{.EquipUid = request.EquipUid, .UseProtect = request.UseProtect};
      change(player, request.EquipUid, [&](CLS_EquipInfo& piece) {
        const auto* next = nextStepOf(piece);
        if (!next) refuse(EProtocolResult::强化上限);
        // The price is due before the outcome is drawn, so a failed attempt costs as much as a
        // successful one.
        player.pay(priceOf(piece));
        // Low levels can't be damaged by a failure. Quality 2 is safe at levels 0 to 5, since 3 *
        // 2 = 6; from quality 3 on, the cap of 9 applies and levels 0 to 8 are safe.
        const bool isSafe = piece.Intensify < std::min(3 * kindOf(piece.ConfigId).Quality, 9);
        // A rune is used up only where it matters: at a safe level the request for protection
        // costs nothing.
        const bool isProtected = request.UseProtect && !isSafe;
        if (isProtected) spendRune(player);
        using enum EIntensifyResult;
        // The first number in RateTips is the chance in ten-thousandths, so 2500 succeeds in about
        // one attempt out of four.
        const bool done = chance().between(0, 10'000) < splitInts(next->RateTips, '|').at(0);
        const auto result = done                           ? 成功
                            : isSafe || isProtected        ? 强化等级不发生变化
                            : chance().between(0, 10) == 0 ? 装备碎裂
                                                           : 强化等级减1;
        if (result == 成功) enhance(piece, piece.Intensify + 1);
        if (result == 强化等级减1) enhance(piece, piece.Intensify - 1);
        // A shattered piece returns as many ores as its level, for example 10 at level 10. The
        // piece itself must survive until the callback ends, because describe() still reads it.
        if (result == 装备碎裂) reply.AwardItem = {ore(kindOf(piece.ConfigId).Quality, piece.Intensify)};
        reply.IntensifyResult = int(result);
        reply.IntensityInfo = describe(player, piece);
      });
      if (reply.IntensifyResult == int(EIntensifyResult::装备碎裂)) {
        lose(player, request.EquipUid);
        player.gain(reply.AwardItem.front());
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Equip_ResetBase& request) {
      G2C_Equip_ResetBase reply;
      change(player, request.EquipUid, [&](CLS_EquipInfo& piece) {
        player.pay({{.Type = EAwardType::道具, .ConfigId = 64'000'402, .Count = 1}});
        // A new piece of the same kind is made just for its base values. Level, enhancement bonus
        // and affixes of the old piece stay, and refresh() then brings its derived values up to
        // date.
        piece.CombatPropertyBase = generals::makeEquip(piece.ConfigId).CombatPropertyBase;
        generals::refresh(piece);
        reply.EquipInfo = piece;
      });
      return reply;
    }),
    answer([](Player& player, const C2G_Equip_ResetSuffix& request) {
      G2C_Equip_ResetSuffix reply;
      change(player, request.EquipUid, [&](CLS_EquipInfo& piece) {
        // Locks on both affix lists are counted together, and this one number determines the
        // amount of the item as well as of the silver.
        const auto locks = request.ListResetLock.size() + request.ListResetLock2.size();
        const auto price = [&](EGlobalId id) { return rules::recastPrice(constant(id), locks); };
        player.pay({{.Type = EAwardType::道具,
                     .ConfigId = number(EGlobalId::装备重置高级属性消耗道具),
                     .Count = price(EGlobalId::装备锁定高级属性额外消耗数量)},
                    {.Type = EAwardType::银两, .Count = price(EGlobalId::装备锁定高级属性额外消耗银币数量)}});
        // Locks are positions in the list, counted from 0. With three affixes and locks 0 and 2,
        // only the middle one is rolled again.
        const auto roll = [](std::vector<CLS_EquipSuffix>& affixes, const std::vector<std::int32_t>& locked) {
          for (std::size_t i = 0; i < affixes.size(); ++i)
            if (!std::ranges::count(locked, int(i))) affixes[i] = generals::rollAffix();
        };
        roll(piece.ListSuffix, request.ListResetLock);
        roll(piece.ListSuffix2, request.ListResetLock2);
        generals::refresh(piece);
        reply.EquipInfo = piece;
      });
      return reply;
    }),

    answer([](Player& player, const C2G_Smith_Start&) {
      G2C_Smith_Start reply;
      for (const auto& recipe : table<ConfigSmith>()) {
        const auto product = productOf(recipe);
        // Lock receives the result of opens(), so true means that the workshop's level is high
        // enough for the recipe.
        auto& state = reply.DicSmithInfo[recipe.Id] = {.Id = recipe.Id, .Lock = opens(player, recipe)};
        state.num = std::int32_t(product.Type == EAwardType::道具 ? player.owned(product) : piecesOf(player, product.ConfigId));
        for (const auto& part : priceOf(recipe, 1))
          state.ListItemNeedInfo.push_back({part.ConfigId, std::int32_t(player.owned(part)), std::int32_t(part.Count)});
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Smith_Do& request) {
      const auto& recipe = known<ConfigSmith>(request.ID);
      // A count of zero or less has to be refused before the price is multiplied by it, or the
      // price would become zero or negative.
      if (request.Count < 1) refuse(EProtocolResult::数量不合法);
      if (!opens(player, recipe)) refuse(EProtocolResult::等级不足);
      player.pay(priceOf(recipe, request.Count));
      G2C_Smith_Do reply;
      auto product = productOf(recipe);
      if (product.Type == EAwardType::装备) {
        // Pieces are made one at a time, because each is a record of its own, whereas items below
        // are a single award with a count.
        for (int i = 0; i < request.Count; ++i)
          player.equips.push_back(reply.EquipInfo.emplace_back(generals::makeEquip(product.ConfigId)));
      } else {
        product.Count = request.Count;
        player.gain(reply.Items.emplace_back(product));
      }
      return reply;
    }),
};

}  // namespace
