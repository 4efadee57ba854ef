#include "engine/painter.h"

#include <SDL.h>

#include <cmath>
#include <glm/geometric.hpp>

#include "engine/log.h"

namespace {

struct Copy {
  SDL_Texture* texture;
  std::weak_ptr<bool> painter;
  ~Copy() {
    if (!painter.expired()) SDL_DestroyTexture(texture);
  }
};

}  // namespace

Painter::Painter(SDL_Renderer& renderer) : renderer_(renderer), alive_(std::make_shared<bool>(true)) {
  SDL_SetRenderDrawBlendMode(&renderer_, SDL_BLENDMODE_BLEND);
  height_ = size().y;
}

Painter::~Painter() = default;

glm::ivec2 Painter::size() const {
  glm::ivec2 size{0};
  SDL_GetRendererOutputSize(&renderer_, &size.x, &size.y);
  return size;
}

void Painter::clear(Color color) {
  height_ = size().y;
  SDL_SetRenderDrawColor(&renderer_, color.r, color.g, color.b, color.a);
  SDL_RenderClear(&renderer_);
}

SDL_Texture* Painter::copyOf(const Texture& texture) {
  texture.wait();
  auto* copy = static_cast<Copy*>(texture.copy_.get());
  if (!copy || copy->painter.lock() != alive_) {
    auto* made =
        SDL_CreateTexture(&renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, texture.size_.x, texture.size_.y);
    if (!made) {
      logs::once(logs::Kind::Error,
                 fmt::format("can't draw a texture of {} x {}: {}", texture.size_.x, texture.size_.y, SDL_GetError()));
      return nullptr;
    }
    SDL_SetTextureBlendMode(made, SDL_BLENDMODE_BLEND);
    SDL_SetTextureScaleMode(made, SDL_ScaleModeLinear);
    const auto kept = std::make_shared<Copy>(made, alive_);
    copy = kept.get();
    texture.copy_ = kept;
    texture.changedMin_ = {0, 0};
    texture.changedMax_ = texture.size_;
  }
  if (const auto min = texture.changedMin_, max = texture.changedMax_; min != max) {
    const SDL_Rect area{min.x, min.y, max.x - min.x, max.y - min.y};
    SDL_UpdateTexture(copy->texture, &area,
                      &texture.pixels_[std::size_t(min.y) * std::size_t(texture.size_.x) + std::size_t(min.x)],
                      texture.size_.x * int(sizeof(Color)));
    texture.changedMin_ = texture.changedMax_ = {0, 0};
  }
  return copy->texture;
}

void Painter::triangles(std::span<const Vertex> vertices, std::span<const int> indices, const Texture* texture) {
  if (vertices.empty() || indices.empty()) return;
  SDL_Texture* const copy = texture ? copyOf(*texture) : nullptr;
  if (texture && !copy) return;
  flipped_.assign(vertices.begin(), vertices.end());
  for (auto& vertex : flipped_) vertex.at.y = float(height_) - vertex.at.y;
  static_assert(sizeof(Color) == sizeof(SDL_Color));
  const Vertex& first = flipped_.front();
  SDL_RenderGeometryRaw(&renderer_, copy, &first.at.x, sizeof(Vertex), reinterpret_cast<const SDL_Color*>(&first.color),
                        sizeof(Vertex), &first.texture.x, sizeof(Vertex), int(flipped_.size()), indices.data(),
                        int(indices.size()), sizeof(int));
}

// Halved from the lower right to the upper left, where the first corner is the lower left one: only so does SDL's software
// renderer recognise an upright rectangle, and copy it instead of computing each pixel.
void Painter::quads(std::span<const Vertex> corners, const Texture* texture) {
  const std::size_t needed = corners.size() / 4 * 6;
  for (int corner = int(quadIndices_.size()) / 6 * 4; quadIndices_.size() < needed; corner += 4)
    for (const int offset : {1, 2, 3, 1, 3, 0}) quadIndices_.push_back(corner + offset);
  triangles(corners, std::span(quadIndices_).first(needed), texture);
}

void Painter::line(glm::vec2 from, glm::vec2 to, Color color, float width) {
  const glm::vec2 along = to - from;
  const float length = glm::length(along);
  if (length == 0) return;
  const glm::vec2 aside = glm::vec2(-along.y, along.x) * (width / 2 / length);
  quads(
      std::array{Vertex{from - aside, color}, Vertex{from + aside, color}, Vertex{to + aside, color}, Vertex{to - aside, color}});
}

void Painter::clip(std::optional<PixelArea> area) {
  if (!area) {
    SDL_RenderSetClipRect(&renderer_, nullptr);
    return;
  }
  const glm::ivec2 min(glm::round(area->min)), max(glm::max(glm::round(area->max), glm::round(area->min)));
  const SDL_Rect rectangle{min.x, height_ - max.y, max.x - min.x, max.y - min.y};
  SDL_RenderSetClipRect(&renderer_, &rectangle);
}
