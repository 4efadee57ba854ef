#include "content_files.h"

#include <algorithm>
#include <map>
#include <set>
#include <string>
#include <string_view>

#include "engine/sprite_file.h"

namespace {

// Types of the files in each folder. Also contains some types that the game can't read, so that it can say so. Other folders may
// contain any file.
const std::map<std::string, std::set<std::string>> types{
    {"config",
     {"", ".txt", ".json", ".xml", ".csv", ".tsv", ".ini", ".cfg", ".conf", ".yaml", ".yml", ".toml", ".html", ".lua", ".dat",
      ".bytes"}},
    {"fonts", {".ttf", ".otf", ".ttc", ".otc"}},
    {"layouts", {".xml"}},
    {"models", {".xml", ".glb", ".gltf"}},
    {"scenes", {".xml"}},
    {"scripts", {".lua"}},
    {"sounds", {".ogg",  ".oga",  ".opus", ".mp3", ".mp2", ".mpga", ".flac", ".wav", ".wave", ".bwf", ".aif",
                ".aiff", ".aifc", ".au",   ".snd", ".caf", ".w64",  ".rf64", ".voc", ".m4a",  ".aac", ".wma"}},
    {"tables", {".lua"}},
    {"texts", {".txt"}}};

// True for hidden files, backups, and files that Windows, macOS and network drives create.
bool isLeftover(const std::string& name) {
  return std::string_view(".#~").contains(name[0]) || name.ends_with('~') || name == "Thumbs.db" || name == "desktop.ini" ||
         name == "Icon\r" || name == "@eaDir";
}

}  // namespace

bool isContent(const std::filesystem::path& file) {
  if (std::ranges::any_of(file, [](const auto& part) { return isLeftover(part.string()); })) return false;
  const auto folder = file.begin()->string();
  if (folder == "sprites") return isSpriteFile(file) || file.filename() == "other_names.txt";
  const auto known = types.find(folder);
  return known == types.end() || known->second.contains(fileTypeOf(file));
}
