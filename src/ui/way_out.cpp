/*
 * Searches the stage's elements for the node whose tap closes the topmost panel. Later elements
 * count as lying above earlier ones, so each further layer that covers the screen discards what
 * was found beneath it. A candidate must also be reachable by a simulated touch.
 */
#include "ui/way_out.h"

#include <glm/vector_relational.hpp>
#include <regex>

#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/image.h"
#include "engine/ui/stage.h"
#include "ui/Com_UiTitle.h"

namespace {

// Matches anywhere in the name and ignores case, so "Btn_Close2" matches "close".
bool isNamed(const Node& node, const char* pattern) {
  return std::regex_search(node.name, std::regex(pattern, std::regex::icase));
}

bool coversScreen(const PixelArea& area) {
  const auto all = display().area();
  return glm::all(glm::lessThanEqual(area.min, all.min + 1.f)) && glm::all(glm::greaterThanEqual(area.max, all.max - 1.f));
}

bool canBeTouched(const Node& node, const PixelArea& area) {
  constexpr int steps = 8;  // a shade shows only around its panel
  // Tests 7 by 7 points inside the area and leaves out its edges: at a width of 800, x is 100, 200
  // and so on up to 700.
  for (int x = 1; x < steps; ++x)
    for (int y = 1; y < steps; ++y) {
      const auto hits = input().cast(area.min + (area.max - area.min) * glm::vec2(x, y) / float(steps));
      if (!hits.empty() && hits.front()->isBelow(node)) return true;
    }
  return false;
}

bool showsCross(const ui::Graphic& graphic) {
  const auto* image = dynamic_cast<const ui::Image*>(&graphic);
  return image && image->sprite() && image->sprite()->name.ends_with("close");  // "ui/close", or from a bundle without its folder
}

}  // namespace

Node* wayOutOfPanel(Node& screen) {
  Node *cross = nullptr, *no = nullptr, *shade = nullptr;
  bool ground = true;  // the first that covers everything is the screen's own
  for (const auto& element : ui::stage().elements()) {
    Node& node = element.graphic->node();
    if (!element.hit || !element.graphic->hit() || !node.isBelow(screen)) continue;
    const auto area = ui::areaOf(node);
    const bool covers = coversScreen(area);
    // std::exchange returns true just once, so the first covering element only clears `ground`,
    // and later ones become the shade.
    if (covers && !std::exchange(ground, false)) {
      shade = &node;
      cross = no = nullptr;
    }
    if (ui::handlerOf(&node, ui::PointerEvent::Kind::Click) != &node || node.getInParents<Com_UiTitle>()) continue;
    const bool closes = (covers || showsCross(*element.graphic)) && isNamed(node, "close|colse");
    const bool dims = shade == &node && element.graphic->shownColor().a > 0;
    const bool refuses = dims || (shade && isNamed(node, "cancel|cancle|calcel"));
    // A later match replaces an earlier one of the same kind, so the uppermost remains.
    if ((closes || refuses) && canBeTouched(node, area.within(element.clip))) (closes ? cross : no) = &node;
  }
  return cross ? cross : no;
}
