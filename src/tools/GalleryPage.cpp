/*
 * Places captioned samples from left to right in lines that wrap at the page's width, and keeps a
 * sorted registry of gallery entries. place() moves next_ and lineHeight_ on, so the order of
 * calls sets the layout.
 */
#include "tools/GalleryPage.h"

#include <algorithm>

#include "engine/ui/layouts.h"

namespace {

constexpr float gap = 24, captionHeight = 26;

std::vector<GalleryItem>& items() {
  // Created at the first call, so static GalleryItem objects in other source files can register in
  // any order of initialization.
  static std::vector<GalleryItem> all;
  return all;
}

void putAt(Node& node, glm::vec2 topLeft, glm::vec2 size, glm::vec2 pivot) {
  // In topLeft, y points down, but in pivot and anchoredPosition it points up: a 168 x 56 sample
  // at (0, 26) with a centred pivot gets (84, -54).
  const glm::vec2 at = topLeft + size * glm::vec2(pivot.x, 1 - pivot.y);
  node.setRect(
      {.anchorMin = {0, 1}, .anchorMax = {0, 1}, .pivot = pivot, .anchoredPosition = at * glm::vec2(1, -1), .sizeDelta = size});
}

}  // namespace

Node& GalleryPage::place(std::string_view caption, glm::vec2 size) {
  // The check for x > 0 keeps a sample wider than the page from leaving an empty line above it.
  if (next_.x > 0 && next_.x + size.x > node().size().x) next_ = {0, next_.y + lineHeight_ + gap}, lineHeight_ = 0;
  Node& title = ui::layouts().add("text", "Txt_caption", node(), "small");
  title.get<ui::Text>()->setText(std::string(caption));
  title.get<ui::Text>()->setWrap(false);
  putAt(title, next_, {size.x, captionHeight}, {0, 1});
  Node& place = node().addChild("sample");
  putAt(place, next_ + glm::vec2(0, captionHeight), size, {0.5f, 0.5f});
  // The caption doesn't wrap, so a long one would run into the next sample if only size.x counted.
  const float width = std::max(size.x, title.get<ui::Text>()->preferredWidth());
  next_.x += width + gap;
  lineHeight_ = std::max(lineHeight_, size.y + captionHeight);
  return place;
}

void GalleryPage::button(std::string_view caption, std::function<void()> action) {
  Node& button = ui::layouts().add("button", std::string(caption), place(caption, {168, 56}));
  setOnClick(std::move(action), button);
  ui::layouts().add("text", "Txt_open", button, "caption").get<ui::Text>()->setText("打开");
}

GalleryItem::GalleryItem(std::string_view name, Show show) : name(name), show(show) {
  // Inserting at the upper bound keeps the registry sorted, with equal names in the order of their
  // registration.
  items().insert(std::ranges::upper_bound(items(), name, {}, &GalleryItem::name), *this);
}

const std::vector<GalleryItem>& GalleryItem::all() { return items(); }
