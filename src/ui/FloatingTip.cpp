#include "ui/FloatingTip.h"

#include "engine/ui/exit.h"
#include "engine/ui/stage.h"
#include "ui/world_anchor.h"

void FloatingTip::OnLoadedUIObj() {
  Node& panel = DecTipData::Instance().join(*this);
  setOnClick([this] { CloseDecpTip(); }, panel);
  node().setParent(*panel.parent(), Keep::LocalPlace);  // above the panel
  node().setPosition({0, 0, 0});
}

void FloatingTip::OnRelease() { DecTipData::Instance().leave(*this); }

void FloatingTip::CloseDecpTip() {
  node().setActive(false);
  node().destroy();
}

void FloatingTip::keepOnScreen() {
  ui::stage().arrange();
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
  for (const auto& tip : std::vector(tips_))
    if (tip) tip->CloseDecpTip();
}

void DecTipData::leave(const FloatingTip& tip) {
  std::erase_if(tips_, [&tip](const auto& open) { return !open || open == &tip; });
  if (tips_.empty() && closeDecBtn) closeDecBtn->destroy();
}
