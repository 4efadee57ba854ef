#pragma once
// Which sprite lies where: the text "atlas_sheet_config". Its first line counts the others, each of which is
// sprite,atlas,x,y,width,height and, beyond what every reader knows, pixels for each point and the border that isn't stretched.
#include <glm/vec2.hpp>
#include <string>
#include <string_view>

#include "engine/ordered_map.h"

struct SpriteInfo {
  std::string atlasName;     // may stand in folders
  glm::vec2 at{0}, size{0};  // in texture pixels, from the texture's lower left corner
  float density = 1, border = 0;

  std::string material() const { return atlasName.substr(atlasName.rfind('/') + 1) + "@atlas"; }
};

class AtlasSheet {
public:
  // A line that can't be read is left out; a text that isn't one changes nothing.
  void ReadFromText(std::string_view text);
  std::string WriteToText() const;

  const SpriteInfo* GetInfoByPath(std::string_view spritePath) const { return sprites.find(spritePath); }
  OrderedMap<std::string, SpriteInfo> sprites;  // by their names, without folders
};
