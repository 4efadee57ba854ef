#include "features/generals/MaterialChoice.h"

#include <algorithm>

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"
#include "ui/warrior_looks.h"

namespace {

void showHead(const CLS_WarriorInfo& general, ui::Image& frame, ui::Image& head) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row) return;
  MainManager::LoadSprite().setImageSprite(frame, UIDataManager::mItemQuality(row->Quality));
  MainManager::LoadSprite().setImageSprite(head, row->SmallIcon);
}

}  // namespace

void SolAdvancedConditionItem::OnLoadedUIObj() {
  setOnClick([this] { const auto clicked = clicked_; clicked(); }, Img_Slot);  // which fills the row anew
}

void SolAdvancedConditionItem::SetData(const CLS_WarriorInfo* general, std::function<void()> clicked) {
  clicked_ = std::move(clicked);
  Tran_noclick.setActive(!general);
  Tran_click.setActive(general);
  if (!general) return;
  showHead(*general, *Tran_click, *Img_AdvancedIcon);
  Img_Bound.setActive(general->Binding);
}

void SolAdvancedMateralSelection::OnLoadedUIObj() {
  setOnClick([this] { const auto clicked = clicked_; clicked(); }, Img_Row);
}

void SolAdvancedMateralSelection::SetData(const CLS_WarriorInfo& general, bool marked, std::function<void()> clicked) {
  clicked_ = std::move(clicked);
  showHead(general, *Img_generaliconQ, *Img_generalicon);
  Txt_generalname->setText(LanguageManager::GetTextByKey(general.MarkName) +
                           (general.AdvanceLv > 0 ? "+" + std::to_string(general.AdvanceLv) : ""));
  Txt_generallevel->setText(Util::StringFormat("LangIns20190521_13", general.Level));
  stars_.show(general.Satr, [](SolTrivaldWarriorStars&, int) {});
  Img_mask.setActive(marked);
  Img_Bound.setActive(general.Binding);
  WarriorHelper::DoCheckInArmy(general, Img_InArmy, Img_InDefend, true);
}

MaterialChoice::MaterialChoice(UIBase& screen, const std::string& group, WarriorList WarriorData::*chosen)
    : Tran_ConditionArea(&screen, group + "/Tran_ConditionArea"),
      Sol_AdvancedConditionItem(&screen, group + "/Tran_ConditionArea/Sol_AdvancedConditionItem"),
      Tran_Choose(&screen, group + "/Tran_Choose"),
      Tran_ChooseArea(&screen, group + "/Tran_Choose/Tran_ChooseArea"),
      Txt_Nobody(&screen, group + "/Tran_Choose/Txt_Nobody"),
      Sol_AdvancedMateralSelection(&screen, group + "/Tran_Choose/Sol_AdvancedMateralSelection"),
      Btn_Confirm(&screen, group + "/Tran_Choose/Btn_Confirm"),
      chosen_(chosen),
      places_(Sol_AdvancedConditionItem),
      list_(screen, Tran_ChooseArea, Sol_AdvancedMateralSelection),
      screen_(screen) {}

void MaterialChoice::load(std::function<void()> changed) {
  changed_ = std::move(changed);
  screen_.setOnClick([this] { Tran_Choose.setActive(false); }, Btn_Confirm);
  Tran_Choose.setActive(false);
}

void MaterialChoice::show(int needed, WarriorList candidates) {
  needed_ = needed;
  candidates_ = std::move(candidates);
  std::erase_if(chosen(), [this](const Warrior& one) {
    return std::ranges::find(candidates_, one->Id, [](const Warrior& other) { return other->Id; }) == candidates_.end();
  });
  if (needed == 0) Tran_Choose.setActive(false);
  fill();
}

void MaterialChoice::fill() {
  places_.show(needed_, [this](SolAdvancedConditionItem& place, int index) {
    const bool filled = index < int(chosen().size());
    place.SetData(filled ? chosen()[std::size_t(index)].get() : nullptr, [this, filled, index] {
      if (filled) return click(Warrior(chosen()[std::size_t(index)]));
      Tran_Choose.setActive(true);
      fill();
    });
  });
  if (Tran_Choose->activeSelf()) {
    Txt_Nobody.setActive(candidates_.empty());
    list_.show(
        int(candidates_.size()),
        [this](SolAdvancedMateralSelection& row, int index) {
          const auto& general = candidates_[std::size_t(index)];
          const bool marked = std::ranges::count(chosen(), general->Id, [](const Warrior& one) { return one->Id; }) > 0;
          row.SetData(*general, marked, [this, general] { click(general); });
        },
        false);
  }
  changed_();
}

// One too many takes the place of the first.
void MaterialChoice::click(const Warrior& general) {
  const auto taken = std::erase_if(chosen(), [&](const Warrior& one) { return one->Id == general->Id; });
  if (!taken) {
    if (int(chosen().size()) >= needed_) chosen().erase(chosen().begin());
    chosen().push_back(general);
  }
  fill();
}

std::vector<std::int64_t> MaterialChoice::ids() const {
  std::vector<std::int64_t> all;
  for (const auto& one : chosen()) all.push_back(one->Id);
  return all;
}

bool MaterialChoice::anyBound() const {
  return std::ranges::any_of(chosen(), [](const Warrior& one) { return one->Binding; });
}
