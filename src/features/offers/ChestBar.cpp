/*
 * Places a row of chests along a slider and works out how far the slider is filled. progress()
 * gives each threshold an equal share of the bar, which matches the even spacing that show() uses,
 * so its result can go straight into show(). Taps leave through the tapped callback with the
 * chest's index in the list that was shown last.
 */
#include "features/offers/ChestBar.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "features/offers/offer_widgets.h"
#include "ui/TextColorManager.h"

void ChestBar::show(const std::vector<Chest>& chests, float progress) {
  Sld_bar->setValue(progress);
  chests_.show(int(chests.size()), [&](SolOfferChest& chest, int index) {
    using enum SolChestBox::State;
    const auto& [mark, state] = chests[std::size_t(index)];
    chest.node().name = "Chest_" + std::to_string(index + 1);
    // The share is (index + 1) / count, so four chests stand at 0.25, 0.5, 0.75 and 1.
    chest.node().changeRect([place = float(index + 1) / float(chests.size())](Rect& rect) {
      rect.anchorMin = rect.anchorMax = {place, 0.5f};
    });
    chest.box->show(mark, state == Claimed ? Opened : state == Claimable ? Ready : Closed);
    chest.Txt_AddHas_0.setActive(state == Claimed || state == Claimable);
    CommonTool::SetString(*chest.Txt_AddHas_0, state == Claimed ? "Fund_dec_2" : "Fund_dec_3");
    chest.Txt_AddHas_0->setColor(TextColorManager::GetColorByIndex(state == Claimed ? 2 : 10));
    setOnClick([this, index] { tapped(index); }, chest.box->Btn_Chest_0);
  });
}

void ChestBar::pointAt(int index) {
  // index counts down with each chest and is 0 only at the wanted one. A negative index hides the
  // marker on all chests.
  chests_.each([&index](SolOfferChest& chest) { chest.Img_Dire.setActive(index-- == 0); });
}

int ChestBar::firstOpen(const std::vector<Chest>& chests) {
  const auto open =
      std::ranges::find_if(chests, [](const Chest& chest) { return chest.state == NotReached || chest.state == Claimable; });
  // If no chest is open, the search ends at end() and min() picks the last chest. An empty list
  // gives -1.
  return std::min(int(open - chests.begin()), int(chests.size()) - 1);
}

float ChestBar::progress(std::span<const std::int32_t> thresholds, std::int64_t reached) {
  const auto next = std::ranges::find_if(thresholds, [reached](std::int32_t threshold) { return threshold > reached; });
  if (next == thresholds.end()) return 1;
  const auto passed = next - thresholds.begin();
  const std::int64_t last = passed == 0 ? 0 : *(next - 1);
  // With thresholds 10, 30 and 60 and 20 reached, one threshold is passed and half of the next
  // step is done: (1 + 10 / 20) / 3 = 0.5. max() keeps the divisor from being 0 or negative.
  return (float(passed) + float(reached - last) / float(std::max<std::int64_t>(*next - last, 1))) / float(thresholds.size());
}
