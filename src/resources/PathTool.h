#pragma once
// Folders and names of resources.
#include <string>
#include <string_view>

#include "resources/BundleType.h"

class PathTool {
public:
  static constexpr std::string_view uiPath = "assetbundles/ui/", actorPath = "assetbundles/actor/",
                                    effectPath = "assetbundles/effect/", audioPath = "assetbundles/audio/",
                                    matPath = "assetbundles/atlasmaterial/", txtPath = "assetbundles/config/",
                                    prefabsPath = "assetbundles/prefabs/", modelPath = "assetbundles/model/",
                                    spinePath = "assetbundles/spine/";

  static std::string GetPath(ResLoadType loadType);  // returns the path of the content or data folder, with "/" at the end
  static std::string GetAbsolutePath(ResLoadType loadType, std::string_view relativelyPath);
  static std::string GetRelativelyPath(std::string_view path, std::string_view fileName, std::string_view expandName);

  // Returns the name by which AssetBundleManager finds a resource, such as "Assets.Resources.assetbundles.ui.Page_Mail".
  static std::string GetOrginalResPath(BundleType type, std::string_view bdName);
  static std::string_view folderOf(BundleType type);  // returns the folder for this kind of resource, or "" if it has none
};
