#pragma once
// Shows one of several panels, and hides the others:
//
//   Panels views_{&Tran_List, &Tran_Ranking};
//   views_.show(Tran_Ranking);
//
// During a background refresh (net/current_request.h), show() does nothing, so the player stays on the panel that he has opened.
#include <algorithm>
#include <initializer_list>
#include <vector>

#include "net/current_request.h"
#include "ui/controls.h"

class Panels {
public:
  Panels(std::initializer_list<const ControlBase*> panels) : panels_(panels) {}
  const ControlBase& operator[](std::size_t index) const { return *panels_[index]; }

  void show(const ControlBase& panel) const {
    if (!isBackgroundRefresh()) replace(panel);
  }
  // Like show(), but also works during a background refresh. Use it if the open panel has nothing left to show.
  void replace(const ControlBase& panel) const {
    for (const auto* each : panels_) each->setActive(each == &panel);
  }
  void hide() const {
    for (const auto* each : panels_) each->setActive(false);
  }

private:
  std::vector<const ControlBase*> panels_;
};
