#include "ui/EquipList.h"

#include <algorithm>
#include <tuple>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "ui/chosen_tab.h"

namespace {

constexpr const char* titleKeys[]{"smith_weapon", "smith_helmet", "smith_armour", "smith_caliga"};

// The generals' own, and the super equipment: 11 to 14, and 81 to 84.
bool isOfKind(const ConfigEquip& row, EquipList::EItensifyType type) {
  return row.EquipType == 11 + type || row.EquipType == 81 + type;
}

std::string wearer(const CLS_WarriorInfo& general) {
  const auto name = LanguageManager::GetTextByKey(general.MarkName);
  return general.IntensifyId == 0 ? name : fmt::format("{} + {}", name, general.AdvanceLv);
}

}  // namespace

const char* EquipList::title(EItensifyType type) { return titleKeys[type]; }

EquipList::EItensifyType EquipList::kindOf(std::int32_t equipType) {
  return EItensifyType(std::clamp<int>(equipType % 10 - 1, Arms, Boots));
}

void EquipList::OnLoadedUIObj() {
  for (const auto type : {Arms, Helmet, Armor, Boots}) setOnClick([this, type] { OnTitleBtnClick(type); }, titles_[type]);
}

void EquipList::OnTitleBtnClick(EItensifyType type) {
  if (type != mEquipType || startsOver) open(type);
  else titles_[type]->setOn(true);
}

// --- what there is ------------------------------------------------------------------------------------------------------

void EquipList::InitEquipList() {
  mEquipList.clear();
  const auto add = [this](const Equip& piece, const CLS_WarriorInfo* general) {
    const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId];
    if (row && isOfKind(*row, mEquipType) && !find(piece->Id))
      mEquipList.push_back({piece, row, general != nullptr, row->CanTrade < 1, general ? wearer(*general) : ""});
  };
  for (const auto& general : UserDataManagerClient::GetWarriorData())
    for (const auto& [slot, piece] : general->DictEquiped) add(std::make_shared<CLS_EquipInfo>(piece), general.get());
  for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos()) add(piece, nullptr);

  std::ranges::stable_sort(mEquipList, std::greater(), [this](const WorkShopEquipInfo& piece) {
    const int level = piece.mInfo->Intensify, quality = piece.row->Quality;
    const bool byLevel = order_ == Order::Intensify;
    return std::tuple(piece.mEquiped, byLevel ? level : quality, byLevel ? quality : level, -piece.row->WarriorJobLimit);
  });
}

void EquipList::open(EItensifyType type, std::int64_t piece) {
  mEquipType = chosenTab<EItensifyType>(*this) = type;
  selected_ = piece;
  for (int each = Arms; each <= Boots; ++each) titles_[each]->setOn(each == type);
  show(true);
  if (const auto* wanted = find(piece)) cells_->MoveIconToIndex(int(wanted - mEquipList.data()), {}, 1, true);
}

void EquipList::refresh() { show(false); }

void EquipList::sortBy(Order order) {
  order_ = order;
  show(true);
}

// A chosen piece that is gone gives way to the first one.
void EquipList::show(bool fromStart) {
  InitEquipList();
  if (!selected()) selected_ = mEquipList.empty() ? 0 : mEquipList.front().mInfo->Id;
  cells_.show(
      int(mEquipList.size()), [this](Com_PropIcon& cell, int index) { fill(cell, mEquipList[std::size_t(index)]); }, fromStart);
  if (chosen) chosen(selected());
}

// --- which one is meant -------------------------------------------------------------------------------------------------

const WorkShopEquipInfo* EquipList::find(std::int64_t piece) const {
  const auto at = std::ranges::find(mEquipList, piece, [](const auto& one) { return one.mInfo->Id; });
  return at == mEquipList.end() ? nullptr : &*at;
}

void EquipList::fill(Com_PropIcon& cell, const WorkShopEquipInfo& piece) {
  const auto id = piece.mInfo->Id;
  cell.SetIcon(piece.row->Id, EAwardType::装备, Com_PropIcon::ClickType::click, 0,
               [this, id](const auto&, Node&) { OnEquipBtnClick(id); });
  cell.AddTipInfo(Com_PropIcon::eAddInfo::Strenth, piece.mInfo->Intensify);
  cell.SetEquiped(piece.mEquiped);
  cell.SetEquipedName(piece.EquipedWarriorNameAndItsyLv);
  cell.ShowBound(piece.Isbound);
  cell.ShowSelectedFrame(id == selected_);
}

void EquipList::OnEquipBtnClick(std::int64_t piece) {
  selected_ = piece;
  cells_.refill();
  if (chosen) chosen(selected());
}
