/*
 * Builds a text picture of the screen from three sources, in this order: the drawn elements, the
 * visible lists and the colliders in front of the main camera. Things that move by themselves lose
 * their position or their whole line, so that they don't count as a change between two calls.
 * scrollLists() uses the same choice of lists as appearance().
 */
#include "tools/appearance.h"

#include <fmt/format.h>

#include <glm/common.hpp>
#include <utility>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "engine/world/space.h"
#include "tools/misplaced.h"

namespace {

// Rounds to steps of 16 scaled units, so that tiny shifts rarely change the result. With a scale
// of 2, the pixels 330,95 become 165,47.5 and then "10,3".
std::string placeOf(glm::vec2 pixels) {
  const glm::vec2 place = glm::round(pixels / display().scale() / 16.f);
  return fmt::format("{},{}", place.x, place.y);
}

template <class Visit>
void eachList(Visit visit) {
  for (const auto& scene : engine().scenes())
    scene->visit([&](Node& node) {
      auto* list = node.get<ui::ScrollView>();
      if (list && node.active() && ui::stage().visibleArea(node)) visit(*list);
    });
}

}  // namespace

std::vector<std::string> appearance() {
  std::vector<std::string> lines;
  for (const auto& element : ui::stage().elements()) {
    const Node& node = element.graphic->node();
    const auto shown = ui::areaOf(node).within(element.clip);
    // Skips what is almost transparent or completely clipped. An element alpha of 0.5 and a colour
    // alpha of 48 give 24, which is below the limit.
    if (element.alpha * float(element.graphic->shownColor().a) < 25 || shown.empty()) continue;
    const auto path = pathOf(node);
    const auto* text = dynamic_cast<const ui::Text*>(element.graphic);
    if (text && text->text().empty()) continue;
    // A text that moves by itself keeps its words and gets an empty place, while such an image
    // gets no line.
    if (text) lines.push_back(fmt::format("{} {} {}", path, text->text(), movesByItself(node) ? "" : placeOf(shown.min)));
    else if (!movesByItself(node)) lines.push_back(path);
  }
  eachList([&](const ui::ScrollView& list) {
    const auto position = list.position();
    lines.push_back(fmt::format("{} scrolled to {:.2f},{:.2f}", pathOf(list.node()), position.x, position.y));
  });
  // If the interface hides the world, the camera is null and no object in the world is listed.
  if (const auto* camera = ui::stage().hidesWorld() ? nullptr : world::Camera::main())
    for (const auto* thing : world::space().colliders) {
      const auto pixels = camera->worldToScreen(thing->node().worldPosition());
      if (display().area().contains(pixels)) lines.push_back(fmt::format("{} stands at {}", thing->node().name, placeOf(pixels)));
    }
  return lines;
}

std::function<void()> scrollLists() {
  // The lists are held by Ref, because a list can disappear before the returned function runs.
  // That function skips such lists.
  std::vector<std::pair<Ref<ui::ScrollView>, glm::vec2>> before;
  eachList([&](ui::ScrollView& list) {
    const auto position = list.position();
    before.emplace_back(list, position);
    // Changes only the axes along which the list scrolls; the other axis keeps its position.
    list.setPosition({list.horizontal ? 0.5f : position.x, list.vertical ? 0.5f : position.y});
  });
  return [before = std::move(before)] {
    for (const auto& [list, position] : before)
      if (list) list->setPosition(position);
  };
}
