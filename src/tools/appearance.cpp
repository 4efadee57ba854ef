#include "tools/appearance.h"

#include <fmt/format.h>

#include <glm/common.hpp>

#include "engine/display.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "tools/misplaced.h"

std::vector<std::string> appearance() {
  std::vector<std::string> lines;
  for (const auto& element : ui::stage().elements()) {
    const Node& node = element.graphic->node();
    const auto shown = ui::areaOf(node).within(element.clip);
    if (element.alpha * float(element.graphic->shownColor().a) < 25 || shown.empty() || movesByItself(node)) continue;
    const auto path = pathOf(node);
    const auto* text = dynamic_cast<const ui::Text*>(element.graphic);
    const glm::vec2 place = glm::round(shown.min / display().scale() / 16.f);
    if (text && text->text().empty()) continue;
    lines.push_back(text ? fmt::format("{} {} {},{}", path, text->text(), place.x, place.y) : path);
  }
  return lines;
}
