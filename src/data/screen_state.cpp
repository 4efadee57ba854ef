/*
 * Hands the current link to the screen that asks for it, at most once.
 */
#include "data/screen_state.h"

UIDataManager::Link UIDataManager::takeLink(std::string_view place) {
  if (ui_name_tab0.empty() && ui_name_tab1.empty()) return {};
  // A link with a tab but no place matches every caller.
  if (!place.empty() && !ui_name_tab0.empty() && ui_name_tab0 != place) return {};
  const Link link{ui_name_tab0, ui_name_tab1, ui_name_tab2};
  ResetUIName();
  return link;
}
