#pragma once
// The panel of one offer. It asks the server when its tab is chosen, and shows itself when the answer is there. One line in its
// source file, `static const BoonsTab::Joins<MustBuyTab> joins{EPreferenceId::必买礼包, "Tran_MustBuy"};`, puts it on the screen.
#include "features/offers/offer_widgets.h"
#include "protocol/activity/Preference.h"

class Page_Boons;

class BoonsTab : public UIBase {
public:
  struct Kind {
    EPreferenceId id;
    const char* panel;  // its name in the screen's layout
    BoonsTab& (*add)(Node& panel);
  };
  static std::vector<Kind>& kinds();
  template <class Tab>
  struct Joins {
    Joins(EPreferenceId id, const char* panel) {
      kinds().push_back({id, panel, [](Node& node) -> BoonsTab& { return node.add<Tab>(); }});
    }
  };

  EPreferenceId id{};
  virtual void select() = 0;

protected:
  Page_Boons& screen() const;
  bool selected() const;
  void open();        // in place of the panel that shows, while its tab is the chosen one
  void goRecharge();  // and come back here
};
