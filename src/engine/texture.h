#pragma once
// An image in memory: 8-bit RGBA, rows from the top. If there is a GPU, the painter copies the image to the GPU, and updates the
// copy after changes.
//
// A texture from a file frees its pixels soon after the GPU has got its copy. If the texture isn't shown for a while, the copy is
// freed, too. When the texture is needed again, its pixels are read in the background, and a frame waits only a few milliseconds
// for them.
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

  // Reads PNG, JPEG, SVG and others. An SVG is drawn at `density` times its size. Returns null if the image can't be read, which
  // is logged once.
  static std::shared_ptr<Texture> load(const std::string& file, float density = 1);
  static std::shared_ptr<Texture> decode(const std::string& bytes, const std::string& name, float density = 1);
  // Like load(), but returns a PNG immediately and decodes it in the background.
  static std::shared_ptr<Texture> loadInBackground(const std::string& file);
  bool savePng(const std::string& file) const;

  glm::ivec2 size() const { return size_; }
  const std::vector<Color>& pixels() const {  // waits until the pixels are loaded
    if (pixels_.empty()) read();
    return pixels_;
  }
  Color at(glm::ivec2 place) const { return pixels()[std::size_t(place.y) * std::size_t(size_.x) + std::size_t(place.x)]; }

  // Returns whether the pixels are loaded. Waits for them at most a few milliseconds. If they aren't loaded then, loading
  // continues in the background, and the next frame is drawn again.
  bool ready() const;

  // Returns all pixels for writing. Only those from `min` up to `max` may be changed.
  std::vector<Color>& edit(glm::ivec2 min, glm::ivec2 max);
  std::vector<Color>& edit() { return edit({0, 0}, size()); }

  // The window calls these two functions for each frame that it draws. `now` is the time in seconds. `budget` is the number of
  // seconds that the frame may wait for pixels. freeUnseenPixels() frees pixels that weren't needed for a while.
  static void beginTextureFrame(double now, double budget);
  static void freeUnseenPixels();

private:
  friend class Painter;
  struct Area {
    glm::ivec2 min, max;
  };
  struct File;

  static inline double now_ = 0;  // time of the current frame
  glm::ivec2 size_;
  mutable std::vector<Color> pixels_;
  mutable std::vector<Area> changed_;  // areas that changed since the painter last copied them
  mutable std::shared_ptr<void> copy_;
  mutable double shown_ = 0;
  std::unique_ptr<File> file_;  // null if the pixels can't be read from a file again

  static std::shared_ptr<Texture> readable(glm::ivec2 size, std::vector<Color> pixels, const std::string& file, float density);
  void read() const;
};
