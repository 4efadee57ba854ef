/*
 * Links the offer panels to their screen and keeps the list of panel kinds that registrations fill
 * at program start.
 */
#include "features/offers/BoonsTab.h"

#include "data/screen_state.h"
#include "features/offers/Page_Boons.h"
#include "ui/GameGotoManager.h"

// The list is a local static so that it exists before the first registration, whatever order the
// source files are initialized in.
std::vector<BoonsTab::Kind>& BoonsTab::kinds() {
  static std::vector<Kind> all;
  return all;
}

Page_Boons& BoonsTab::screen() const { return *node().getInParents<Page_Boons>(); }
bool BoonsTab::selected() const { return screen().selected() == id; }

void BoonsTab::open() {
  if (selected()) screen().OpenPreferencePanel(this);
}

void BoonsTab::goRecharge() {
  UIDataManager::SetChargeId(int(id));
  MainManager::Goto().OnGoTo("Function_charge");
}
