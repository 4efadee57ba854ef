#pragma once
// Short messages that appear in front of most screens and fade out. At most three are visible; a fourth replaces the oldest.
#include <deque>

#include "engine/tween.h"
#include "engine/ui/exit.h"
#include "layouts/Page_HurryTemplate.h"

class SolHurryTemplate : public layout::SolHurryTemplate<> {
public:
  void show(const std::string& text);
  void onVary();  // fades the message out

private:
  void fade(float alpha, double seconds);
};

class Page_HurryTemplate : public layout::Page_HurryTemplate<UIRefreshed<std::string>> {
protected:
  void OnLoadedUIObj() override { node().getOrAdd<ui::Exit>().setEnabled(false); }
  void refresh(const std::string& text) override;

private:
  static constexpr std::size_t HurryTemplateMax = 3;

  std::deque<Ref<SolHurryTemplate>> mHurryHintOB;  // visible messages, the oldest first

  void arrange();
  Task<> wait(Ref<SolHurryTemplate> row);
  void RemoveHurry(Ref<SolHurryTemplate> row);
};
