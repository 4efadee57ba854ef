#pragma once
// Shows one of several panels:
//
//   Panels views_{&Tran_List, &Tran_Ranking};
//   views_.show(Tran_Ranking);
//
// A background refresh (net/current_request.h) can't change the panel, so a handler may call show() for every answer.
#include <algorithm>
#include <initializer_list>
#include <vector>

#include "net/current_request.h"
#include "ui/controls.h"

class Panels {
public:
  Panels(std::initializer_list<const ControlBase*> panels) : panels_(panels) {}

  void show(const ControlBase& panel) const {
    if (!isBackgroundRefresh()) replace(panel);
  }
  // Like show(), but also works in a background refresh. Use it if the current panel's content no longer exists.
  void replace(const ControlBase& panel) const {
    for (const auto* each : panels_) each->setActive(each == &panel);
  }
  void hide() const {
    for (const auto* each : panels_) each->setActive(false);
  }

private:
  std::vector<const ControlBase*> panels_;
};
