/*
 * Shows one piece of equipment with its affixes, lets the player lock some of them, and asks the
 * server to reset the others. show() stores a copy of the piece, fill() draws it, and
 * InitializeHighInfo() works out the costs from the number of locks. The server's answer arrives
 * through the listeners in showRecast(), which replaces the stored data and draws it again. The
 * locks belong to the Affix widgets and not to the piece, so they outlast a recast.
 */
#include "features/smithy/RecastPanel.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "handlers/Equip.h"
#include "resources/LoadSpriteManager.h"
#include "rules/prices.h"
#include "ui/equip_texts.h"
#include "ui/item_looks.h"

namespace {

// Returns positions counted from 0: if the second and fourth affix are locked, the result is {1,
// 3}. Initial and gained affixes are counted separately, so each list starts at 0 again.
std::vector<int> lockedIndices(const auto& affixes) {
  std::vector<int> indices;
  for (int i = 0; i < int(std::size(affixes)); ++i)
    if (affixes[i]->isLocked()) indices.push_back(i);
  return indices;
}

}  // namespace

// --- affix --------------------------------------------------------------------------------------------------------------

void RecastPanel::Affix::show(const CLS_EquipSuffix& affix) {
  mUIShowObj->setActive(true);
  Img_lock.setActive(true);
  Txt_affix.show(equipTexts::affix(affix, false));
}

void RecastPanel::Affix::showEmptyPosition(const std::string& howToUnlock) {
  mUIShowObj->setActive(true);
  Img_lock.setActive(false);
  Txt_affix.show(getTextColorString(howToUnlock, "ffffff"));
}

void RecastPanel::Affix::setLocked(bool locked) {
  locked_ = locked;
  MainManager::LoadSprite().setImageSprite(*Img_lock.node().get<ui::Image>(), locked ? "ui_wj_icon_suo" : "ui_wj_icon_suokai");
}

// --- piece --------------------------------------------------------------------------------------------------------------

void RecastPanel::OnLoadedUIObj() {
  const auto bind = [this](auto& affixes) {
    for (auto& affix : affixes) setOnClick([this, &affix] { ClickLock(*affix); }, affix->Img_lock);
  };
  bind(initialAffixes_);
  bind(gained_);
  setOnClick([this] { ClickBtnBeginHighWp(); }, Btn_BeginHighWp);
  listen([this](const G2C_Equip_ResetSuffix& answer) { showRecast(answer.EquipInfo); });
  listen([this](const G2C_Equip_ResetBase& answer) { showRecast(answer.EquipInfo); });
  // A change of belongings can decide whether the costs can be paid, so costs and button are
  // updated. Without a piece there is nothing to price.
  listen<BelongingsChanged>([this] {
    if (piece_) InitializeHighInfo();
  });
}

// Shows the piece of equipment as the server has sent it. The client's list of equipment may still contain the old values.
void RecastPanel::showRecast(const CLS_EquipInfo& piece) {
  prompt("LangIns_297");
  // The answer may arrive after the player has chosen another piece or none. Then he only gets the
  // prompt.
  if (!piece_ || piece_->mInfo->Id != piece.Id) return;
  // `piece_` is a copy, but its `mInfo` pointer can be shared with the piece passed to show(). A
  // new object leaves that one unchanged.
  piece_->mInfo = std::make_shared<CLS_EquipInfo>(piece);
  fill();
}

void RecastPanel::show(const WorkShopEquipInfo* piece) {
  mUIShowObj->setActive(piece != nullptr);
  if (!piece) return piece_.reset();
  // Locks are tied to positions, so they would hit unrelated affixes of another piece. The ids
  // must be compared before `piece_` is overwritten.
  if (!piece_ || piece_->mInfo->Id != piece->mInfo->Id) {
    for (auto& affix : initialAffixes_) affix->setLocked(false);
    for (auto& affix : gained_) affix->setLocked(false);
  }
  piece_ = *piece;
  fill();
}

void RecastPanel::fill() {
  const auto& equip = *piece_->mInfo;
  Tran_Header->show(*piece_, equip.Intensify, EquipHeader::Kind::WithTroopType);

  for (std::size_t i = 0; i < std::size(initialAffixes_); ++i)
    if (i < equip.ListSuffix.size()) initialAffixes_[i]->show(equip.ListSuffix[i]);
    else initialAffixes_[i].setActive(false);
  const auto levels = equipTexts::affixLevels(equip);
  // With 2 gained affixes and 3 entries in `levels`, positions 0 and 1 show affixes, position 2
  // shows the text with levels[2], and position 3 is hidden.
  for (std::size_t i = 0; i < std::size(gained_); ++i)
    if (i < equip.ListSuffix2.size()) gained_[i]->show(equip.ListSuffix2[i]);
    else if (i < levels.size()) gained_[i]->showEmptyPosition(Util::StringFormat("tips_warrior_equip_02", levels[i]));
    else gained_[i].setActive(false);
  InitializeHighInfo();
}

// --- costs --------------------------------------------------------------------------------------------------------------

void RecastPanel::InitializeHighInfo() {
  const auto item = std::int32_t(UIDataManager::constant(EGlobalId::装备重置高级属性消耗道具));
  const auto locks = lockedIndices(initialAffixes_).size() + lockedIndices(gained_).size();
  const auto price = [locks](EGlobalId id) { return rules::recastPrice(UIDataManager::GetGlobalConfigData(id), locks); };
  constexpr auto written = MaterialCost::Written::NeededFirst;
  // Both calls also draw their cost, so they run before the results are combined. Inside `items &&
  // silver`, a false first result would skip the second cost.
  const bool items = Tran_HighWpCostIcon1->show(item, price(EGlobalId::装备锁定高级属性额外消耗数量), written);
  const bool silver = Tran_HighWpCostIcon2->show(0, price(EGlobalId::装备锁定高级属性额外消耗银币数量), written);
  UIDataManager::setButtonEnable(*Btn_BeginHighWp, items && silver);
}

void RecastPanel::ClickLock(Affix& affix) {
  affix.setLocked(!affix.isLocked());
  InitializeHighInfo();
}

void RecastPanel::ClickBtnBeginHighWp() {
  if (!piece_) return;
  const auto& equip = *piece_->mInfo;
  const auto first = lockedIndices(initialAffixes_), second = lockedIndices(gained_);
  const auto locks = first.size() + second.size();
  const auto most = UIDataManager::constant(EGlobalId::装备重置高级属性锁定属性数量);
  // The limit itself is still allowed: if it is 2, two locks pass and a third one leads to the
  // prompt.
  if (int(locks) > most) return prompt("Ins_20190829_001");
  // If all affixes are locked, nothing is left to reset. A piece without affixes also ends here,
  // because 0 equals 0.
  if (locks == equip.ListSuffix.size() + equip.ListSuffix2.size()) return prompt("Ins_20190829_002");
  GameMsgHandler::SendRequestResetAffix(first, second, equip.Id);
}
