#pragma once
// A tip floats over the present screen until the player taps beside it: then all of them go. Whoever opens one places it,
// then fills it; filled, it moves onto the screen as far as it must.
#include <optional>

#include "app/Singleton.h"
#include "engine/pixel_area.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

class FloatingTip : public UIBase {
public:
  // Beside what was tapped.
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
  void keepOnScreen();  // once its size is known

private:
  std::optional<PixelArea> free_;  // what was tapped stays in sight

  void standBeside(const Node& tapped);
};

// What open tips share: a panel under them that takes the taps beside them.
class DecTipData : public Singleton<DecTipData> {
public:
  Node& join(FloatingTip& tip);  // the panel
  void leave(const FloatingTip& tip);
  void closeAll();
  std::size_t count() const { return tips_.size(); }

private:
  friend Singleton;
  DecTipData() = default;

  Ref<Node> closeDecBtn;
  std::vector<Ref<FloatingTip>> tips_;
};
