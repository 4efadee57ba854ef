/*
 * Tells a client what has changed in its player's data. tellAll() sends the full lists and keeps a
 * copy of the state in told_. tellChanges() compares the current data with this copy, sends the
 * differences and then replaces the copy, so it does nothing before the first tellAll(). Records
 * count as changed if their serialized bytes differ.
 */
#include "Player.h"

#include <algorithm>
#include <numeric>

#include "generals.h"

namespace {

template <class T>
bool same(const T& a, const T& b) {
  NetBitStream first, second;
  first.Write(a);
  second.Write(b);
  return std::ranges::equal(first.body(), second.body());
}

// Searches by Id, which must be unique within a list. If `before` has 1 and 2, and `now` has a
// changed 2 and a new 3, the result is Update 2, Add 3, Remove 1. A Remove entry carries the old
// record.
template <class Update, class Record>
std::vector<Update> changes(const std::vector<Record>& before, const std::vector<Record>& now) {
  const auto find = [](const auto& records, const Record& wanted) { return std::ranges::find(records, wanted.Id, &Record::Id); };
  std::vector<Update> updates;
  const auto add = [&](EInfoUpdateMode mode, const Record& record) { updates.push_back({std::uint8_t(mode), record}); };
  for (const auto& record : now) {
    const auto old = find(before, record);
    if (old == before.end()) add(EInfoUpdateMode::Add, record);
    else if (!same(*old, record)) add(EInfoUpdateMode::Update, record);
  }
  for (const auto& record : before)
    if (find(now, record) == now.end()) add(EInfoUpdateMode::Remove, record);
  return updates;
}

}  // namespace

Player::Player(World& world, std::filesystem::path file) : Records(std::move(file)), world(world) {
  for (auto& general : warriors)  // older files contain fractions
    for (auto& [attribute, value] : general.CombatProperty) value = generals::cutDecimals(value);
}

// Adds up the power of the six strongest generals, because at most six generals of an army can fight at a time.
std::int32_t Player::combatPower() const {
  constexpr int army = 6;
  // Six zeros fill in for absent generals, so that the sum always has six elements to read: powers
  // 50 and 30 give 80.
  std::vector<std::int32_t> powers(army);
  for (const auto& general : warriors) powers.push_back(general.CombatPower);
  std::ranges::sort(powers, std::greater());
  return std::accumulate(powers.begin(), powers.begin() + army, 0);
}

void Player::tellAll() {
  generals::updateBonds(*this);
  for (auto& general : warriors) generals::refresh(*this, general);  // attribute formulas may have changed since the last login
  OrderedMap<std::int64_t, CLS_EquipInfo> byId;
  for (const auto& piece : equips) byId[piece.Id] = piece;
  tell(G2C_Info_PushEquip{.PageIndex = 1, .DictEquip = std::move(byId)});
  tell(G2C_Info_PushWarrior{.PageIndex = 1, .ListWarrior = warriors, .CombatPower = combatPower()});
  tell(G2C_Info_PushItem{.ListItem = items});
  // Also stores base and misc, which this method doesn't send. tellChanges() then sends them only
  // after they change.
  told_ = {base, misc, of<Belongings>(), combatPower()};
}

void Player::tellChanges() {
  if (!client || !told_) return;
  generals::updateBonds(*this);
  if (!same(told_->base, base) || !same(told_->misc, misc)) tell(G2C_Info_PushAll{base, misc});

  // The total is a field of the message with the whole list, so a new total sends all generals
  // again.
  if (told_->combatPower != combatPower())
    tell(G2C_Info_PushWarrior{.PageIndex = 1, .ListWarrior = warriors, .CombatPower = combatPower()});

  // Refers into told_, so told_ may be replaced only after the updates are built.
  const auto& before = told_->belongings;
  const G2C_Info_PushUpdate updates{
      .ListUpdateItem = changes<CLS_UpdateInfoItem>(before.Items, items),
      .ListUpdateEquip = changes<CLS_UpdateInfoEquip>(before.Equips, equips),
      .ListUpdateWarrior = changes<CLS_UpdateInfoWarrior>(before.Warriors, warriors),
  };
  if (!updates.ListUpdateItem.empty() || !updates.ListUpdateEquip.empty() || !updates.ListUpdateWarrior.empty()) tell(updates);
  told_ = {base, misc, of<Belongings>(), combatPower()};
}
