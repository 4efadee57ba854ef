/*
 * Draws a sprite or a plain box in one of three ways: as tiles, as a sector of a circle, or as
 * nine pieces. Image::draw() works with two boxes: `place` is where the whole picture lies, and
 * `window` is the area of it that may be seen. Everything but the sector and the plain box goes
 * through drawPiece(), which cuts a piece to the window and its texture part by the same share, so
 * a partly filled image is cut off and not squeezed.
 */
#include "engine/ui/image.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <numbers>

#include "engine/node.h"

namespace ui {

namespace {

// Returns the sprite's area as shares of the texture, with y running down from the top, while
// sprite.at counts from the bottom. A 64 x 64 sprite at (0, 64) in a 128 x 128 texture gives (0,
// 0) to (0.5, 0.5).
Box partOf(const Sprite& sprite) {
  const glm::vec2 all(sprite.texture->size());
  return {{sprite.at.x / all.x, 1 - (sprite.at.y + sprite.size.y) / all.y},
          {(sprite.at.x + sprite.size.x) / all.x, 1 - sprite.at.y / all.y}};
}

// Draws `part` of the texture in the box `piece`, but only the area that is also inside `window`.
void drawPiece(const Brush& brush, const Box& piece, const Box& window, Color color, const Texture* texture, const Box& part) {
  const Box place{glm::max(piece.min, window.min), glm::min(piece.max, window.max)};
  // Also keeps the divisions below from dividing by zero, since a piece without width or height
  // has an empty place.
  if (place.size().x <= 0 || place.size().y <= 0) return;
  // The shares cut off at each side: a piece from 0 to 100 in a window from 0 to 60 loses 0.4 at
  // the high end.
  const glm::vec2 low = (place.min - piece.min) / piece.size(), high = (piece.max - place.max) / piece.size();
  // The y shares are swapped, because y runs up on the screen and down in the texture: what is cut
  // at the bottom comes off part.max.
  Box shown{part.min + part.size() * glm::vec2(low.x, high.y), part.max - part.size() * glm::vec2(high.x, low.y)};
  // Uses at least one pixel of the texture, because SDL ignores the texture if the part is smaller.
  if (texture) shown.max = glm::max(shown.max, shown.min + 1.01f / glm::vec2(texture->size()));
  brush.box(place, color, texture, shown);
}

// Draws a sprite with a border as nine pieces: the corners, the edges and the middle. The corners keep their size, unless `place`
// is too small for them. A sprite without a border is drawn as one piece.
void drawSliced(const Brush& brush, const Sprite& sprite, const Box& place, const Box& window, Color color) {
  const glm::vec2 low(sprite.border.left, sprite.border.bottom), high(sprite.border.right, sprite.border.top);
  // Converts border pixels to points, separately for each axis, and shrinks them if they don't
  // fit. Borders of 20 + 20 pixels at density 2 need 20 points; in a place 10 wide, the factor is
  // 0.5 / 2 = 0.25 and each corner gets 5. The 0.001 avoids a division by zero without a border.
  const glm::vec2 fit = glm::min(glm::vec2(1), place.size() * sprite.density / glm::max(low + high, 0.001f)) / sprite.density;
  // The four grid lines on the screen, and below them the matching lines in the sprite. Without a
  // border, the outer pieces have no size and drawPiece() skips them.
  const glm::vec2 at[]{place.min, place.min + low * fit, place.max - high * fit, place.max};
  const glm::vec2 of[]{sprite.at, sprite.at + low, sprite.at + sprite.size - high, sprite.at + sprite.size};
  const glm::vec2 all(sprite.texture->size());
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column)
      drawPiece(brush, {{at[column].x, at[row].y}, {at[column + 1].x, at[row + 1].y}}, window, color, sprite.texture.get(),
                {{of[column].x / all.x, 1 - of[row + 1].y / all.y}, {of[column + 1].x / all.x, 1 - of[row].y / all.y}});
}

void drawTiled(const Brush& brush, const Sprite& sprite, Color color) {
  // A tile of at least one point makes sure that the loops advance. Tiles that stick out at the
  // right or top are cut by the window.
  const glm::vec2 tile = glm::max(sprite.points(), 1.0f);
  for (float y = 0; y < brush.size.y; y += tile.y)
    for (float x = 0; x < brush.size.x; x += tile.x)
      drawPiece(brush, {{x, y}, {x + tile.x, y + tile.y}}, {{0, 0}, brush.size}, color, sprite.texture.get(), partOf(sprite));
}

// Draws a sector of the image. The sector begins at the top, and `fill` is the sector's share of the circle.
void drawRound(const Brush& brush, const Box& place, const Box& part, const Texture* texture, Color color, float fill,
               bool clockwise) {
  const glm::vec2 half = place.size() / 2.0f, middle = place.min + half;
  const float whole = 2 * std::numbers::pi_v<float>;
  // Returns the point where a ray from the middle, turned by this angle from the top, meets the
  // edge of the box. The nearer of the vertical and horizontal edges decides; 1e-6 stands in for a
  // zero in the direction.
  const auto corner = [&](float turn) {
    const glm::vec2 way(std::sin(turn) * (clockwise ? 1.0f : -1.0f), std::cos(turn));
    return middle + way * std::min(half.x / std::max(std::abs(way.x), 1e-6f), half.y / std::max(std::abs(way.y), 1e-6f));
  };
  std::vector<glm::vec2> corners{corner(0)};
  // The angle from the top to the nearest corner, 45 degrees for a square. The fan needs each
  // corner it passes, or it would cut across it. With a fill of 0.5, the points are top middle,
  // the corners at 45 and 135 degrees, and bottom middle.
  const float diagonal = std::atan2(half.x, half.y);
  for (const float turn : {diagonal, whole / 2 - diagonal, whole / 2 + diagonal, whole - diagonal})
    if (turn < fill * whole) corners.push_back(corner(turn));
  corners.push_back(corner(fill * whole));
  brush.fan(middle, corners, color, texture, place, part);
}

}  // namespace

void Image::setSprite(SpriteRef sprite) { changeContent(sprite_, std::move(sprite)); }

void Image::setKind(Kind kind) { change(kind_, kind); }

void Image::setFill(float part) {
  change(kind_, Kind::Filled);
  // Written so that NaN, which fails every comparison, becomes 0.
  change(fill_, part > 0 ? std::min(part, 1.0f) : 0.0f);
}

void Image::setFillDirection(Fill direction) { change(direction_, direction); }

void Image::setKeepRatio(bool keep) { change(keepRatio_, keep); }

void Image::setNativeSize() {
  if (sprite_)
    node().changeRect([this](Rect& rect) {
      // With both anchors in one place, sizeDelta is the size itself and not a difference from the
      // parent's size.
      rect.anchorMax = rect.anchorMin;
      rect.sizeDelta = sprite_->points();
    });
}

glm::vec2 Image::preferredSize() const { return sprite_ ? sprite_->points() : glm::vec2(0); }

void Image::draw(const Brush& brush) {
  const Color color = brush.shaded(shownColor());
  static const Sprite none;
  const Sprite& sprite = sprite_ ? shown_.of(sprite_, effect(), strength()) : none;
  // Tiles ignore the fill and the ratio. Without a texture, a tiled image continues below as a
  // plain box.
  if (sprite.texture && kind_ == Kind::Tiled) return drawTiled(brush, sprite, color);

  Box place{{0, 0}, brush.size};
  if (keepRatio_ && sprite.texture) {
    // A 100 x 50 sprite in a 50 x 50 object is scaled by 0.5 to 50 x 25 and centred, from y = 12.5
    // to 37.5.
    const glm::vec2 size = sprite.size * std::min(brush.size.x / sprite.size.x, brush.size.y / sprite.size.y);
    place = {(brush.size - size) / 2.0f, (brush.size + size) / 2.0f};
  }
  Box window = place;
  // Zero for the other kinds, so direction_ then has no effect. With a fill of 0.25 to the right
  // and a width of 100, the window ends at 25.
  const float rest = kind_ == Kind::Filled ? 1 - fill_ : 0;
  switch (direction_) {
    case Fill::Right: window.max.x -= rest * place.size().x; break;
    case Fill::Left: window.min.x += rest * place.size().x; break;
    case Fill::Up: window.max.y -= rest * place.size().y; break;
    case Fill::Down: window.min.y += rest * place.size().y; break;
    case Fill::Clockwise:
    case Fill::CounterClockwise:
      // A full circle is drawn like a simple image, which keeps the corners of a sprite with a
      // border; drawRound() stretches the whole sprite.
      if (rest == 0) break;
      return drawRound(brush, place, sprite.texture ? partOf(sprite) : Box{}, sprite.texture.get(), color, fill_,
                       direction_ == Fill::Clockwise);
  }
  if (sprite.texture) drawSliced(brush, sprite, place, window, color);
  else brush.box(window, color);
}

void Image::copyFrom(const Component& other) {
  Graphic::copyFrom(other);
  const auto& from = static_cast<const Image&>(other);
  sprite_ = from.sprite_;
  kind_ = from.kind_;
  direction_ = from.direction_;
  fill_ = from.fill_;
  keepRatio_ = from.keepRatio_;
  opaque_ = from.opaque_;
}

}  // namespace ui
