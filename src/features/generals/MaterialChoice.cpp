/*
 * Lets the player pick generals to use up, through a row of slots and a list of candidates that
 * opens over them. The choice is held twice: marked() is a list inside WarriorData, reached
 * through a member pointer, and placed_ holds what the slots show. Taps in the list change only
 * the marks, and confirm() copies them into the slots. show() sets the number of slots and drops
 * generals that can no longer be used; fill() then redraws. ids() and anyBound() read the slots,
 * so unconfirmed marks don't count.
 */
#include "features/generals/MaterialChoice.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/WarriorHelper.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "resources/LoadSpriteManager.h"
#include "rules/generals.h"
#include "ui/item_looks.h"
#include "ui/warrior_looks.h"

namespace {

// Leaves both images unchanged if the general's ConfigId has no row in the table.
void showHead(const CLS_WarriorInfo& general, ui::Image& frame, ui::Image& head) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row) return;
  MainManager::LoadSprite().setImageSprite(frame, UIDataManager::mItemQuality(row->Quality));
  MainManager::LoadSprite().setImageSprite(head, row->SmallIcon);
}

// Compares ids instead of pointers, so a mark still matches when the same general is held in
// another object.
bool contains(const WarriorList& generals, std::int64_t id) {
  return std::ranges::any_of(generals, [id](const Warrior& one) { return one->Id == id; });
}

}  // namespace

void SolAdvancedConditionItem::SetData(const CLS_WarriorInfo* general, std::function<void()> clicked) {
  // Stored before the early return, because an empty slot must react to taps too: that tap opens
  // the list.
  clicked_ = std::move(clicked);
  Tran_noclick.setActive(!general);
  Tran_click.setActive(general);
  if (!general) return;
  showHead(*general, *Tran_click, *Img_AdvancedIcon);
  Img_Bound.setActive(general->Binding);
}

void SolAdvancedMateralSelection::SetData(const CLS_WarriorInfo& general, bool marked, std::function<void()> clicked) {
  clicked_ = std::move(clicked);
  showHead(general, *Img_generaliconQ, *Img_generalicon);
  Txt_generalname.show(WarriorHelper::nameOf(general));
  Txt_generallevel.say("LangIns20190521_13", general.Level);
  stars_.show(general.Satr);
  Img_mask.setActive(marked);
  Img_Bound.setActive(general.Binding);
  WarriorHelper::DoCheckInArmy(general, Img_InArmy, Img_InDefend, true);
}

// `confirm` and `close` are looked up below Tran_Choose, but `act` directly below the group. Only
// the pointer `nobody` is kept, so its text must outlive this object.
MaterialChoice::MaterialChoice(UIBase& screen, const Setup& setup)
    : screen_(screen),
      Sol_AdvancedConditionItem(&screen, setup.group + "/Tran_ConditionArea/Sol_AdvancedConditionItem"),
      Tran_Choose(&screen, setup.group + "/Tran_Choose"),
      Tran_ChooseArea(&screen, setup.group + "/Tran_Choose/List/Tran_ChooseArea"),
      Txt_Nobody(&screen, setup.group + "/Tran_Choose/List/Txt_Nobody"),
      Sol_AdvancedMateralSelection(&screen, setup.group + "/Tran_Choose/List/Sol_AdvancedMateralSelection"),
      act_(&screen, setup.group + "/" + setup.act),
      confirm_(&screen, setup.group + "/Tran_Choose/" + setup.confirm),
      close_(&screen, setup.group + "/Tran_Choose/" + setup.close),
      nobody_(setup.nobody),
      marked_(setup.marked) {}

void MaterialChoice::load(std::function<void()> act) {
  screen_.setOnClick(std::move(act), act_);
  screen_.setOnClick([this] { confirm(); }, confirm_);
  // Closing only hides the list. Marks that weren't confirmed stay in marked() and show up again
  // when the list is next opened.
  screen_.setOnClick([this] { Tran_Choose.setActive(false); }, close_);
}

// Also empties the list in WarriorData. Doesn't redraw the slots; show() does that afterwards
// through fill().
void MaterialChoice::clear() {
  marked().clear();
  placed_.clear();
  Tran_Choose.setActive(false);
}

void MaterialChoice::show(int needed, WarriorList candidates) {
  // If the number goes from 2 to 3, for example, all marks and slots are emptied and the list is
  // hidden. With the same number, the selection survives an update of the candidates.
  if (needed != int(placed_.size())) clear();
  candidates_ = std::move(candidates);
  placed_.resize(std::size_t(needed));
  // Needs the new candidates_, so they are stored first. Tests isFree() on the new record, because
  // the one in the selection may be outdated.
  const auto isLost = [this](const Warrior& one) {
    return std::ranges::none_of(candidates_,
                                [&](const Warrior& now) { return now->Id == one->Id && WarriorHelper::isFree(*now); });
  };
  std::erase_if(marked(), isLost);
  // Empties a slot instead of erasing the entry, so that placed_ keeps its size and the other
  // generals stay in their slots.
  for (auto& one : placed_)
    if (one && isLost(one)) one = nullptr;
  fill();
}

// Updates the slots, and the list of generals if it is open. Gives the nodes names, so that tests can find them.
void MaterialChoice::fill() {
  places_.show(placed_, [this](SolAdvancedConditionItem& place, const auto& entry, int index) {
    place.node().name = fmt::format("Btn_warriorAdd{}", index);
    place.SetData(entry.get(), [this, index] { clickPlace(std::size_t(index)); });
  });
  // The check for zero slots is needed because an empty placed_ also contains no null entries and
  // would count as complete.
  UIDataManager::SetButtonToGrey(*act_, ButtonType::yellow8, !placed_.empty() && std::ranges::count(placed_, nullptr) == 0);
  if (Tran_Choose->activeSelf()) fillList();
}

void MaterialChoice::fillList() {
  Txt_Nobody.setActive(candidates_.empty());
  Txt_Nobody.say(nobody_);
  UIDataManager::SetButtonToGrey(*confirm_, ButtonType::green6, !marked().empty());
  list_.show(int(candidates_.size()), [this](SolAdvancedMateralSelection& row, int index) {
    // Skips an index beyond the current candidates, which would read outside the vector.
    if (index >= int(candidates_.size())) return;
    const auto& general = candidates_[std::size_t(index)];
    row.node().name = fmt::format("Btn_warriorConfirm{}", index);
    // The callback captures its own copy of the Warrior, so it doesn't depend on candidates_,
    // which show() replaces.
    row.SetData(*general, contains(marked(), general->Id), [this, general] { clickCandidate(general); });
  });
}

bool MaterialChoice::unmark(std::int64_t id) {
  return std::erase_if(marked(), [id](const Warrior& one) { return one->Id == id; }) > 0;
}

// Empties a filled slot and removes its mark, or opens the list for an empty one. With A and B
// placed, a tap on slot 0 leaves an empty slot and B; a later confirm() fills from the front
// again, so B moves to slot 0.
void MaterialChoice::clickPlace(std::size_t index) {
  const auto leaves = std::exchange(placed_[index], nullptr);
  if (leaves) unmark(leaves->Id);
  else Tran_Choose.setActive(true);
  fill();
  if (!leaves && list_) list_->refreshScroll(list_.count());  // scrolls the list to its start when it opens
}

// Marks a general in the list, or removes his mark. If more generals are marked than there are slots, removes the oldest mark.
// If the general is busy or locked, tells the player why he can't be used up.
void MaterialChoice::clickCandidate(const Warrior& general) {
  if (!WarriorHelper::isFree(*general))
    return prompt(
        formatText(LanguageManager::GetResultTextByKey(rules::reasonToKeep(*general)), WarriorHelper::nameOf(*general)));
  if (!unmark(general->Id)) marked().push_back(general);
  // With 2 slots and the marks A and B, a tap on C gives A, B, C, and A is removed.
  if (marked().size() > placed_.size()) marked().erase(marked().begin());
  fillList();
}

void MaterialChoice::confirm() {
  Tran_Choose.setActive(false);
  // Copies the marks in the order in which they were set. If there are fewer marks than slots, the
  // last slots become empty.
  for (std::size_t i = 0; i < placed_.size(); ++i) placed_[i] = i < marked().size() ? marked()[i] : nullptr;
  fill();
}

// Empty slots are skipped, so the result can be shorter than the number of slots.
std::vector<std::int64_t> MaterialChoice::ids() const {
  std::vector<std::int64_t> all;
  for (const auto& one : placed_)
    if (one) all.push_back(one->Id);
  return all;
}

bool MaterialChoice::anyBound() const {
  return std::ranges::any_of(placed_, [](const Warrior& one) { return one && one->Binding; });
}
