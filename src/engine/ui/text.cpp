/*
 * Turns a string into coloured letters, lays them out in the node's rectangle and draws them as
 * textured quads. The work is done on demand and cached in stages: placed() breaks the lines for
 * the current node size, prepare() collects the letter images for the current scale, and
 * drawParts() sends them to the painter. contentChanged() discards these caches, and a new layout
 * also discards the collected images. Layout is in points, images are in pixels.
 */
#include "engine/ui/text.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <glm/common.hpp>

#include "engine/display.h"
#include "engine/font.h"
#include "engine/node.h"

namespace ui {

void Text::setLetters(std::string text, bool tags) {
  // The flag is compared too, because the same string gives other letters when its tags are read.
  if (text == text_ && tags == tags_) return;
  text_ = std::move(text);
  tags_ = tags;
  letters_ = readLetters(text_, tags);
  contentChanged();
}

namespace {

// Converts the outline's width from points to pixels of the font image. Width 1 at size 20 and 30
// pixels gives 1.5, rounded to 2. The minimum of 1 keeps a thin outline visible; 0 means no
// outline.
int pixelsOf(const std::optional<Text::Outline>& outline, float pixels, const TextStyle& style) {
  return outline ? std::max(1, int(std::lround(outline->width * pixels / float(style.size)))) : 0;
}

Font& fontFor(const TextStyle& style, float pixels) { return Font::of(std::max(1, int(std::lround(pixels))), style.bold); }

}  // namespace

void Text::contentChanged() {
  // A size of -1 makes placed() lay out the text again, and a scale of 0 makes prepare() collect
  // the images again.
  placed_.size = glm::vec2(-1);
  width_.reset();
  drawn_.scale = 0;
  Graphic::contentChanged();
}

const Text::Placed& Text::placed() const {
  const glm::vec2 size = node().size();
  if (placed_.size == size) return placed_;
  placed_.size = size;
  drawn_.scale = 0;
  const float width = wrap_ ? size.x : 0;
  placed_.style = style_;
  placed_.lines = breakLines(letters_, style_, width);
  // Half a point of tolerance keeps rounding differences from shrinking the font.
  const auto tooLarge = [&] { return placed_.lines.width > size.x + 0.5f || placed_.lines.height > size.y + 0.5f; };
  // Lines are broken again after each step, because smaller letters may need fewer lines. Only the
  // copy in placed_ shrinks; style_ keeps the requested size. The loop ends at the minimum even if
  // the text still doesn't fit.
  while (shrink_ > 0 && placed_.style.size > shrink_ && tooLarge()) {
    --placed_.style.size;
    placed_.lines = breakLines(letters_, placed_.style, width);
  }
  placed_.shown = placed_.lines.lines.size();
  placed_.height = placed_.lines.height;
  const float line = placed_.style.lineHeight() * placed_.style.lineSpacing;
  // Only a wrapped text from setPlain() loses lines, and at least one stays. A line may stick out
  // by up to half its height: with lines of 25 points and a height of 60, four lines (100) are cut
  // to two (50), because 75 exceeds 72.5.
  const bool others = !tags_ && wrap_ && size.y > 0;
  while (others && placed_.shown > 1 && placed_.height > size.y + line / 2) --placed_.shown, placed_.height -= line;
  const float pixels = float(placed_.style.size) * display().scale();
  Font& font = fontFor(placed_.style, pixels);
  // Requests the letters at the size that prepare() uses when the text isn't stretched.
  for (const auto& [letter, color] : letters_) {
    font.expect(letter);
    if (outline_) font.expect(letter, pixelsOf(outline_, pixels, placed_.style));
  }
  return placed_;
}

float Text::preferredWidth() const {
  // Doesn't depend on the node's size, so it has a cache of its own that survives resizing. It
  // uses the requested font size, not the shrunken one.
  if (!width_) width_ = breakLines(letters_, style_, 0).width;
  return *width_;
}

// Counts all lines, including those that placed() hides.
float Text::preferredHeight() const { return placed().lines.height; }

bool Text::overflows() const { return placed().lines.width > placed_.size.x || placed_.lines.height > placed_.size.y; }

std::vector<Text::Line> Text::lines() const {
  std::vector<Line> lines;
  for (const auto& line : placed().lines.lines) lines.push_back({line.first, line.width, placed_.style.lineHeight()});
  return lines;
}

glm::vec2 Text::lineStart(const Placed& placed, std::size_t line) const {
  const glm::vec2 share = shareOf(align_);
  // y grows upwards. With a height of 100, a text of 50 and a share of 0.5, the top is at 75; a
  // share of 1 puts it at 100.
  const float top = placed.height + (placed.size.y - placed.height) * share.y;
  return {(placed.size.x - placed.lines.lines[line].width) * share.x,
          top - float(line) * placed.style.lineHeight() * placed.style.lineSpacing};
}

std::vector<glm::vec2> Text::cursors() const {
  const Placed& placed = this->placed();
  const glm::vec2 pivot = node().rect() ? node().rect()->pivot * placed.size : glm::vec2(0);
  const auto& lines = placed.lines.lines;
  std::vector<glm::vec2> cursors;
  // `places` has one element more than there are letters, for the end of the text. A line break
  // still belongs to the line it ends: in "a\nb" the second line starts at index 2, so the break
  // at index 1 stays on the first.
  for (std::size_t i = 0, line = 0; i < placed.lines.places.size(); ++i) {
    while (line + 1 < lines.size() && int(i) >= lines[line + 1].first) ++line;
    cursors.push_back(lineStart(placed, line) + glm::vec2(placed.lines.places[i], 0) - pivot);
  }
  return cursors;
}

// Collects the images of the letters and their positions. If the text is scaled, for example by an animation, uses images of a
// few fixed sizes and scales them, because drawing new images for each size would be slow.
void Text::prepare(float scale) {
  // Must come before the comparison of scales, because a new layout resets drawn_.scale.
  const Placed& placed = this->placed();
  if (drawn_.scale == scale) return;
  const float wanted = float(placed.style.size) * scale, still = float(placed.style.size) * display().scale();
  const bool stretched = std::abs(wanted / still - 1) > 0.02f;
  // Rounds the size up to the next half power of two, so that images are reduced rather than
  // enlarged. From 40 to 50 pixels the ratio is 1.25, which becomes 1.41: images of about 57
  // pixels, drawn with a zoom of 0.88.
  const float pixels = stretched ? still * std::exp2(std::ceil(std::log2(wanted / still) * 2) / 2) : still;
  Font& font = fontFor(placed.style, pixels);
  // Set before the letters are collected, because a missing letter sets it back to 0.
  drawn_.scale = scale;
  drawn_.zoom = stretched ? wanted / pixels : 1;
  drawn_.letters.clear();
  drawn_.outlines.clear();

  const int outline = pixelsOf(outline_, pixels, placed.style);
  const auto draw = [&](int i, int outline, glm::vec2 at, std::vector<Drawn::Part>& parts) {
    const Glyph* const glyph = font.glyphIfReady(letters_[std::size_t(i)].letter, outline);
    if (!glyph) drawn_.scale = 0;  // the letter isn't ready, so the next frame tries again
    else if (glyph->texture) parts.push_back({glyph, at, i});
  };
  for (std::size_t line = 0; line < placed.shown; ++line) {
    const auto& [first, count, width] = placed.lines.lines[line];
    // Glyphs are placed from the baseline, so this goes down from the line's top by the ascent.
    const glm::vec2 start = lineStart(placed, line) - glm::vec2(0, placed.style.ascent());
    for (int i = first; i < first + count; ++i) {
      const glm::vec2 at = (start + glm::vec2(placed.lines.places[std::size_t(i)], 0)) * scale;
      draw(i, 0, at, drawn_.letters);
      if (outline > 0) draw(i, outline, at, drawn_.outlines);
    }
  }
}

void Text::draw(const Brush& brush) {
  if (letters_.empty()) return;
  prepare(brush.scale());
  // All outlines come before all letters, so that no outline covers a neighbouring letter.
  if (outline_) drawParts(brush, drawn_.outlines, brush.origin, &*outline_);
  drawParts(brush, drawn_.letters, brush.origin, nullptr);
}

void Text::drawParts(const Brush& brush, const std::vector<Drawn::Part>& parts, glm::vec2 corner, const Outline* outline) {
  // The positions in `parts` are already in pixels, so the scale is taken out of the vectors here.
  const glm::vec2 right = brush.right / brush.scale(), up = brush.up / brush.scale();
  const bool still = brush.upright() && drawn_.zoom == 1;
  const Color own = shownColor();
  const float top = lineStart(placed_, 0).y * drawn_.scale, height = placed_.lines.height * drawn_.scale;
  const auto colorAt = [&](Color color, float y) {
    return gradient_ && !outline ? color * gradient_->top.mixed(gradient_->bottom, (top - y) / height) : color;
  };

  std::vector<Vertex> corners;
  corners.reserve(parts.size() * 4);
  const Texture* texture = nullptr;
  for (const auto& [glyph, at, letter] : parts) {
    // Letters in a row that share a texture go to the painter in one call.
    if (glyph->texture != texture) {
      if (texture) brush.painter.quads(corners, texture);
      corners.clear();
      texture = glyph->texture;
    }
    const auto& tagged = letters_[std::size_t(letter)].color;
    // Multiplies both opacities, so that tagged parts fade together with the rest of the text.
    Color color = tagged ? tagged->withAlpha(float(tagged->a) / 255 * float(own.a) / 255) : own;
    if (outline) color = outline->color.withAlpha(float(outline->color.a) / 255 * float(color.a) / 255);

    const glm::vec2 size = glm::vec2(glyph->size) * drawn_.zoom, all(texture->size());
    const glm::vec2 topLeft = at + glm::vec2(glyph->offset) * drawn_.zoom;
    const glm::vec2 from = glm::vec2(glyph->at) / all, to = glm::vec2(glyph->at + glyph->size) / all;
    glm::vec2 place = corner + right * topLeft.x + up * topLeft.y;
    // Whole pixels keep unscaled, upright letters sharp. Other texts keep their exact position.
    if (still) place = glm::floor(place + 0.5f);
    const Color above = brush.shaded(colorAt(color, topLeft.y)), below = brush.shaded(colorAt(color, topLeft.y - size.y));
    const glm::vec2 across = right * size.x, down = -up * size.y;
    // Painter::quads() needs the four corners in order around the letter.
    corners.push_back({place + down, below, {from.x, to.y}});
    corners.push_back({place + across + down, below, to});
    corners.push_back({place + across, above, {to.x, from.y}});
    corners.push_back({place, above, from});
  }
  // Sends the last group, which no change of texture has sent. Without parts there is no texture
  // and nothing to draw.
  if (texture) brush.painter.quads(corners, texture);
}

void Text::copyFrom(const Component& other) {
  Graphic::copyFrom(other);
  // `other` must be a Text, because the cast doesn't check it. The layout caches aren't copied.
  const auto& from = static_cast<const Text&>(other);
  text_ = from.text_;
  letters_ = from.letters_;
  tags_ = from.tags_;
  style_ = from.style_;
  align_ = from.align_;
  outline_ = from.outline_;
  gradient_ = from.gradient_;
  wrap_ = from.wrap_;
  shrink_ = from.shrink_;
}

}  // namespace ui
