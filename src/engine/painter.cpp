#include "engine/painter.h"

#include <SDL.h>

#include <algorithm>
#include <bit>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/vector_relational.hpp>
#include <string_view>
#include <utility>

#include "engine/gl.h"
#include "engine/log.h"
#include "engine/memory_screen.h"

struct Painter::Copy {
  SDL_Texture* texture;  // without a GPU, this is null until SDL first needs the texture
  glm::ivec2 size;
  std::uint64_t number;  // unique id of the copy; its address isn't unique, because a later copy can get the same address
  std::weak_ptr<bool> painter;
  std::vector<Texture::Area> renewed;  // areas that changed in the frame with the number `renewedIn`
  std::uint64_t renewedIn = 0, version = 0;
  bool opaque = false;  // only true if no pixel is transparent
  unsigned onGpu = 0;   // OpenGL's number of the texture; 0 until it is needed
  bool white = false;   // only true if all pixels are white; shapes are then drawn without the texture, which is faster

  ~Copy() {
    if (texture && !painter.expired()) SDL_DestroyTexture(texture);
  }
};

namespace {

SDL_Texture* textureOf(SDL_Renderer& renderer, glm::ivec2 size, const Color* pixels) {
  auto* texture = SDL_CreateTexture(&renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, size.x, size.y);
  if (texture) {
    SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
    if (pixels) SDL_UpdateTexture(texture, nullptr, pixels, size.x * int(sizeof(Color)));
  } else {
    logs::once(logs::Kind::Error, fmt::format("can't draw a texture of {} x {}: {}", size.x, size.y, SDL_GetError()));
  }
  return texture;
}

// Returns the bitwise AND of the pixels. It is white only if all pixels are white, and its alpha is 255 only if all pixels are
// opaque. Stops after the first row with a pixel that isn't opaque, because both checks have then failed.
Color common(const Color* first, glm::ivec2 size, int width) {
  std::uint32_t all = ~0u;
  for (int y = 0; y < size.y && std::bit_cast<Color>(all).a == 255; ++y, first += width)
    for (int x = 0; x < size.x; ++x) all &= std::bit_cast<std::uint32_t>(first[x]);
  return std::bit_cast<Color>(all);
}

}  // namespace

// The draw calls of the current frame. Each call has a trace: its hash and its area on the screen. The traces are compared with
// those of the previous frame to find out what has changed.
struct Painter::Frame {
  struct Call {
    std::shared_ptr<Copy> copy;
    const Texture* texture;
    bool quads;
    std::size_t firstVertex, vertices, firstIndex, indices;
    SDL_Rect clip;
  };
  struct Trace {
    std::size_t hash;
    glm::vec2 min, max;
  };

  // Copies of textures have a weak pointer to this value. It expires with the painter, and then the copies are invalid.
  std::shared_ptr<bool> alive = std::make_shared<bool>(true);
  std::uint64_t copies = 0, number = 0;
  // The memory that frames are drawn into, or null if a GPU draws. It still contains the previous frame, so only changes have to
  // be drawn.
  MemoryScreen* const memory = MemoryScreen::current();

  glm::ivec2 size{0};
  Color background;
  SDL_Rect clip{};
  std::vector<Call> calls;
  std::vector<Vertex> vertices;
  std::vector<int> indices;
  std::vector<Trace> traces, before;
  Tiles changed;

  SDL_Rect whole() const { return {0, 0, size.x, size.y}; }
  void change(const Trace& trace) { changed.add(trace.min - 1.0f, trace.max + 1.0f); }
  void add(std::span<const Vertex> corners, std::span<const int> triangles, std::shared_ptr<Copy> copy, const Texture* texture,
           bool inQuads);
  void renewed(const Copy& copy, std::span<const Vertex> corners);
  // Draws shapes with SDL: all shapes if a GPU draws, otherwise only those that MemoryScreen can't draw.
  void drawBySdl(SDL_Renderer& renderer, const Call& call, std::span<const Vertex> corners, std::span<const int> triangles,
                 const SDL_Rect& part) const;
  void compare();
};

// Marks the screen areas that must be drawn again because pixels of a texture have changed. If the draw call is a single
// rectangle that isn't rotated, marks only the changed parts of it, otherwise its whole area.
void Painter::Frame::renewed(const Copy& copy, std::span<const Vertex> corners) {
  if (copy.renewedIn != number) return;
  const Vertex &from = corners.front(), &to = corners[corners.size() / 2];
  const bool upright = corners.size() == 4 && from.at.y == corners[1].at.y && to.at.x == corners[1].at.x;
  const glm::vec2 zoom = glm::abs((to.at - from.at) / ((to.texture - from.texture) * glm::vec2(copy.size)));
  const bool pixelByPixel = glm::all(glm::lessThan(glm::abs(zoom - 1.0f), glm::vec2(1e-4f)));
  for (const auto& [min, max] : copy.renewed) {
    const auto place = [&](glm::ivec2 pixel) {
      return glm::mix(from.at, to.at, (glm::vec2(pixel) / glm::vec2(copy.size) - from.texture) / (to.texture - from.texture));
    };
    const glm::vec2 low = glm::min(place(min), place(max)), high = glm::max(place(min), place(max));
    if (!upright) change(traces.back());
    else if (pixelByPixel) changed.add(low + 1e-3f, high - 1e-3f);  // a little smaller, to avoid redrawing adjacent screen tiles
    else changed.add(low - 1.0f - zoom, high + 1.0f + zoom);        // a little larger, because scaling mixes neighbouring pixels
  }
}

// Marks the screen areas that must be drawn again because draw calls were added, removed or reordered since the previous frame.
void Painter::Frame::compare() {
  auto left = before.begin();
  for (const auto& trace : traces) {
    const auto same = std::find_if(left, before.end(), [&](const Trace& old) { return old.hash == trace.hash; });
    if (same == before.end()) {
      change(trace);
      continue;
    }
    std::for_each(left, same, [this](const Trace& gone) { change(gone); });
    left = same + 1;
  }
  std::for_each(left, before.end(), [this](const Trace& gone) { change(gone); });
}

Painter::Painter(SDL_Renderer& renderer) : renderer_(renderer), frame_(std::make_unique<Frame>()) {}

Painter::~Painter() = default;

glm::ivec2 Painter::size() const {
  glm::ivec2 size{0};
  SDL_GetRendererOutputSize(&renderer_, &size.x, &size.y);
  return size;
}

void Painter::clear(Color color) {
  Frame& frame = *frame_;
  ++frame.number;
  const bool alike = frame.size == size() && frame.background == color;
  frame.size = size();
  frame.background = color;
  frame.changed = Tiles(frame.size, !alike);
  frame.clip = frame.whole();
  frame.calls.clear();
  frame.vertices.clear();
  frame.indices.clear();
  frame.before = std::exchange(frame.traces, {});
}

std::shared_ptr<Painter::Copy> Painter::copyOf(const Texture& texture) {
  texture.shown_ = Texture::now_;
  const bool memory = frame_->memory;  // true if the game draws without a GPU
  auto copy = std::static_pointer_cast<Copy>(texture.copy_);
  const bool isNew = !copy || copy->painter.lock() != frame_->alive;
  if (!isNew && !memory && texture.changed_.empty()) return copy;
  if (!texture.ready()) return nullptr;
  if (!isNew && texture.changed_.empty()) return copy;
  if (isNew) {
    auto* const made = memory ? nullptr : textureOf(renderer_, texture.size_, texture.pixels_.data());
    if (!made && !memory) return nullptr;
    copy = std::make_shared<Copy>(made, texture.size_, ++frame_->copies, frame_->alive);
    texture.copy_ = copy;
    if (!texture.pixels_.empty()) texture.changed_ = {{{0, 0}, texture.size_}};
  }
  for (const auto& [min, max] : texture.changed_) {
    const SDL_Rect area{min.x, min.y, max.x - min.x, max.y - min.y};
    const Color* const first = &texture.pixels_[std::size_t(min.y) * std::size_t(texture.size_.x) + std::size_t(min.x)];
    if (copy->texture && !isNew) SDL_UpdateTexture(copy->texture, &area, first, texture.size_.x * int(sizeof(Color)));
    const Color all = common(first, max - min, texture.size_.x);
    const bool whole = max - min == texture.size_;
    copy->opaque = (copy->opaque || whole) && all.a == 255;
    copy->white = (copy->white || whole) && all == Color::white;
  }
  copy->version = ++frame_->copies;
  if (std::exchange(copy->renewedIn, frame_->number) != frame_->number) copy->renewed.clear();
  std::ranges::move(std::exchange(texture.changed_, {}), std::back_inserter(copy->renewed));
  return copy;
}

unsigned Painter::numberOnGpu(const Texture& texture) {
  const auto copy = copyOf(texture);
  if (!copy || copy->onGpu) return copy ? copy->onGpu : 0;
  int number = 0;
  if (SDL_GL_BindTexture(copy->texture, nullptr, nullptr) == 0) glGetIntegerv(GL_TEXTURE_BINDING_2D, &number);
  SDL_GL_UnbindTexture(copy->texture);
  return copy->onGpu = unsigned(number);
}

void Painter::triangles(std::span<const Vertex> vertices, std::span<const int> indices, const Texture* texture) {
  if (vertices.empty() || indices.empty()) return;
  if (auto copy = texture ? copyOf(*texture) : nullptr; copy || !texture)
    frame_->add(vertices, indices, std::move(copy), texture, false);
}

void Painter::Frame::add(std::span<const Vertex> corners, std::span<const int> triangles, std::shared_ptr<Copy> copy,
                         const Texture* texture, bool inQuads) {
  if (copy && copy->white) copy = nullptr;
  const std::size_t first = vertices.size();
  vertices.insert(vertices.end(), corners.begin(), corners.end());
  const auto drawn = std::span(vertices).subspan(first);
  Trace trace{0, glm::vec2(size), glm::vec2(0)};
  for (auto& vertex : drawn) {
    vertex.at.y = float(size.y) - vertex.at.y;
    trace.min = glm::min(trace.min, vertex.at);
    trace.max = glm::max(trace.max, vertex.at);
  }
  trace.min = glm::max(trace.min, glm::vec2(clip.x, clip.y));
  trace.max = glm::min(trace.max, glm::vec2(clip.x + clip.w, clip.y + clip.h));
  if (trace.min.x > trace.max.x || trace.min.y > trace.max.y) return vertices.resize(first);

  const auto mix = [&trace](const auto* values, std::size_t count) {
    const std::string_view bytes(reinterpret_cast<const char*>(values), count * sizeof *values);
    trace.hash = trace.hash * 31 + std::hash<std::string_view>()(bytes);
  };
  mix(drawn.data(), drawn.size());
  if (!inQuads) mix(triangles.data(), triangles.size());
  mix(&clip, 1);
  if (copy) mix(&copy->number, 1);
  traces.push_back(trace);
  if (copy) renewed(*copy, drawn);
  calls.push_back({std::move(copy), texture, inQuads, first, corners.size(), indices.size(), triangles.size(), clip});
  indices.insert(indices.end(), triangles.begin(), triangles.end());
}

void Painter::finish(bool lost) {
  Frame& frame = *frame_;
  if (!frame.memory) {
    draw({{0, 0}, frame.size});
  } else {
    if (lost) frame.changed = Tiles(frame.size, true);
    else frame.compare();
    frame.memory->renewed = frame.changed.areas();
    for (const auto& [min, max] : frame.memory->renewed) draw({min, max});
    frame.memory->scaled.forgetOldest();
  }
  SDL_RenderSetClipRect(&renderer_, nullptr);
}

void Painter::draw(const PixelArea& area) {
  Frame& frame = *frame_;
  const SDL_Rect all{int(area.min.x), int(area.min.y), int(area.max.x - area.min.x), int(area.max.y - area.min.y)};
  const Color color = frame.background;
  if (frame.memory) {
    frame.memory->fill(all, color);
  } else {
    SDL_SetRenderDrawColor(&renderer_, color.r, color.g, color.b, color.a);
    SDL_RenderClear(&renderer_);
  }
  for (std::size_t i = 0; i < frame.calls.size(); ++i) {
    const Frame::Call& call = frame.calls[i];
    const auto& [hash, min, max] = frame.traces[i];
    SDL_Rect part;
    if (max.x < area.min.x || max.y < area.min.y || min.x > area.max.x || min.y > area.max.y) continue;
    if (!SDL_IntersectRect(&all, &call.clip, &part)) continue;
    const auto vertices = std::span(frame.vertices).subspan(call.firstVertex, call.vertices);
    const auto indices = std::span(frame.indices).subspan(call.firstIndex, call.indices);
    if (!frame.memory || !call.quads) {
      frame.drawBySdl(renderer_, call, vertices, indices, part);
      continue;
    }
    std::optional<MemoryScreen::Source> source;
    if (call.copy) source = {call.texture->pixels().data(), call.copy->size, call.copy->version, call.copy->opaque};
    for (std::size_t quad = 0; quad * 4 < vertices.size(); ++quad) {
      const auto corners = vertices.subspan(quad * 4, 4);
      if (!frame.memory->draw(corners, source ? &*source : nullptr, part))
        frame.drawBySdl(renderer_, call, corners, indices.first(6), part);
    }
  }
}

void Painter::Frame::drawBySdl(SDL_Renderer& renderer, const Call& call, std::span<const Vertex> corners,
                               std::span<const int> triangles, const SDL_Rect& part) const {
  Copy* const copy = call.copy.get();
  if (copy && !copy->texture) copy->texture = textureOf(renderer, copy->size, call.texture->pixels().data());
  if (copy && !copy->texture) return;
  const auto solid = [](const Vertex& vertex) { return vertex.color.a == 255; };
  const auto mode = copy && copy->opaque && std::ranges::all_of(corners, solid) ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND;
  if (copy) SDL_SetTextureBlendMode(copy->texture, mode);
  SDL_SetRenderDrawBlendMode(&renderer, mode);
  SDL_RenderSetClipRect(&renderer, &part);
  static_assert(sizeof(Color) == sizeof(SDL_Color));
  const Vertex& first = corners.front();
  SDL_RenderGeometryRaw(&renderer, copy ? copy->texture : nullptr, &first.at.x, sizeof(Vertex),
                        reinterpret_cast<const SDL_Color*>(&first.color), sizeof(Vertex), &first.texture.x, sizeof(Vertex),
                        int(corners.size()), triangles.data(), int(triangles.size()), sizeof(int));
  if (memory) SDL_RenderFlush(&renderer);
}

void Painter::quads(std::span<const Vertex> corners, const Texture* texture) {
  const std::size_t needed = corners.size() / 4 * 6;
  for (int corner = int(quadIndices_.size()) / 6 * 4; quadIndices_.size() < needed; corner += 4)
    for (const int offset : {1, 2, 3, 1, 3, 0}) quadIndices_.push_back(corner + offset);
  if (corners.empty()) return;
  if (auto copy = texture ? copyOf(*texture) : nullptr; copy || !texture)
    frame_->add(corners, std::span(quadIndices_).first(needed), std::move(copy), texture, true);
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
  frame_->clip = frame_->whole();
  if (!area) return;
  const glm::ivec2 min(glm::round(area->min)), max(glm::max(glm::round(area->max), glm::round(area->min)));
  frame_->clip = {min.x, frame_->size.y - max.y, max.x - min.x, max.y - min.y};
}
