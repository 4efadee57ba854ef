/*
 * Builds file paths and bundle names as text, without checking that anything exists there.
 * GetAbsolutePath() relies on the closing "/" from GetPath(), and GetOrginalResPath() on the
 * folder from folderOf().
 */
#include "resources/PathTool.h"

#include <algorithm>

#include "engine/files.h"
#include "engine/log.h"

std::string PathTool::GetPath(ResLoadType loadType) {
  switch (loadType) {
    case ResLoadType::Resource:
    case ResLoadType::Streaming: return files::content("").string() + "/";
    case ResLoadType::Persistent: return files::folder().string() + "/";
  }
  // Reached only by a value outside the cases above. GetAbsolutePath() then returns the relative
  // path alone.
  logs::error("Type Error !{}", int(loadType));
  return "";
}

std::string PathTool::GetAbsolutePath(ResLoadType loadType, std::string_view relativelyPath) {
  return GetPath(loadType).append(relativelyPath);
}

std::string PathTool::GetRelativelyPath(std::string_view path, std::string_view fileName, std::string_view expandName) {
  // For example, "a", "b" and "txt" give "a/b.txt".
  return fmt::format("{}/{}.{}", path, fileName, expandName);
}

std::string PathTool::GetOrginalResPath(BundleType type, std::string_view bdName) {
  const auto folder = folderOf(type);
  // An unknown type is logged once, and the path is built without a folder: "x/y" becomes
  // "Assets.Resources.x.y".
  if (folder.empty()) logs::once(logs::Kind::Error, "Unkown BundleType");
  auto path = fmt::format("Assets/Resources/{}{}", folder, bdName);
  // Replaces every slash, including those in `bdName`.
  std::ranges::replace(path, '/', '.');
  return path;
}

std::string_view PathTool::folderOf(BundleType type) {
  switch (type) {
    case BundleType::UI: return uiPath;
    case BundleType::ACTOR: return actorPath;
    case BundleType::EFFECT: return effectPath;
    case BundleType::AUDIO: return audioPath;
    case BundleType::MAT: return matPath;
    case BundleType::TXT: return txtPath;
    case BundleType::PREFABS: return prefabsPath;
    case BundleType::MODEL: return modelPath;
    case BundleType::SPINE: return spinePath;
    default: return "";
  }
}
