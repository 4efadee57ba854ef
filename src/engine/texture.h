#pragma once
// An image in memory: 8-bit RGBA, rows from the top. If there is a GPU, the painter copies the image to the GPU, and updates the
// copy after changes.
//
// To save memory, a texture from a file frees its pixels soon after they were copied to the GPU. If the texture isn't used for a
// while, the GPU's copy is freed, too. When the texture is shown again, its file is read again in the background.
#include <glm/vec2.hpp>
#include <memory>
#include <string>
#include <vector>

#include "engine/color.h"

class Texture {
public:
  explicit Texture(glm::ivec2 size, Color fill = Color::clear);
  Texture(glm::ivec2 size, std::vector<Color> pixels);
  ~Texture();
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;

  // load() and decode() read PNG, JPEG, SVG and others. An SVG is drawn at `density` times its size. If the image can't be read,
  // they return null and log the error once.
  static std::shared_ptr<Texture> load(const std::string& file, float density = 1);
  static std::shared_ptr<Texture> decode(const std::string& bytes, const std::string& name, float density = 1);
  // Like load(), but doesn't wait for a PNG: it is decoded in the background.
  static std::shared_ptr<Texture> loadInBackground(const std::string& file);
  // Creates a texture without pixels in memory, into which the GPU draws.
  static std::shared_ptr<Texture> onGpu(glm::ivec2 size) { return std::make_shared<Texture>(size, std::vector<Color>()); }
  bool savePng(const std::string& file) const;

  glm::ivec2 size() const { return size_; }
  const std::vector<Color>& pixels() const {  // waits until the pixels are loaded
    if (pixels_.empty()) read();
    return pixels_;
  }
  Color at(glm::ivec2 place) const { return pixels()[std::size_t(place.y) * std::size_t(size_.x) + std::size_t(place.x)]; }

  // Waits for the pixels, but not longer than this frame may still wait (frameBudgetLeft). If they aren't loaded by then, returns
  // false, and the screen is drawn again in the next frame.
  bool ready() const;

  // Returns all pixels for writing. Only the area from `min` to `max` (excluded) may be changed.
  std::vector<Color>& edit(glm::ivec2 min, glm::ivec2 max);
  std::vector<Color>& edit() { return edit({0, 0}, size()); }

  // Called by Window before and after it draws a frame. `now` and `budget` are in seconds; `budget` limits how long the frame may
  // wait for pixels. Pixels are freed if they haven't been used for `late` seconds.
  static void beginTextureFrame(double now, double budget);
  static void freeUnseenPixels(double late = 15);

private:
  friend class Painter;
  struct Area {
    glm::ivec2 min, max;
  };
  struct File;

  static inline double now_ = 0;  // time of the latest drawn frame, in seconds
  glm::ivec2 size_;
  mutable std::vector<Color> pixels_;
  mutable std::vector<Area> changed_;  // areas that changed since the painter last copied them
  mutable std::shared_ptr<void> copy_;
  mutable double shown_ = 0;
  std::unique_ptr<File> file_;  // null if the pixels can't be read from a file again

  static std::shared_ptr<Texture> readable(glm::ivec2 size, std::vector<Color> pixels, const std::string& file, float density);
  void read() const;
};
