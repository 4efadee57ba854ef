#include "tools/misplaced.h"

#include <fmt/format.h>

#include <algorithm>
#include <ranges>
#include <span>

#include "engine/display.h"
#include "engine/ui/image.h"
#include "engine/ui/pointer.h"
#include "engine/ui/raw_image.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"

namespace {

constexpr float tolerance = 2;  // in points

// Screens whose texts or labels move, for example because they follow objects in the world. misplaced() ignores these screens.
constexpr const char* moving[]{"Page_HorseLamp", "Page_HurryTemplate", "Page_BuildInfoUI", "Page_ExileArmy"};

struct Piece {
  const ui::Graphic* graphic;
  const ui::Text* text;  // null for an image
  const Node* screen;    // direct child of the UI's root
  int layer;             // number of full-screen backgrounds drawn so far; elements may cover texts of lower layers
  bool control, opaque;
  PixelArea all, shown, clip;  // for a text, `all` is the area of its letters

  const Node& node() const { return graphic->node(); }
};

// --- areas --------------------------------------------------------------------------------------------------------------

glm::vec2 sizeOf(const PixelArea& area) { return glm::max(area.max - area.min, glm::vec2(0)); }
float part(const PixelArea& of, const PixelArea& area) {
  const auto surface = [](glm::vec2 size) { return size.x * size.y; };
  return surface(sizeOf(of.within(area))) / std::max(surface(sizeOf(of)), 1.f);
}
bool contains(const PixelArea& area, const PixelArea& other) { return part(other, area) > 0.99f; }

PixelArea lettersOf(const ui::Text& text) {
  PixelArea area{glm::vec2(1e6f), glm::vec2(-1e6f)};
  const auto cursors = text.cursors();
  for (const auto& [first, width, height] : text.lines()) {
    if (width <= 0) continue;
    const glm::vec2 start = cursors[std::size_t(first)];
    for (const glm::vec2 corner : {start - glm::vec2(0, height * 0.15f), start + glm::vec2(width, -height * 0.85f)}) {
      const auto pixels = display().toPixels(glm::vec3(text.node().toWorld() * glm::vec4(corner, 0, 1)));
      area = {glm::min(area.min, pixels), glm::max(area.max, pixels)};
    }
  }
  return area;
}

// Extends the clip area in the directions in which the player can scroll, because he can reach the elements there.
PixelArea withScrolling(PixelArea clip, const Node& node) {
  constexpr float far = 1e6f;
  for (const Node* above = node.parent(); above; above = above->parent())
    if (const auto* view = above->get<ui::ScrollView>()) {
      const glm::vec2 more(view->horizontal ? far : 0, view->vertical ? far : 0);
      clip = {clip.min - more, clip.max + more};
    }
  return clip;
}

// --- visible elements ---------------------------------------------------------------------------------------------------

const Node& screenOf(const Node& node) {
  return node.parent() && node.parent()->name != "UIRoot" ? screenOf(*node.parent()) : node;
}

std::vector<Piece> pieces() {
  std::vector<Piece> all;
  int layer = 0;
  for (const auto& element : ui::stage().elements()) {
    Node& node = element.graphic->node();
    const auto* text = dynamic_cast<const ui::Text*>(element.graphic);
    const auto area = text ? lettersOf(*text) : ui::areaOf(node);
    if (!text && element.hit && element.graphic->hit() && contains(area, display().area())) ++layer;
    const float visible = element.alpha * float(element.graphic->shownColor().a) / 255;
    const auto& screen = screenOf(node);
    if ((text ? visible : element.alpha) < 0.1f || movesByItself(node)) continue;
    all.push_back({.graphic = element.graphic,
                   .text = text,
                   .screen = &screen,
                   .layer = layer,
                   .control = ui::handlerOf(&node, ui::PointerEvent::Kind::Click) == &node,
                   .opaque = !text && visible > 0.8f,
                   .all = area,
                   .shown = area.within(element.clip),
                   .clip = withScrolling(element.clip, node)});
  }
  return all;
}

std::string name(const Piece& piece) {
  return pathOf(piece.node()) + (piece.text ? fmt::format(" \"{}\"", piece.text->text()) : "");
}

// --- checks -------------------------------------------------------------------------------------------------------------

bool hidden(const Piece& piece, std::span<const Piece> above) {
  if (piece.shown.empty())  // a control counts as hidden only if its parent is outside the clip area, too
    return !piece.control || ui::areaOf(*piece.node().parent()).within(piece.clip).empty();
  return std::ranges::any_of(above, [&](const Piece& other) { return other.opaque && contains(other.shown, piece.shown); });
}

bool cut(const Piece& piece) {
  const glm::vec2 beyond = glm::max(piece.clip.min - piece.all.min, piece.all.max - piece.clip.max) / display().scale();
  if (piece.text) return std::max(beyond.x, beyond.y) > tolerance;
  // A control that covers the whole clip area, such as a dark background, doesn't count as cut off.
  return piece.control && part(piece.all, piece.clip) < 0.9f && !contains(piece.all, piece.clip);
}

bool blank(const Piece& piece) {
  const auto* image = dynamic_cast<const ui::Image*>(piece.graphic);
  const auto* picture = dynamic_cast<const ui::RawImage*>(piece.graphic);
  return piece.opaque && piece.graphic->shownColor() == Color::white &&
         ((image && !image->sprite()) || (picture && !picture->texture()));
}

// True for a button that has neither a text nor an icon.
bool hasNoCaption(const Piece& piece) {
  const auto* image = dynamic_cast<const ui::Image*>(piece.graphic);
  if (!piece.control || !image || !image->sprite()) return false;
  const std::string_view sprite = image->sprite()->name;  // may begin with a folder, such as "ui/"
  if (!sprite.substr(sprite.rfind('/') + 1).starts_with("button")) return false;
  return std::ranges::none_of(piece.node().children(), [](const auto& child) {
    const auto* text = child->template get<ui::Text>();
    return child->active() && (text ? !text->text().empty() : bool(child->template getBelow<ui::Graphic>()));
  });
}

bool covers(const Piece& piece, const Piece& text) {
  if (piece.screen != text.screen || piece.layer != text.layer) return false;
  const glm::vec2 common = sizeOf(text.shown.within(piece.shown)) / display().scale();
  if (std::min(common.x, common.y) < 2 * tolerance) return false;
  return piece.text || (piece.opaque && part(text.shown, piece.shown) > 0.1f);
}

}  // namespace

bool movesByItself(const Node& node) { return std::ranges::count(moving, screenOf(node).name) > 0; }

std::string pathOf(const Node& node) {
  const auto own = node.name.empty() ? std::to_string(node.siblingIndex()) : node.name;
  return &screenOf(node) == &node ? own : pathOf(*node.parent()) + "/" + own;
}

std::vector<std::string> misplaced() {
  std::vector<std::string> found;
  const auto all = pieces();
  for (std::size_t i = 0; i < all.size(); ++i) {
    const auto& piece = all[i];
    const auto above = std::span(all).subspan(i + 1);
    if (hidden(piece, above)) continue;
    if (cut(piece)) found.push_back(name(piece) + " is cut");
    if (blank(piece)) found.push_back(name(piece) + " is blank");
    if (hasNoCaption(piece)) found.push_back(name(piece) + " has no caption");
    if (!piece.text) continue;
    for (const auto& other : above)
      if (covers(other, piece)) found.push_back(name(other) + " lies over " + name(piece));
  }
  return found;
}
