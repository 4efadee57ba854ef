/*
 * Builds the list for one kind of equipment at a time. sorted() gathers the worn and the stored
 * pieces of mEquipType and orders them by order_; open(), refresh() and sortBy() pass the result
 * to cells_, which keeps the entries and the choice and uses fill() to draw a cell. A tap on a
 * cell goes through cells_.choose(), and the choice reaches the screen through `chosen`.
 */
#include "ui/EquipList.h"

#include <algorithm>
#include <tuple>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "ui/chosen_tab.h"

namespace {

constexpr const char* titleKeys[]{"smith_weapon", "smith_helmet", "smith_armour", "smith_caliga"};

// True for equipment of this kind. The EquipType of generals' equipment is 11 to 14, or 81 to 84 if the equipment is divine.
bool isOfKind(const ConfigEquip& row, EquipList::EItensifyType type) {
  // EItensifyType counts from 0, so for Armor (2) the values are 13 and 83.
  return row.EquipType == 11 + type || row.EquipType == 81 + type;
}

std::string wearer(const CLS_WarriorInfo& general) {
  const auto name = LanguageManager::GetTextByKey(general.MarkName);
  return general.IntensifyId == 0 ? name : fmt::format("{} + {}", name, general.AdvanceLv);
}

}  // namespace

const char* EquipList::title(EItensifyType type) { return titleKeys[type]; }

EquipList::EItensifyType EquipList::kindOf(std::int32_t equipType) {
  // The last digit gives the kind: 83 gives 3 - 1 = 2, Armor. The clamp keeps other digits in
  // range, so 80 gives Arms.
  return EItensifyType(std::clamp<int>(equipType % 10 - 1, Arms, Boots));
}

void EquipList::OnLoadedUIObj() {
  for (const auto type : {Arms, Helmet, Armor, Boots}) setOnClick([this, type] { OnTitleBtnClick(type); }, titles_[type]);
  cells_.fill = [this](Com_PropIcon& cell, const WorkShopEquipInfo& piece, bool isChosen) { fill(cell, piece, isChosen); };
  // `chosen` is looked up at each choice, so a screen can set it after loading.
  cells_.chosen = [this](const WorkShopEquipInfo* piece) {
    if (chosen) chosen(piece);
  };
}

void EquipList::OnTitleBtnClick(EItensifyType type) {
  // A tap on the open tab can switch its toggle off, so unless the list starts over, the toggle is
  // switched on again.
  if (type != mEquipType || startsOver) open(type);
  else titles_[type]->setOn(true);
}

// --- content ------------------------------------------------------------------------------------------------------------

std::vector<WorkShopEquipInfo> EquipList::sorted() const {
  std::vector<WorkShopEquipInfo> all;
  const auto add = [&](const Equip& piece, const CLS_WarriorInfo* general) {
    const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId];
    // Worn pieces are added first, so if an id turns up twice, the entry with the wearer stays.
    if (row && isOfKind(*row, mEquipType) && !std::ranges::count(all, piece->Id, &WorkShopEquipInfo::id))
      all.push_back({piece, row, general != nullptr, row->CanTrade < 1, general ? wearer(*general) : ""});
  };
  for (const auto& general : UserDataManagerClient::GetWarriorData())
    for (const auto& [slot, piece] : general->DictEquiped) add(std::make_shared<CLS_EquipInfo>(piece), general.get());
  for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos()) add(piece, nullptr);

  // Sorts from high to low, field by field. With Order::Intensify, a worn piece of level 3 comes
  // before an unworn one of level 12; the minus sign puts a lower WarriorJobLimit first.
  std::ranges::stable_sort(all, std::greater(), [this](const WorkShopEquipInfo& piece) {
    const int level = piece.mInfo->Intensify, quality = piece.row->Quality;
    const bool byLevel = order_ == Order::Intensify;
    return std::tuple(piece.mEquiped, byLevel ? level : quality, byLevel ? quality : level, -piece.row->WarriorJobLimit);
  });
  return all;
}

void EquipList::open(EItensifyType type, std::int64_t piece) {
  mEquipType = chosenTab<EItensifyType>(*this) = type;
  for (int each = Arms; each <= Boots; ++each) titles_[each]->setOn(each == type);
  cells_.open(sorted(), piece);
}

void EquipList::refresh() { cells_.update(sorted()); }

void EquipList::sortBy(Order order) {
  order_ = order;
  cells_.reorder(sorted());
}

void EquipList::fill(Com_PropIcon& cell, const WorkShopEquipInfo& piece, bool isChosen) {
  cell.SetIcon(piece.row->Id, EAwardType::装备, Com_PropIcon::ClickType::click, 0,
               [this, id = piece.id()](const auto&, Node&) { cells_.choose(id); });
  cell.AddTipInfo(Com_PropIcon::eAddInfo::Strenth, piece.mInfo->Intensify);
  cell.SetEquiped(piece.mEquiped);
  cell.SetEquipedName(piece.EquipedWarriorNameAndItsyLv);
  cell.ShowBound(piece.Isbound);
  cell.ShowSelectedFrame(isChosen);
}
