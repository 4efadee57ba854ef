// Adds awards to a player's belongings, and subtracts the prices that he pays.
#include <algorithm>
#include <variant>

#include "answers.h"
#include "awards.h"
#include "clans.h"
#include "constants.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "data/tables/warriors.h"
#include "deeds.h"
#include "engine/split.h"
#include "events.h"
#include "generals.h"
#include "rules/prices.h"
#include "tables.h"

namespace {

// Turns lists of awards and prices into changes of a player's belongings. Awards go through give,
// which drops those without a table row and passes the rest to gain; prices go through pay, which
// checks everything first and then calls gain with negative counts. Kinds that are plain numbers
// share the table below, which tells where the number is stored and how to refuse when it is too
// low. Experience takes a longer path: gain calls rise, which gives the awards of new levels
// through give again.
struct Amount {
  // The fields differ in width, so the pointer is a variant and is read through std::visit.
  std::variant<std::int32_t CLS_Info_Base::*, std::int64_t CLS_Info_Base::*> field;
  EProtocolResult lacking = EProtocolResult::道具不足;
  // Null if the kind has no limit. Only room uses it; gain adds beyond the capacity.
  std::int64_t CLS_Info_Base::*capacity = nullptr;
};

// Experience is listed although gain has its own case for it, because owned looks it up here.
const std::map<EAwardType, Amount> amounts{
    {EAwardType::银两, {&CLS_Info_Base::Silver, EProtocolResult::银两不足}},
    {EAwardType::元宝, {&CLS_Info_Base::Gem, EProtocolResult::元宝不足}},
    {EAwardType::金币, {&CLS_Info_Base::Gold, EProtocolResult::金币不足}},
    {EAwardType::经验, {&CLS_Info_Base::Exp}},
    {EAwardType::军务积分, {&CLS_Info_Base::Card}},
    {EAwardType::武神令, {&CLS_Info_Base::TowerToken, EProtocolResult::武神令牌不足}},
    {EAwardType::武神积分, {&CLS_Info_Base::TowerScore, EProtocolResult::武神积分不足}},
    {EAwardType::体力, {&CLS_Info_Base::Spirit, EProtocolResult::体力不足}},
    {EAwardType::木材, {&CLS_Info_Base::Wood, EProtocolResult::木材不足, &CLS_Info_Base::CapacityWood}},
    {EAwardType::铁矿, {&CLS_Info_Base::Iron, EProtocolResult::铁矿不足, &CLS_Info_Base::CapacityIron}},
    {EAwardType::粮草, {&CLS_Info_Base::Food, EProtocolResult::粮草不足, &CLS_Info_Base::CapacityFood}},
    {EAwardType::声望, {&CLS_Info_Base::Prestige, EProtocolResult::声望不足}},
    {EAwardType::步兵兵力, {&CLS_Info_Base::SoldiersBu, EProtocolResult::兵力不足}},
    {EAwardType::骑兵兵力, {&CLS_Info_Base::SoldiersQi, EProtocolResult::兵力不足}},
    {EAwardType::弓兵兵力, {&CLS_Info_Base::SoldiersGong, EProtocolResult::兵力不足}},
    {EAwardType::活动货币, {&CLS_Info_Base::ActivityFund}},
    {EAwardType::老无双令, {&CLS_Info_Base::UnmatchedGold1}},
    {EAwardType::新无双令, {&CLS_Info_Base::UnmatchedGold2}},
};

// Raises the lord's level if he has enough experience. Each level gives stamina and an award.
void rise(Player& player, std::int32_t expBefore) {
  auto& lord = player.base;
  const auto level = lord.Level, spirit = lord.Spirit;
  std::vector<CLS_AwardItem> awards;  // awards of all new levels
  // Experience isn't used up by a level, so the rows hold totals: if levels 1 and 2 need 100 and
  // 250, a lord of level 1 with 260 rises to 3. Moving to the next row relies on rows being in
  // level order without gaps, and the check for a next level keeps it inside the table.
  for (const auto* row = ::row<ConfigRoleLevel>(level); row && lord.Exp >= row->Exp && ::row<ConfigRoleLevel>(lord.Level + 1);
       ++row) {
    ++lord.Level;
    lord.Spirit += 20;
    addAwards(awards, player.give(::known<ConfigRoleLevel>(lord.Level).Award));
  }
  if (const auto* reached = ::row<ConfigRoleLevel>(lord.Level))
    lord.Exp = std::min(lord.Exp, reached->Exp);  // only has an effect at the highest level
  // Sent once, even if several levels were gained, with the values before and after.
  if (lord.Level > level)
    player.tell(G2C_Info_NotifyLevelUp{{level, lord.Level}, {expBefore, lord.Exp}, {spirit, lord.Spirit}, awards});
}

// Refuses kinds that aren't plain numbers, such as equipment. The reference stays valid because
// the map is constant.
const Amount& amountOf(EAwardType kind) {
  const auto at = amounts.find(kind);
  if (at == amounts.end()) refuse(EProtocolResult::类型错误);
  return at->second;
}

}  // namespace

// Reads awards separated by '|', with their numbers separated by '_'. For example, "1_2_3_4|0|5_6"
// gives two awards, the second with 5, 6, 0 and 0.
std::vector<CLS_AwardItem> goods(std::string_view text) {
  std::vector<CLS_AwardItem> all;
  for (const auto part : split(text, '|')) {
    if (part == "0") continue;  // in the tables, "0" usually means "none"
    auto numbers = splitInts(part, '_');
    // Fills missing numbers with 0, so that the four reads below stay in range.
    numbers.resize(4);
    all.push_back({EAwardType(numbers[0]), numbers[1], numbers[2], numbers[3]});
  }
  return all;
}

// Keeps gain from creating items, generals or equipment with an id that the tables don't know.
// Other kinds pass unchecked.
std::vector<CLS_AwardItem> existing(std::vector<CLS_AwardItem> awards) {
  std::erase_if(awards, [](const CLS_AwardItem& award) {
    switch (award.Type) {
      case EAwardType::道具: return !row<ConfigItem>(award.ConfigId);
      case EAwardType::武将:
      case EAwardType::绑定武将: return !row<ConfigWarrior>(award.ConfigId);
      case EAwardType::装备: return !row<ConfigEquip>(award.ConfigId);
      default: return false;
    }
  });
  return awards;
}

const ConfigVipPrivilege& Player::privileges() const {
  return known<ConfigVipPrivilege>(highestLeft<ConfigVipPrivilege>(base.VipLevel));
}

// Items without a stack count as 0. Kinds that are neither items nor in the table of amounts are
// refused, so they can't be part of a price either.
std::int64_t Player::owned(const CLS_AwardItem& kind) const {
  if (kind.Type == EAwardType::道具) {
    const auto stack = std::ranges::find(items, kind.ConfigId, &CLS_ItemInfo::Id);
    return stack == items.end() ? 0 : stack->Count;
  }
  return std::visit([this](auto field) { return std::int64_t(base.*field); }, amountOf(kind.Type).field);
}

std::int64_t Player::room(EAwardType kind) const {
  const auto& amount = amountOf(kind);
  if (!amount.capacity) return std::numeric_limits<std::int64_t>::max();
  // The player can own more than the capacity: with 1200 of 1000, the room is 0, not -200.
  return std::max<std::int64_t>(base.*amount.capacity - owned({.Type = kind}), 0);
}

// Also takes negative counts, which pay uses to subtract. It doesn't check that the player owns
// enough, so a caller that subtracts must do so first.
void Player::gain(const CLS_AwardItem& what) {
  if (clans::gain(*this, what)) return;
  switch (what.Type) {
    case EAwardType::道具: {
      auto stack = std::ranges::find(items, what.ConfigId, &CLS_ItemInfo::Id);
      if (stack == items.end()) stack = items.insert(stack, {.Id = what.ConfigId});
      stack->Count += std::int32_t(what.Count);
      // Removes used-up stacks, so that the list holds no item with a count of 0 or less.
      if (stack->Count <= 0) items.erase(stack);
      return;
    }
    case EAwardType::武将:
    case EAwardType::绑定武将:
      for (auto left = what.Count; left > 0; --left) {
        warriors.push_back(generals::make(what.ConfigId));
        generals::refresh(*this, warriors.back());
        warriors.back().Binding = what.Type == EAwardType::绑定武将;
      }
      return;
    case EAwardType::装备:
      for (auto left = what.Count; left > 0; --left) equips.push_back(generals::makeEquip(what.ConfigId));
      return;
    case EAwardType::全兵种兵力:
      // Each troop type gets the full count: 100 adds 300 soldiers in all.
      for (const auto troopType : {EAwardType::步兵兵力, EAwardType::骑兵兵力, EAwardType::弓兵兵力})
        gain({.Type = troopType, .Count = what.Count});
      return;
    case EAwardType::军功:
      for (auto* merit : {&misc.InfoMerit.Merit, &misc.InfoMerit.MeritTotal, &misc.InfoMerit.MeritDaily}) *merit += what.Count;
      return;
    case EAwardType::积分春季:
    case EAwardType::积分夏季:
    case EAwardType::积分秋季:
    case EAwardType::积分冬季: return seasons::earn(*this, what);
    case EAwardType::活跃度: return addActivity(*this, std::int32_t(what.Count));
    // The experience is added first, because rise compares the new total with the table; the old
    // total is worked out again for its message.
    case EAwardType::经验: base.Exp += std::int32_t(what.Count); return rise(*this, base.Exp - std::int32_t(what.Count));
    default: std::visit([&](auto field) { base.*field += what.Count; }, amountOf(what.Type).field);
  }
}

// Returns only the awards that were really added, so a reply built from the result matches what
// the player got.
std::vector<CLS_AwardItem> Player::give(std::vector<CLS_AwardItem> awards) {
  awards = existing(std::move(awards));
  for (const auto& award : awards) gain(award);
  return awards;
}

std::vector<CLS_AwardItem> Player::giveBought(const std::vector<CLS_AwardItem>& goods) {
  auto given = give(goods);
  // Refuses only if nothing at all could be given. If one of two goods is unknown, the other is
  // still given; an empty list is accepted.
  if (given.empty() && !goods.empty()) refuse(EProtocolResult::配置ID错误);
  return given;
}

void Player::pay(const std::vector<CLS_AwardItem>& price) {
  for (const auto& part : price)
    if (part.Count < 0) refuse(EProtocolResult::数量不合法);  // paying a negative price would increase what the player owns
  // Checks the sum of the parts: with 5 owned, two parts of 3 would each pass alone, but together
  // cost 6. Nothing has been taken yet, so a refused price leaves the player unchanged.
  for (const auto& part : summed(price))
    if (owned(part) < part.Count) refuse(part.Type == EAwardType::道具 ? EProtocolResult::道具不足 : amountOf(part.Type).lacking);
  for (auto part : price) {
    part.Count = -part.Count;
    gain(part);
  }
}

// Splits a price in gold into gold and ingots. Both go into one call of pay, so that a lack of
// either takes neither.
void Player::payGold(std::int64_t price) {
  const auto [gold, ingots] = rules::inGold(price, base.Gold, number(EGlobalId::元宝转换金币比例));
  pay({{.Type = EAwardType::金币, .Count = gold}, {.Type = EAwardType::元宝, .Count = ingots}});
}
