#include "engine/ui/exit.h"

#include <algorithm>

#include "engine/engine.h"
#include "engine/input.h"
#include "engine/ui/stage.h"

namespace ui {

namespace {

struct OpenExits {
  std::vector<Exit*> all;
};
std::vector<Exit*>& open() { return engine().service<OpenExits>().all; }

}  // namespace

void Exit::of(Node& open, std::function<void()> close) {
  open.getOrAdd<Exit>().close = [close = std::move(close)] { return close(), true; };
}

bool Exit::leave() { return close ? close() : input().execute(node(), PointerEvent::Kind::Click); }

bool Exit::isNew() const {
  constexpr double reaction = 0.3;  // seconds until the player reacts to what he sees
  return engine().unscaledTime() - appearedAt_ < reaction;
}

void Exit::onEnable() {
  open().push_back(this);
  appearedAt_ = engine().unscaledTime();
}

void Exit::onDisable() { std::erase(open(), this); }

// Returns the exits that the back key can use, from front to back. An exit is in front of another exit if its
// first graphic is drawn later. If two exits have the same first graphic, one of them is inside the other: the inner exit comes
// first.
std::vector<Ref<Exit>> exits() {
  struct Placed {
    std::size_t place;
    Exit* exit;
  };
  std::vector<Placed> placed;
  const auto& elements = stage().elements();
  for (auto* exit : open()) {
    const auto first = std::ranges::find_if(
        elements, [exit](const Stage::Element& element) { return element.graphic->node().isBelow(exit->node()); });
    const bool reached = first != elements.end() && (exit->close || (first->hit && first->graphic->hit()));
    if (reached) placed.push_back({std::size_t(first - elements.begin()), exit});
  }
  std::ranges::sort(placed, [](const Placed& one, const Placed& other) {
    if (one.place != other.place) return one.place > other.place;
    return one.exit != other.exit && one.exit->node().isBelow(other.exit->node());
  });
  std::vector<Ref<Exit>> exits;
  for (const auto& [place, exit] : placed) exits.emplace_back(*exit);
  return exits;
}

}  // namespace ui
