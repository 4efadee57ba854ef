/*
 * Places chests along a bar and decides what a tap on each does. The counter version turns counts
 * into positions, states and tap actions, then passes them to the general version, which fills the
 * boxes.
 */
#include "ui/ChestBar.h"

#include <algorithm>

#include "app/Util.h"
#include "ui/OpenUIManager.h"

void ChestBar::show(const std::vector<Chest>& chests, float progress) {
  bar_->setValue(progress);
  boxes_.show(chests, [&](SolChestBox& box, const auto& chest, int index) {
    box.placeAt(chest.at);
    box.show(chest.mark, chest.state);
    box.number(index);
    // Releases first, so that a chest with a null `tapped` keeps no handler from an earlier call.
    screen_.ReleaseClick(box.Btn_Chest_0.node());
    if (chest.tapped) screen_.setOnClick(chest.tapped, box.Btn_Chest_0);
  });
}

void ChestBar::show(const std::vector<Counted>& chests, std::int64_t count, const std::vector<std::int32_t>& opened,
                    const Open& open, std::string_view mark) {
  if (chests.empty()) return;
  // The highest count is the bar's end: with chests at 5, 10 and 20, the first stands at 0.25, and
  // a counter of 10 fills half. The minimum of 1 prevents a division by zero.
  const float most = float(std::max(std::ranges::max(chests, {}, &Counted::count).count, 1));
  std::vector<Chest> shown;
  for (const auto& chest : chests) {
    const auto state = claimState(std::ranges::count(opened, chest.id) > 0, count, chest.count);
    std::function<void()> tapped;
    if (state == EGetState::可领取) tapped = [open, id = chest.id] { open(id); };
    else if (!chest.awards.empty()) tapped = [awards = chest.awards] { MainManager::OpenUI().OpenAwardBox(awards); };
    shown.push_back({float(chest.count) / most, Util::StringFormat(std::string(mark), chest.count), state, std::move(tapped)});
  }
  show(shown, float(count) / most);
}
