#pragma once
// Only the full screen on top exists: one that another covers comes back anew. The tab that the player had chosen on it stays
// with its place below the other, and he finds it again; whoever opens the screen begins with the first.
//
//   chosenTab<int>(*this) = tab;
#include <any>
#include <map>
#include <string>

#include "ui/UIBase.h"

inline std::map<std::string, std::any, std::less<>> chosenTabs;  // of full screens, by name

template <class Tab>
Tab& chosenTab(const UIBase& screen) {
  auto& chosen = chosenTabs[screen.mPfbName];
  auto* tab = std::any_cast<Tab>(&chosen);
  return tab ? *tab : chosen.emplace<Tab>();
}
