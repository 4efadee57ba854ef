/*
 * Closes tips through one shared panel: OnLoadedUIObj() joins DecTipData, which creates the panel
 * for the first tip, and OnRelease() leaves it, which destroys the panel after the last tip.
 */
#include "ui/FloatingTip.h"

#include "engine/ui/exit.h"
#include "engine/ui/stage.h"
#include "ui/world_anchor.h"

void FloatingTip::OnLoadedUIObj() {
  Node& panel = DecTipData::Instance().join(*this);
  setOnClick([this] { CloseDecpTip(); }, panel);
  node().setParent(*panel.parent(), Keep::LocalPlace);  // draws the tip in front of the panel
  node().setPosition({0, 0, 0});
}

void FloatingTip::OnRelease() { DecTipData::Instance().leave(*this); }

void FloatingTip::CloseDecpTip() {
  node().setActive(false);
  node().destroy();
}

// Places the tip on the tapped node. If that node draws something, keepOnScreen() later moves the tip beside the node.
void FloatingTip::standBeside(const Node& tapped) {
  node().setWorldPosition(tapped.worldPosition());
  if (tapped.getBelow<ui::Graphic>()) tappedArea_ = ui::areaOf(tapped);
}

void FloatingTip::keepOnScreen() {
  // The layout has to run first, because the tip's size is read below.
  ui::stage().arrange();
  if (tappedArea_) {
    constexpr float gap = 10;
    const Node& window = *node().parent();
    const glm::vec2 low = ui::pointIn(window, tappedArea_->min) - gap, high = ui::pointIn(window, tappedArea_->max) + gap;
    const glm::vec2 room = window.size(), size = node().size();
    // Tries the right, the left, higher y, then lower y, and otherwise stays centred. For a tapped
    // x range of 400 to 500 and a tip 200 wide, high.x is 510; in a window 1000 wide, 710 fits, so
    // the tip starts at 510.
    glm::vec2 corner = (low + high - size) / 2.0f;
    if (high.x + size.x <= room.x) corner.x = high.x;
    else if (low.x >= size.x) corner.x = low.x - size.x;
    else if (high.y + size.y <= room.y) corner.y = high.y;
    else if (low.y >= size.y) corner.y = low.y - size.y;
    node().setPosition({corner + size * node().rect()->pivot - room * window.rect()->pivot, 0});
  }
  keepInParent(node());
}

Node& DecTipData::join(FloatingTip& tip) {
  if (!closeDecBtn) {
    Node& panel = MainManager::UI().PanelWindow().addChild("closePanel");
    panel.setRect(Rect::fill());
    panel.add<ui::Image>().setColor(Color::clear);
    panel.add<ui::Exit>();
    closeDecBtn = panel;
  }
  tips_.push_back(tip);
  return *closeDecBtn;
}

void DecTipData::closeAll() {
  // Loops over a copy, because a closing tip removes itself from tips_ in leave().
  for (const auto& tip : std::vector(tips_))
    if (tip) tip->CloseDecpTip();
}

void DecTipData::leave(const FloatingTip& tip) {
  std::erase_if(tips_, [&tip](const auto& open) { return !open || open == &tip; });
  if (tips_.empty() && closeDecBtn) closeDecBtn->destroy();
}
