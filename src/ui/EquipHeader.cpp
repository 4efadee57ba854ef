/*
 * Shows one piece through a Com_PropIcon and four texts; the caller must pass a piece whose `row`
 * and `mInfo` aren't null, because show() dereferences both.
 */
#include "ui/EquipHeader.h"

#include "app/Util.h"
#include "data/tables/items.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

namespace {

std::string troopTypeOf(const ConfigEquip& row) {
  static constexpr const char* names[]{"Science_title_saber", "Science_title_rider", "Science_title_archer"};
  // WarriorJobLimit counts from 1: 2 gives the text of Science_title_rider. Other values, such as
  // 0, give an empty string.
  return row.WarriorJobLimit >= 1 && row.WarriorJobLimit <= int(std::size(names)) ? GetTextByKey(names[row.WarriorJobLimit - 1])
                                                                                  : "";
}

std::string labelled(const char* label, const std::string& value) {
  // Only the label gets the extra colour; the value keeps that of the text control.
  return fmt::format("{}:{}", UIBase::getTextColorString(GetTextByKey(label), "969696"), value);
}

}  // namespace

void EquipHeader::show(const WorkShopEquipInfo& piece, int enhancement, Kind kind) {
  const auto& row = *piece.row;
  const auto quality = TextColorManager::GetColorByQuality(row.Quality);
  mCloneIcon->SetIcon(row.Id, EAwardType::装备, Com_PropIcon::ClickType::None);
  mCloneIcon->ShowBound(piece.Isbound);
  mCloneIcon->SetEquiped(piece.mEquiped);
  mCloneIcon->SetEquipedName(piece.EquipedWarriorNameAndItsyLv);
  Txt_ItemName.show(fmt::format("{}+{}", GetTextByKey(row.Name), enhancement));
  Txt_ItemName->setColor(quality);
  Txt_EquipRate.say("LangIns_0225_30", piece.mInfo->Score);
  Txt_EquipRate->setColor(quality);
  const auto slot = GetTextByKey(EquipList::title(EquipList::kindOf(row.EquipType)));
  // With WithTroopType, the troop type stands directly before the slot name; if there is none,
  // only the slot remains.
  Txt_ItemType.show(labelled("smith_type", kind == Kind::WithTroopType ? troopTypeOf(row) + slot : slot));
  Txt_ItemLv.show(labelled("smith_level", std::to_string(row.Level)));
}
