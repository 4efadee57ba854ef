#pragma once
#include <string>

// The kind of a resource. It decides the folder among the bundles, and the type of the loaded object.
enum class BundleType { UI, ACTOR, EFFECT, AUDIO, MAT, TXT, SCENES, PREFABS, MODEL, SCRIPT, SPINE, COUNT };

// Places of resources. Resource: the package; the game doesn't check for updates. Streaming: the package. Persistent: the data
// folder, which contains downloaded resources.
enum class ResLoadType { Resource, Streaming, Persistent };

// One entry of a preload list. A resident resource stays loaded until the program ends.
struct AssetInfo {
  BundleType type = BundleType::COUNT;
  std::string filename;
  bool isResident = false;
};
