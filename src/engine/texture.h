#pragma once
// An image in memory: 8-bit RGBA, rows from the top. The painter keeps a copy of its own, and renews it when it changes.
#include <glm/vec2.hpp>
#include <memory>
#include <string>
#include <vector>

#include "engine/color.h"

class Texture {
public:
  explicit Texture(glm::ivec2 size, Color fill = Color::clear);
  Texture(glm::ivec2 size, std::vector<Color> pixels);
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;

  // PNG, JPEG, SVG and others. SVG is drawn `density` times as large as it says. None if it can't be read: logged once.
  static std::shared_ptr<Texture> load(const std::string& file, float density = 1);
  static std::shared_ptr<Texture> decode(const std::string& bytes, const std::string& name, float density = 1);
  // The same, but a PNG comes at once and is decoded in the background: whoever first asks for its size or its pixels waits.
  static std::shared_ptr<Texture> loadAhead(const std::string& file);
  bool savePng(const std::string& file) const;

  glm::ivec2 size() const { return wait(), size_; }
  const std::vector<Color>& pixels() const { return wait(), pixels_; }
  Color at(glm::ivec2 place) const { return pixels()[std::size_t(place.y) * std::size_t(size_.x) + std::size_t(place.x)]; }

  // All pixels, to write those from `min` up to `max`.
  std::vector<Color>& edit(glm::ivec2 min, glm::ivec2 max);
  std::vector<Color>& edit() { return edit({0, 0}, size()); }

private:
  friend class Painter;
  glm::ivec2 size_;
  std::vector<Color> pixels_;
  mutable glm::ivec2 changedMin_{0}, changedMax_;  // since the painter's copy was made
  mutable std::shared_ptr<void> copy_;
  struct Decoding;
  std::shared_ptr<const Decoding> decoding_;  // the last member: it ends first

  void wait() const {
    if (decoding_) finishDecoding();
  }
  void finishDecoding() const;
};
