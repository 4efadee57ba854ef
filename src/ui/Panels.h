#pragma once
// Panels of which one shows at a time:
//
//   Panels views_{&Tran_List, &Tran_Ranking};
//   views_.show(Tran_Ranking);
//
// A background refresh (net/current_request.h) can't turn the panel over, so a handler may call show() for every answer.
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
  void replace(const ControlBase& panel) const {  // also in a background refresh: the panel that showed has lost its subject
    for (const auto* each : panels_) each->setActive(each == &panel);
  }
  void hide() const {
    for (const auto* each : panels_) each->setActive(false);
  }

private:
  std::vector<const ControlBase*> panels_;
};
