#pragma once
// An image in memory: 8-bit RGBA, rows from the top. The painter keeps a copy of its own, and renews it when it changes.
//
// One that was read from a file lets go of its pixels once the painter has them, and of all when no screen has shown it for
// a while. They are read again in the background; a frame waits only a few milliseconds for them, and goes on without.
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

  // PNG, JPEG, SVG and others. SVG is drawn `density` times as large as it says. None if it can't be read: logged once.
  static std::shared_ptr<Texture> load(const std::string& file, float density = 1);
  static std::shared_ptr<Texture> decode(const std::string& bytes, const std::string& name, float density = 1);
  // The same, but a PNG comes at once and is decoded in the background.
  static std::shared_ptr<Texture> loadAhead(const std::string& file);
  bool savePng(const std::string& file) const;

  glm::ivec2 size() const { return size_; }
  const std::vector<Color>& pixels() const {  // waits until they are here
    if (pixels_.empty()) read();
    return pixels_;
  }
  Color at(glm::ivec2 place) const { return pixels()[std::size_t(place.y) * std::size_t(size_.x) + std::size_t(place.x)]; }

  // For whoever needs the pixels in each frame. False: they are on their way, and the next frame is drawn anew.
  bool ready() const;

  // All pixels, to write those from `min` up to `max`.
  std::vector<Color>& edit(glm::ivec2 min, glm::ivec2 max);
  std::vector<Color>& edit() { return edit({0, 0}, size()); }

  // For the window: the time, and how many seconds its next picture may wait for pixels; then what isn't shown can go.
  static void beginPicture(double now, double patience);
  static void letGoUnseen();

private:
  friend class Painter;
  struct Area {
    glm::ivec2 min, max;
  };
  struct File;

  static inline double now_ = 0;  // of the present picture
  glm::ivec2 size_;
  mutable std::vector<Color> pixels_;
  mutable std::vector<Area> changed_;  // since the painter has made or renewed its copy
  mutable std::shared_ptr<void> copy_;
  mutable double shown_ = 0;
  std::unique_ptr<File> file_;  // none: the pixels are nowhere else

  static std::shared_ptr<Texture> readable(glm::ivec2 size, std::vector<Color> pixels, const std::string& file, float density);
  void read() const;
};
