/*
 * Draws the steps of an offer as evenly spaced chests and keeps the index of the chest that the
 * arrow marks. A caller passes its steps to show(), asks nextStep() which one to select, and hands
 * that index to pointAt(). pointAt() changes the boxes that show() has filled, so show() comes
 * first.
 */
#include "features/offers/OfferChests.h"

#include <algorithm>

#include "features/offers/offer_widgets.h"
#include "net/current_request.h"
#include "ui/TextColorManager.h"

void OfferChests::show(const std::vector<Step>& steps, float progress) {
  std::vector<Chest> chests;
  // With four steps the chests stand at 0.25, 0.5, 0.75 and 1. The captured index counts the
  // chests added before, so it starts at 0.
  for (const auto& [mark, state] : steps)
    chests.push_back({float(chests.size() + 1) / float(steps.size()), mark, claimState(state == Claimed, state == Claimable, 1),
                      [this, index = int(chests.size())] { tapped(index); }});
  ChestBar::show(chests, progress);
  // The iterator moves one step per box, so there must not be more boxes than steps.
  boxes_.each([step = steps.begin()](SolChestBox& box) mutable {
    const int state = step++->state;
    box.Txt_AddHas_0.setActive(state == Claimed || state == Claimable);
    box.Txt_AddHas_0.say(state == Claimed ? "Fund_dec_2" : "Fund_dec_3");
    box.Txt_AddHas_0->setColor(TextColorManager::GetColorByIndex(state == Claimed ? textColor::gray : textColor::green));
  });
}

void OfferChests::pointAt(int index) {
  marked_ = index;
  // The index counts down through the reference: 2 becomes 1, then 0 at the third box, which is
  // chosen. marked_ is saved above because this loop uses up the index.
  boxes_.each([&index](SolChestBox& box) {
    const bool chosen = index-- == 0, claimable = box.Tran_Eff_0->activeSelf();
    box.Img_Dire.setActive(chosen);
    if (!claimable) box.Txt_AddChest_0->setColor(TextColorManager::GetColorByIndex(chosen ? textColor::cream : textColor::gray));
  });
}

int OfferChests::nextStep(const std::vector<Step>& steps) const {
  if (isBackgroundRefresh() && marked_ < int(steps.size())) return marked_;
  const auto open =
      std::ranges::find_if(steps, [](const Step& step) { return step.state == NotReached || step.state == Claimable; });
  // If all four steps are claimed, the search ends at 4 and the result is 3. An empty list would
  // give -1, so callers rule it out first.
  return std::min(int(open - steps.begin()), int(steps.size()) - 1);
}

// The thresholds must ascend. For 100, 300 and 600 with 200 reached, one threshold is passed and
// half of the next distance is done: (1 + 100 / 200) / 3 = 0.5. An empty list returns 1 before the
// division by its size.
float OfferChests::progress(std::span<const std::int32_t> thresholds, std::int64_t reached) {
  const auto next = std::ranges::find_if(thresholds, [reached](std::int32_t threshold) { return threshold > reached; });
  if (next == thresholds.end()) return 1;
  const auto passed = next - thresholds.begin();
  const std::int64_t last = passed == 0 ? 0 : *(next - 1);
  return (float(passed) + float(reached - last) / float(std::max<std::int64_t>(*next - last, 1))) / float(thresholds.size());
}
