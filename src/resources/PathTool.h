#pragma once
// Where resources lie: what the game ships (its package, read only), what it has downloaded, and the names of both.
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

  static std::string GetPath(ResLoadType loadType);  // with a "/" at its end
  static std::string GetAbsolutePath(ResLoadType loadType, std::string_view relativelyPath);
  static std::string GetRelativelyPath(std::string_view path, std::string_view fileName, std::string_view expandName);

  // The name under which a resource is asked for among the bundles: "Assets.Resources.assetbundles.ui.Page_Mail".
  static std::string GetOrginalResPath(BundleType type, std::string_view bdName);
  static std::string_view folderOf(BundleType type);  // "" for kinds that have none
};
