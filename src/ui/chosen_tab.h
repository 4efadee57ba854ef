#pragma once
// Remembers the chosen tab of a full screen while another full screen covers it, because the covered screen is closed, and
// created again when the player returns.
//
//   chosenTab<int>(*this) = tab;             // stores the tab; a screen can store one value of each type
//   openTab(*this, {&Tog_Info, &Tog_Rank});  // for tabs that are toggles: opens the stored tab, and stores later choices
#include <any>
#include <initializer_list>
#include <map>
#include <optional>
#include <string>
#include <typeindex>

#include "ui/UIBase.h"

inline std::map<std::string, std::map<std::type_index, std::any>, std::less<>> chosenTabs;  // key: the screen's name

template <class Tab>
Tab& chosenTab(const UIBase& part) {
  auto& chosen = chosenTabs[part.outermost().mPfbName][typeid(Tab)];
  return chosen.has_value() ? *std::any_cast<Tab>(&chosen) : chosen.emplace<Tab>();
}

// Opens the tab with the index `linked`, which comes from a navigation link. Without `linked`, opens the tab that the player had
// chosen, or else the first tab.
inline void openTab(UIBase& screen, std::initializer_list<const Toggle*> tabs, std::optional<std::size_t> linked = {}) {
  struct Place {
    std::size_t tab = 0;
  };
  for (std::size_t tab = 0; tab < tabs.size(); ++tab)
    (*tabs.begin()[tab])->changed.add(screen.scope(), [&screen, tab](bool on) {
      if (on) chosenTab<Place>(screen).tab = tab;
    });
  (*tabs.begin()[linked.value_or(chosenTab<Place>(screen).tab)])->setOn(true);
}
