#include "tools/Wanderer.h"

#include <algorithm>
#include <regex>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"

namespace {

template <class Visit>
void eachShown(Visit visit) {
  for (const auto& scene : engine().scenes())
    scene->visit([&](Node& node) {
      if (node.active()) visit(node);
    });
}

bool takesTaps(const Node& node) {
  if (node.name.ends_with("Account")) return false;  // logged out, he wouldn't find his way back
  return std::ranges::any_of(node.components(), [](const auto& component) {
    const auto* handler = dynamic_cast<const ui::PointerHandler*>(&*component);
    return handler && handler->handles(ui::PointerEvent::Kind::Click);
  });
}

std::string pathOf(const Node& node) { return node.parent() ? pathOf(*node.parent()) + "/" + node.name : ""; }

}  // namespace

void Wanderer::touch() {
  const float what = share();
  const auto from = anywhere(), to = anywhere();
  if (what < 0.1) return input().drag(from, to);
  if (what < 0.25) return input().tap(from);  // how he finds what stands in the world
  auto* control = leastTouched();
  if (const auto area = control ? ui::stage().visibleArea(*control) : std::nullopt) input().tap((area->min + area->max) / 2.f);
}

glm::vec2 Wanderer::anywhere() { return glm::vec2{share(), share()} * glm::vec2(display().pixels()); }

Node* Wanderer::leastTouched() {
  std::vector<std::pair<float, Node*>> controls;
  eachShown([&](Node& node) {
    if (takesTaps(node) && ui::stage().visibleArea(node))
      controls.emplace_back(float(touched_[pathOf(node)] + 1) * (0.1f + share()), &node);
  });
  std::ranges::sort(controls, {}, &std::pair<float, Node*>::first);
  const auto free = std::ranges::find_if(controls, [](const auto& control) { return !input().obstacle(*control.second); });
  if (free == controls.end()) return nullptr;
  const auto path = pathOf(*free->second);
  logs::info("wandering: {}", path);
  ++touched_[path];
  return free->second;
}

std::optional<std::string> Wanderer::rawText() {
  static const std::regex raw(R"([A-Za-z]\w*_\w+|\{\d[^}]*\})");
  std::optional<std::string> found;
  eachShown([&](Node& node) {
    const auto* text = node.get<ui::Text>();
    if (text && text->text().find_first_of("_{") != std::string::npos && std::regex_search(text->text(), raw) &&
        ui::stage().visibleArea(node))
      found = pathOf(node) + " shows " + text->text();
  });
  return found;
}
