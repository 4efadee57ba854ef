#pragma once
// An image in memory: 8-bit RGBA, rows from the top. Painters keep their own copy of it, and renew it when it changes.
#include <cstdint>
#include <filesystem>
#include <glm/vec2.hpp>
#include <memory>
#include <string>
#include <vector>

#include "engine/color.h"

class Texture {
public:
  explicit Texture(glm::ivec2 size, Color fill = Color::clear);
  ~Texture();
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;

  // PNG, JPEG, SVG and others. SVG is drawn `density` times as large as it says. None if it can't be read: logged once.
  static std::shared_ptr<Texture> load(const std::filesystem::path& file, float density = 1);
  static std::shared_ptr<Texture> decode(const std::string& bytes, const std::string& name);

  glm::ivec2 size() const { return size_; }
  const std::vector<Color>& pixels() const { return pixels_; }
  Color* edit();  // and every painter takes the new pixels
  std::uint32_t version() const { return version_; }
  bool savePng(const std::filesystem::path& file) const;

private:
  friend class Painter;
  glm::ivec2 size_;
  std::vector<Color> pixels_;
  std::uint32_t version_ = 1;
  mutable std::shared_ptr<void> drawn_;  // the painter's copy
  mutable std::uint32_t drawnVersion_ = 0;
};
