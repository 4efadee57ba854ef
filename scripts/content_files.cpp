/*
 * Decides from a file's path whether it belongs to the game, and collects such files from a
 * folder. Leftovers are dropped first and silently; the rest is judged by top folder and file
 * type. The collector warns about a rejected file unless a used one shares its name.
 */
#include "content_files.h"

#include <algorithm>
#include <map>
#include <set>
#include <string>
#include <string_view>

#include "engine/log.h"
#include "engine/sprite_file.h"

namespace fs = std::filesystem;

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

// True for hidden files, backups, notes, and files that Windows, macOS and network drives create.
bool isLeftover(const fs::path& file) {
  // Tests each part of the path, so a file in a hidden folder is a leftover, too. The path must be
  // relative, or a hidden folder above content/ would exclude everything.
  return std::ranges::any_of(file, [](const fs::path& part) {
    const auto name = part.string();
    return std::string_view(".#~").contains(name[0]) || name.ends_with('~') || name == "Thumbs.db" || name == "desktop.ini" ||
           name == "Icon\r" || name == "@eaDir" || name.starts_with("README") || fileTypeOf(part) == ".md";
  });
}

}  // namespace

bool isContent(const fs::path& file) {
  if (isLeftover(file)) return false;
  const auto folder = file.begin()->string();
  if (folder == "sprites") return isSpriteFile(file) || file.filename() == "other_names.txt";
  const auto known = types.find(folder);
  // A file directly in content/ is its own first part: it is looked up like a folder, isn't found,
  // and so counts as content.
  return known == types.end() || known->second.contains(fileTypeOf(file));
}

std::set<fs::path> contentIn(const fs::path& folder) {
  std::set<fs::path> used, ignored, names;
  for (const auto& entry : fs::recursive_directory_iterator(folder, fs::directory_options::follow_directory_symlink)) {
    const auto file = entry.path().lexically_relative(folder);
    if (entry.is_regular_file() && !isLeftover(file)) (isContent(file) ? used : ignored).insert(file);
  }
  const auto nameOf = [](const fs::path& file) { return *file.begin() / spriteNameOf(file); };
  // Collects all names before the first warning, because folders are read in no fixed order. Only
  // the top folder and the sprite name count, so a source may be in another subfolder than its
  // product.
  for (const auto& file : used) names.insert(nameOf(file));
  for (const auto& file : ignored)
    if (!names.contains(nameOf(file)))
      logs::warning("{}: the game ignores files of this type. scripts/content_files.cpp lists the others",
                    (folder / file).string());
  return used;
}
