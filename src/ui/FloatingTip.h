#pragma once
// Base class of tips: small windows with information about the control that the player has tapped. A tap outside the tips closes
// them all. First call open(), then fill the tip.
#include <optional>

#include "app/Singleton.h"
#include "engine/pixel_area.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

class FloatingTip : public UIBase {
public:
  // Opens a tip beside the tapped node `beside`.
  template <std::derived_from<FloatingTip> Tip>
  static Tip& open(UIBase& screen, const Node& beside) {
    auto& tip = MainManager::UI().createUI<Tip>(screen);
    tip.standBeside(beside);
    return tip;
  }

  void CloseDecpTip();

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void keepOnScreen();  // moves the tip into view; call it after the text is set, because the text decides the tip's size

private:
  std::optional<PixelArea> tappedArea_;  // the tip doesn't cover this area if there is room

  void standBeside(const Node& tapped);
};

// Manages the open tips. An invisible panel behind them receives the taps outside the tips.
class DecTipData : public Singleton<DecTipData> {
public:
  Node& join(FloatingTip& tip);  // returns the panel behind the tips
  void leave(const FloatingTip& tip);
  void closeAll();
  std::size_t count() const { return tips_.size(); }

private:
  friend Singleton;
  DecTipData() = default;

  Ref<Node> closeDecBtn;
  std::vector<Ref<FloatingTip>> tips_;
};
