#include "engine/ui/stage.h"

#include <algorithm>
#include <glm/common.hpp>
#include <glm/matrix.hpp>
#include <glm/vector_relational.hpp>
#include <ranges>

#include "engine/display.h"
#include "engine/engine.h"

namespace ui {

namespace {

struct Placement {
  // A node's position on the screen. `origin`: its lower left corner, in pixels. `size`: its width and height in points, the unit
  // of layout files. `right` and `up`: one point along the node's width and height, as vectors in pixels.
  glm::vec2 origin, right, up, size;
};

Placement placementOf(const Node& node) {
  const glm::mat4& world = node.toWorld();
  const glm::vec2 size = node.size(), corner = -size * (node.rect() ? node.rect()->pivot : glm::vec2(0));
  const float scale = display().scale();
  return {display().toPixels(glm::vec3(world * glm::vec4(corner, 0, 1))), glm::vec2(world[0]) * scale,
          glm::vec2(world[1]) * scale, size};
}

int depth(const Node& node) { return node.parent() ? depth(*node.parent()) + 1 : 0; }

// Returns a key that sorts nodes in the order of the tree: the root's id, then the sibling index at each level.
std::vector<std::size_t> treePathOf(const Node& node) {
  if (!node.parent()) return {std::size_t(node.instanceId())};
  auto way = treePathOf(*node.parent());
  way.push_back(node.siblingIndex());
  return way;
}

}  // namespace

Stage& stage() { return engine().service<Stage>(); }

PixelArea areaOf(const Node& node) {
  const auto [origin, right, up, size] = placementOf(node);
  const glm::vec2 across = right * size.x, along = up * size.y;
  const glm::vec2 low = glm::min(across, glm::vec2(0)) + glm::min(along, glm::vec2(0));
  const glm::vec2 high = glm::max(across, glm::vec2(0)) + glm::max(along, glm::vec2(0));
  return {origin + low, origin + high};
}

glm::vec2 pointIn(const Node& node, glm::vec2 pixels) {
  const auto [origin, right, up, size] = placementOf(node);
  const float area = right.x * up.y - right.y * up.x;
  if (area == 0) return glm::vec2(-1);  // the node has no area on the screen, for example because its scale is 0
  const glm::vec2 from = pixels - origin;
  return glm::vec2(from.x * up.y - from.y * up.x, right.x * from.y - right.y * from.x) / area;
}

void Stage::join(Arranger& arranger) { arrangers_.push_back(&arranger); }

// --- layout -----------------------------------------------------------------------------------------------------------

// Repeats the layout while sizes still change: a narrower column makes its texts higher, and these make the column higher. Stops
// after a few rounds, because two layouts may contradict each other.
void Stage::arrange() {
  if (engine().changes() == arranged_) return;
  for (std::size_t i = 0; i < canvases_.size(); ++i) canvases_[i]->cover();
  for (int round = 0; round < 8 && arrangeOnce(); ++round) {}
  // overflows() also lays out a text and requests its letters, so that another thread can draw them before the frame is painted
  for (const auto& element : elements()) element.graphic->overflows();
  arranged_ = engine().changes();
}

bool Stage::arrangeOnce() {
  std::vector<std::pair<int, Arranger*>> due;
  for (auto* arranger : arrangers_)
    if (arranger->seenChanges_ != arranger->node().changes() || arranger->seenSize_ != arranger->node().size())
      due.emplace_back(-depth(arranger->node()), arranger);
  // inner objects first, because the size of outer ones depends on them
  std::ranges::stable_sort(due, {}, &std::pair<int, Arranger*>::first);
  for (const auto& [order, arranger] : due) {
    arranger->arrange();
    arranger->seenChanges_ = arranger->node().changes();
    arranger->seenSize_ = arranger->node().size();
  }
  return !due.empty();
}

// --- drawing and pointing ---------------------------------------------------------------------------------------------

const std::vector<Stage::Element>& Stage::elements() {
  if (gathered_ == engine().changes()) return elements_;
  elements_.clear();
  std::vector<Canvas*> outermost;
  std::ranges::copy_if(canvases_, std::back_inserter(outermost), &Canvas::outermost);
  std::ranges::stable_sort(outermost, {}, [](const Canvas* canvas) { return treePathOf(canvas->node()); });
  const PixelArea screen{{0, 0}, display().pixels()};
  for (const auto* canvas : outermost) gather(canvas->node(), {.alpha = 1, .hit = true, .clip = screen});
  std::ranges::stable_sort(elements_, {}, &Element::order);
  gathered_ = engine().changes();
  return elements_;
}

void Stage::gather(Node& node, Element above) {
  if (!node.active()) return;
  View view{.alpha = above.alpha, .hit = above.hit};
  for (const auto& component : node.components())
    if (auto* visual = dynamic_cast<Visual*>(component.get()); visual && visual->enabled()) visual->changeView(view);

  Element element{.graphic = view.graphic,
                  .order = view.order.value_or(above.order),
                  .alpha = view.alpha,
                  .hit = view.hit,
                  .clip = above.clip};
  if (element.graphic) elements_.push_back(element);
  if (view.clips) element.clip = areaOf(node).within(above.clip);
  if (element.clip.empty()) return;
  for (const auto& child : node.children()) gather(*child, element);
}

Brush brushFor(const Graphic& graphic, Painter& painter, float alpha) {
  const auto [origin, right, up, size] = placementOf(graphic.node());
  return {painter, origin, right, up, size, alpha, graphic.effect(), graphic.strength()};
}

Stage::Elements::const_iterator Stage::firstVisible() {
  const PixelArea screen{{0, 0}, display().pixels()};
  const auto fills = [&](const PixelArea& area) {
    constexpr float rounding = 0.5f;
    return glm::all(glm::lessThanEqual(area.min, screen.min + rounding)) &&
           glm::all(glm::greaterThanEqual(area.max, screen.max - rounding));
  };
  const auto& all = elements();
  const auto hides = std::ranges::find_if(all | std::views::reverse, [&](const Element& element) {
    return element.graphic->opaque() && element.alpha == 1 && fills(element.clip) && fills(areaOf(element.graphic->node()));
  });
  return hides == all.rend() ? all.end() : std::prev(hides.base());
}

void Stage::paint(Painter& painter) {
  const PixelArea screen{{0, 0}, painter.size()};
  std::optional<PixelArea> clip;
  const auto first = firstVisible();
  for (const auto& [graphic, order, alpha, hit, area] :
       std::ranges::subrange(first == elements().end() ? elements().begin() : first, elements().end())) {
    if (alpha == 0 || graphic->color().a == 0 || (areaOf(graphic->node()).within(area).empty() && !graphic->overflows()))
      continue;
    if (!clip || clip->min != area.min || clip->max != area.max) {
      clip = area;
      painter.clip(area.min == screen.min && area.max == screen.max ? std::nullopt : clip);
    }
    guarded("drawing " + graphic->node().name, [&] { graphic->draw(brushFor(*graphic, painter, alpha)); });
  }
  painter.clip({});
}

namespace {

bool covers(const Node& node, glm::vec2 pixels) {
  const glm::vec2 point = pointIn(node, pixels), size = node.size();
  return point.x >= 0 && point.y >= 0 && point.x < size.x && point.y < size.y;
}

}  // namespace

std::vector<Node*> Stage::touchableAt(glm::vec2 pixels) {
  std::vector<Node*> found;
  const auto& all = elements();
  for (auto element = all.rbegin(); element != all.rend(); ++element)
    if (element->hit && element->graphic->hit() && element->clip.contains(pixels) && covers(element->graphic->node(), pixels))
      found.push_back(&element->graphic->node());
  return found;
}

std::optional<PixelArea> Stage::visibleArea(Node& node) {
  std::optional<PixelArea> area;
  for (const auto& element : elements()) {
    if (!element.graphic->node().isBelow(node)) continue;
    const PixelArea part = areaOf(element.graphic->node()).within(element.clip);
    if (part.empty()) continue;
    if (&element.graphic->node() == &node) return part;
    area = area ? PixelArea{glm::min(area->min, part.min), glm::max(area->max, part.max)} : part;
  }
  return area;
}

}  // namespace ui
