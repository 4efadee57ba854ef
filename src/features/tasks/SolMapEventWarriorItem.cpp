/*
 * Fills one slot with its troop type, the general if there is one, and two marks.
 */
#include "features/tasks/SolMapEventWarriorItem.h"

#include "data/arms.h"
#include "data/tables/warriors.h"

int troopTypeOf(const Warrior& general) {
  const auto* row = ConfigUtil::mConfigWarriorData[general->ConfigId];
  return row ? row->Job : 0;
}

void SolMapEventWarriorItem::show(int job, const Warrior& general, bool chosen, std::function<void()> tapped) {
  // The head's callback calls this member, so it must be set first.
  tapped_ = std::move(tapped);
  Img_warJob.show(soldierArm(job).icon);
  // Checks for a general first, because troopTypeOf() dereferences it.
  Img_accord.setActive(general && troopTypeOf(general) == job);
  head_.setActive(bool(general));
  if (general) {
    head_->SetHeroHeadIcon(*general, false, true, [this](const auto&, Node&) { tapped_(); });
    head_->showStars(*general);
  }
  Img_sclect.setActive(chosen);
}
