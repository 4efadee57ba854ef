#pragma once
// Loads resources by name and kind. Callbacks run on the main thread, in a later frame.
#include <string_view>
#include <vector>

#include "resources/BundleType.h"
#include "resources/Resource.h"

class ResourceManager {
public:
  // If the resource is a template, the callback receives a new object in the current scene. If `scope` ends before the resource
  // is loaded, the callback isn't called.
  static void Load(std::string_view name, BundleType type, LoadedHandler callBack);
  static void Load(Scope& scope, std::string_view name, BundleType type, LoadedHandler callBack);
  // Loads the resources one after another and calls `callBack` for each.
  static void Load(std::vector<AssetInfo> loadList, LoadedHandler callBack, std::size_t index = 0);

  // Loads an effect for the object `father`. If `father` is destroyed before the effect is loaded, the callback isn't called.
  static void LoadUIEffect(std::string_view name, Ref<Node> father, LoadedHandler callBack, BundleType type = BundleType::EFFECT);

  static inline ResLoadType m_gameLoadType = ResLoadType::Streaming;
};
