#include "content_files.h"

#include <algorithm>
#include <cctype>
#include <map>
#include <string>
#include <string_view>

namespace {

// Types of the files in each folder. Also contains some types that the game can't read, so that it can say so.
const std::map<std::string, std::string_view> types{
    {"config", ".txt .json .xml .csv "},
    {"fonts", ".ttf .otf .ttc .otc "},
    {"layouts", ".xml "},
    {"models", ".xml .glb .gltf "},
    {"scenes", ".xml "},
    {"scripts", ".lua "},
    {"sounds", ".ogg .oga .opus .mp3 .mp2 .mpga .flac .wav .wave .aif .aiff .aifc .au .snd .caf .w64 .rf64 .voc .m4a .aac .wma "},
    {"sprites",
     ".svg .png .jpg .jpeg .jpe .jfif .jif .gif .tif .tiff .webp .bmp .dib .tga .ico .cur .pcx .lbm .pnm .pbm .pgm .ppm "
     ".xpm .xv .qoi .avif .jxl .heic "},
    {"tables", ".lua "},
    {"texts", ".txt "}};

bool isLeftByEditor(const std::string& name) {
  return name.starts_with('.') || name.starts_with('#') || name.starts_with('~') || name.ends_with('~') || name == "Thumbs.db" ||
         name == "desktop.ini";
}

}  // namespace

bool isContent(const std::filesystem::path& file) {
  if (file == "sprites/other_names.txt") return true;
  if (std::ranges::any_of(file, [](const auto& part) { return isLeftByEditor(part.string()); })) return false;
  const auto known = types.find(file.begin()->string());
  if (known == types.end() || !file.has_parent_path()) return true;
  auto type = file.extension().string();
  std::ranges::transform(type, type.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
  return !type.empty() && known->second.contains(type + " ");
}
