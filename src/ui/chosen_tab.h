#pragma once
// Only the full screen on top exists: one that another covers comes back anew. What the player had chosen on it stays with its
// place below the other, and he finds it again; whoever opens the screen begins with the first.
//
//   chosenTab<int>(*this) = tab;                   of a screen or a part of it, one for each type
//   openTab(*this, {&Tog_Info, &Tog_Rank}, link);  the same for toggles
#include <any>
#include <initializer_list>
#include <map>
#include <optional>
#include <string>
#include <typeindex>

#include "ui/UIBase.h"

inline std::map<std::string, std::map<std::type_index, std::any>, std::less<>> chosenTabs;  // of full screens, by name

template <class Tab>
Tab& chosenTab(const UIBase& part) {
  auto& chosen = chosenTabs[part.outermost().mPfbName][typeid(Tab)];
  return chosen.has_value() ? *std::any_cast<Tab>(&chosen) : chosen.emplace<Tab>();
}

// The one that a link names, the one that the player had left, or the first.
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
