#pragma once
// Loads resources by name and kind. The answer comes once, on the main thread, in a later frame.
#include <string_view>
#include <vector>

#include "resources/BundleType.h"
#include "resources/Resource.h"

class ResourceManager {
public:
  // An object made from a template stands active in the scene; its caller gives it a parent. With a scope there is no
  // answer any more once that has ended.
  static void Load(std::string_view name, BundleType type, LoadedHandler callBack);
  static void Load(Scope& scope, std::string_view name, BundleType type, LoadedHandler callBack);
  static void Load(std::vector<AssetInfo> loadList, LoadedHandler callBack, std::size_t index = 0);  // one after the other

  // An effect for an object of a screen. No answer if that object is gone by then.
  static void LoadUIEffect(std::string_view name, Ref<Node> father, LoadedHandler callBack, BundleType type = BundleType::EFFECT);

  static inline ResLoadType m_gameLoadType = ResLoadType::Streaming;
};
