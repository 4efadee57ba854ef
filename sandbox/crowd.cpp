/*
 * Keeps a registry that each Crowd joins as a copy when constructed, and picks from it the kinds
 * that the CROWD variable names.
 */
#include "crowd.h"

#include <fmt/format.h>

#include <algorithm>
#include <cstdlib>
#include <stdexcept>

#include "engine/split.h"

// The local static is created on first use, so global Crowd objects in different source files can
// register in any order.
static std::vector<Crowd>& allKinds() {
  static std::vector<Crowd> all;
  return all;
}

Crowd::Crowd(std::string_view kind, int rounds, Call call) : kind(kind), rounds(rounds), call(call) {
  allKinds().push_back(*this);
}

const std::vector<Crowd>& Crowd::chosen() {
  // Runs once, at the first call, so all kinds must have registered before.
  static const auto found = [] {
    const char* const wanted = std::getenv("CROWD");
    if (!wanted) return std::vector<Crowd>();
    if (std::string_view(wanted) == "all") return allKinds();
    std::vector<Crowd> some;
    for (const auto kind : split(wanted, ',')) {
      const auto at = std::ranges::find(allKinds(), kind, &Crowd::kind);
      if (at == allKinds().end()) throw std::invalid_argument(fmt::format("CROWD={}: {} is unknown", wanted, kind));
      some.push_back(*at);
    }
    return some;
  }();
  return found;
}

bool Crowd::isChosen(std::string_view kind) { return std::ranges::count(chosen(), kind, &Crowd::kind) > 0; }
