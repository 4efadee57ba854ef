/*
 * Places the bar and its chests on one scale, from 0 to the highest count.
 */
#include "ui/CountedChests.h"

#include <algorithm>

#include "app/Util.h"
#include "ui/OpenUIManager.h"

void CountedChests::show(const std::vector<Chest>& chests, std::int64_t count, const std::vector<std::int32_t>& opened,
                         const Open& open) {
  if (chests.empty()) return;
  // At least 1, so the divisions stay valid. With chests at 20 and 100, a count of 50 fills half
  // the bar.
  const float most = float(std::max(std::ranges::max(chests, {}, &Chest::count).count, 1));
  bar_->setValue(float(count) / most);
  boxes_.show(int(chests.size()), [&](SolChestBox& box, int index) {
    using enum SolChestBox::State;
    const auto& chest = chests[std::size_t(index)];
    const auto state = std::ranges::count(opened, chest.id) ? Opened : count >= chest.count ? Ready : Closed;
    box.placeAt(float(chest.count) / most);
    box.show(Util::StringFormat(mark_, chest.count), state);
    box.number(index);
    // Drops the handler of an earlier show(), because an unavailable chest without awards gets no
    // new one.
    screen_.ReleaseClick(box.Btn_Chest_0.node());
    if (state == Ready) screen_.setOnClick([open, id = chest.id] { open(id); }, box.Btn_Chest_0);
    else if (!chest.awards.empty())
      screen_.setOnClick([awards = chest.awards] { MainManager::OpenUI().OpenAwardBox(awards); }, box.Btn_Chest_0);
  });
}
