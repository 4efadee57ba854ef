// Packs content/ into the package that the client reads.
// usage: pack CONTENT PACKAGE KEY     (KEY: file of the private key, created if it is missing)
//        pack --list CHANGES          lists the files of an update's folder that the game uses
#include <fcntl.h>
#include <fmt/format.h>
#include <malloc.h>

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <map>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>
#include <set>
#include <string>

#include "atlases.h"
#include "content_files.h"
#include "engine/digest.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/sprite_file.h"
#include "fonts.h"
#include "models.h"
#include "resources/AssetBundleData.h"
#include "resources/PathTool.h"
#include "text_files.h"

namespace {

namespace fs = std::filesystem;

void write(const fs::path& path, const std::string& content) {
  fs::create_directories(fs::absolute(path).parent_path());
  std::ofstream file(path, std::ios::binary);
  if (!(file << content).flush()) throw std::runtime_error("can't write " + path.string());
}

// Returns the private key from a file. If the file is missing, creates it with a new key. Other users can't read the file,
// because the client trusts all scripts that are signed with this key.
std::string privateKey(const fs::path& path) {
  if (!fs::exists(path) || fs::is_empty(path)) {
    write(path, "");
    fs::permissions(path, fs::perms::owner_read | fs::perms::owner_write);
    write(path, digest::newPrivateKey());
  }
  return readFile(path);
}

// Folders of the package and the kind of their resources. Inner folders come first, because the first match counts.
constexpr std::pair<std::string_view, BundleType> kinds[]{
    {"layouts/effect/", BundleType::EFFECT}, {"layouts/", BundleType::UI},
    {"atlases/", BundleType::MAT},           {"config/", BundleType::TXT},
    {"sounds/", BundleType::AUDIO},          {"models/actor/", BundleType::ACTOR},
    {"models/effect/", BundleType::EFFECT},  {"models/prefabs/", BundleType::PREFABS},
    {"models/spine/", BundleType::SPINE},    {"models/", BundleType::MODEL}};

std::string shortNameOf(const std::string& file) {
  constexpr std::string_view scripts = "LuaCode/", scenes = "scenes/";
  if (file.starts_with(scripts)) return file.substr(scripts.size());
  const auto name = file.substr(0, file.rfind('.'));
  if (file.starts_with(scenes))
    return AssetBundleData::shortNameOf("Assets.Resources.assetbundles.scenes." + name.substr(scenes.size()));
  for (const auto& [folder, type] : kinds)
    if (file.starts_with(folder))
      return AssetBundleData::shortNameOf(PathTool::GetOrginalResPath(type, name.substr(folder.size())));
  return AssetBundleData::shortNameOf(file);
}

std::vector<std::string> layoutsUsedBy(const fs::path& layout) {
  pugi::xml_document document;
  document.load_file(layout.c_str());
  std::vector<std::string> used;
  for (const auto& use : document.select_nodes("//use"))
    used.push_back(fmt::format("layouts/{}.xml", use.node().attribute("layout").value()));
  return used;
}

std::set<fs::path> filesIn(const fs::path& folder) {
  std::set<fs::path> files;
  for (const auto& entry : fs::recursive_directory_iterator(folder, fs::directory_options::follow_directory_symlink))
    if (entry.is_regular_file()) files.insert(entry.path().lexically_relative(folder));
  return files;
}

// Lists the files that updates may replace. Leaves out the settings of the build, the public key and the version. Also leaves out
// sprites, because the atlases contain them.
std::string bundleList(const fs::path& package) {
  std::vector<AssetBundleData> bundles;
  std::map<std::string, std::string> sounds;
  for (const auto& file : filesIn(package)) {
    const auto folder = *file.begin();
    if (file == "Encode.json" || file == "build.json" || folder == "Version" || folder == "sprites") continue;
    if (folder != "fonts" && !isContent(file)) continue;  // the package's fonts have no file type
    const auto name = file.string();
    bundles.push_back(
        {.shortName = shortNameOf(name), .fullName = name, .hash = digest::sha256(readFile(package / file)), .debugName = name});
    if (folder == "sounds")
      if (const auto [first, isNew] = sounds.emplace(bundles.back().shortName, name); !isNew)
        logs::warning(
            "{} and {} are the same sound, because the file type isn't part of its name. The game plays {}: delete the old one",
            first->second, name, first->second);
    if (folder == "layouts") bundles.back().dependencies = layoutsUsedBy(package / file);
  }
  return writeBundleList(bundles);
}

void fill(const fs::path& package, const fs::path& content, const std::string& key, const fs::path& drawn) {
  fs::remove_all(package);
  const auto files = readTextFiles(content);
  for (const auto& [name, text] : files.scripts) write(package / "LuaCode" / name, digest::sign(text, key) + text);
  for (const auto& [name, text] : files.others) write(package / name, text);
  write(package / "Encode.json", nlohmann::json{{"sKey", digest::publicKeyOf(key)}}.dump());
  for (const auto& name : contentIn(content))  // config/ is copied and not linked, because packAtlases() adds a file
    if (*name.begin() == "config" && fileTypeOf(name) != ".txt") write(package / name, readFile(content / name));
  for (const auto& entry : fs::directory_iterator(content))
    if (const auto name = entry.path().filename();
        name != "config" && name != "scripts" && name != "tables" && name != "texts" && name != "fonts")
      fs::create_symlink(fs::absolute(entry.path()), package / name);
  files::useContent(package);
  packFonts(content / "fonts", files.scripts, package);
  checkModels(content / "models");
  // Fills new memory with 0 (the inverse of 0xff), because SDL_image reads uninitialized memory when it draws dashed lines.
  mallopt(M_PERTURB, 0xff);
  packAtlases(content / "sprites", package, drawn);
  write(package / "AssetBundles/dep.all", bundleList(package));
}

// Fills a new folder and then exchanges it with the old package, so that a running game doesn't read a partial package.
void pack(const fs::path& content, const fs::path& package, const fs::path& keyFile) {
  const auto key = privateKey(keyFile);
  const fs::path fresh = package.string() + ".new", drawn = fs::absolute(package).parent_path() / "atlases";
  fill(fresh, content, key, drawn);
  if (renameat2(AT_FDCWD, fresh.c_str(), AT_FDCWD, package.c_str(), RENAME_EXCHANGE) == 0) {
    fs::remove_all(fresh);
  } else {  // there is no old package, or the file system can't exchange folders
    fs::remove_all(package);
    fs::rename(fresh, package);
  }
  deleteUnusedAtlases(drawn);
}

}  // namespace

int main(int count, char** arguments) try {
  if (count == 3 && arguments[1] == std::string_view("--list")) {
    for (const auto& file : contentIn(arguments[2])) std::cout << file.string() << '\n';
    return 0;
  }
  if (count != 4) throw std::runtime_error("usage: pack CONTENT PACKAGE KEY");
  pack(arguments[1], arguments[2], arguments[3]);
  return 0;
} catch (const std::exception& error) {
  std::cerr << "pack: " << error.what() << '\n';
  return 1;
}
