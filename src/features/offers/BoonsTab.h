#pragma once
// Base class for the panels of the offers screen (Page_Boons). Each panel shows one offer. onSelected() is called when the
// offer's tab is selected, and when the panel needs new data. One line in the panel's source file adds the panel to the screen:
//
//   static const BoonsTab::Registration<MustBuyTab> registration{EPreferenceId::必买礼包, "Tran_MustBuy"};
#include "features/offers/offer_widgets.h"
#include "protocol/activity/Preference.h"

class Page_Boons;

class BoonsTab : public UIBase {
public:
  struct Kind {
    EPreferenceId id;
    const char* panel;  // name of the panel's node in the layout of Page_Boons
    BoonsTab& (*add)(Node& panel);
  };
  static std::vector<Kind>& kinds();
  template <class Tab>
  struct Registration {
    Registration(EPreferenceId id, const char* panel) {
      kinds().push_back({id, panel, [](Node& node) -> BoonsTab& { return node.add<Tab>(); }});
    }
  };

  EPreferenceId id{};
  virtual void onSelected() = 0;

protected:
  Page_Boons& screen() const;
  bool selected() const;
  void open();        // shows this panel and hides the others; does nothing if another tab is selected
  void goRecharge();  // opens Page_Recharge, which sells ingots
};
