#pragma once
// A tip above the current screen. A tap outside closes all open tips. Open a tip first, then fill it; keepOnScreen() then moves
// it onto the screen.
#include <optional>

#include "app/Singleton.h"
#include "engine/pixel_area.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

class FloatingTip : public UIBase {
public:
  // Opens a tip beside the tapped node.
  template <std::derived_from<FloatingTip> Tip>
  static Tip& open(UIBase& screen, const Node& beside) {
    auto& tip = MainManager::UI().createUI<Tip>(typeName<Tip>(), screen);
    tip.standBeside(beside);
    return tip;
  }

  void CloseDecpTip();

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void keepOnScreen();  // call it when the tip has its final size

private:
  std::optional<PixelArea> free_;  // the tapped area, which the tip doesn't cover

  void standBeside(const Node& tapped);
};

// Manages the open tips. They share one panel, which lies below them and receives all taps outside the tips.
class DecTipData : public Singleton<DecTipData> {
public:
  Node& join(FloatingTip& tip);  // returns the panel
  void leave(const FloatingTip& tip);
  void closeAll();
  std::size_t count() const { return tips_.size(); }

private:
  friend Singleton;
  DecTipData() = default;

  Ref<Node> closeDecBtn;
  std::vector<Ref<FloatingTip>> tips_;
};
