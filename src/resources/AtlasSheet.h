#pragma once
// Positions of sprites in atlases (images that contain many sprites), from the file atlas_sheet_config.txt. The file's first line
// is the number of sprites. Each further line contains sprite,atlas,x,y,width,height and optionally more numbers: the scale
// (texture pixels per unit of length in layouts), and the widths of the edges that aren't stretched: left, bottom, right, top. A
// single width is for all four edges.
#include <glm/vec2.hpp>
#include <string>
#include <string_view>

#include "engine/ordered_map.h"
#include "engine/sprite.h"

struct SpriteInfo {
  std::string atlasName;     // can begin with folders, such as "ui/panel"
  glm::vec2 at{0}, size{0};  // in texture pixels, from the atlas's lower left corner
  float density = 1;
  Sprite::Border border;

  std::string material() const { return atlasName.substr(atlasName.rfind('/') + 1) + "@atlas"; }
};

class AtlasSheet {
public:
  // Replaces `sprites` with the sprites in `text`, and skips invalid lines. If the first line isn't a number, keeps the old ones.
  void ReadFromText(std::string_view text);
  std::string WriteToText() const;

  const SpriteInfo* GetInfoByPath(std::string_view spritePath) const { return sprites.find(spritePath); }
  OrderedMap<std::string, SpriteInfo> sprites;  // keys are sprite names without folders
};
