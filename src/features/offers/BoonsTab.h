#pragma once
// Base class for the panel of an offer. select() is called when the player selects the offer's tab. It usually sends a request,
// and the panel opens when the answer arrives. One line in the panel's source file adds it to the screen:
//
//   static const BoonsTab::Joins<MustBuyTab> joins{EPreferenceId::必买礼包, "Tran_MustBuy"};
#include "features/offers/offer_widgets.h"
#include "protocol/activity/Preference.h"

class Page_Boons;

class BoonsTab : public UIBase {
public:
  struct Kind {
    EPreferenceId id;
    const char* panel;  // name of the panel in the screen's layout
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
  void open();        // replaces the visible panel if this tab is still selected
  void goRecharge();  // opens the recharge screen, from which the player returns to this tab
};
