#pragma once
// Loads resources by name and kind. Callbacks run on the main thread, in a later frame.
#include <string_view>
#include <vector>

#include "resources/BundleType.h"
#include "resources/Resource.h"

class ResourceManager {
public:
  // An object created from a template is active and in the scene; the callback gives it a parent. If `scope` has ended, the
  // callback isn't called.
  static void Load(std::string_view name, BundleType type, LoadedHandler callBack);
  static void Load(Scope& scope, std::string_view name, BundleType type, LoadedHandler callBack);
  static void Load(std::vector<AssetInfo> loadList, LoadedHandler callBack, std::size_t index = 0);  // one after another

  // Loads an effect for an object of a screen. If the object was destroyed in the meantime, the callback isn't called.
  static void LoadUIEffect(std::string_view name, Ref<Node> father, LoadedHandler callBack, BundleType type = BundleType::EFFECT);

  static inline ResLoadType m_gameLoadType = ResLoadType::Streaming;
};
