#pragma once
#include <string>

// The kind of a resource. It decides the folder among the bundles, and the type of the loaded object.
enum class BundleType { UI, ACTOR, EFFECT, AUDIO, MAT, TXT, SCENES, PREFABS, MODEL, SCRIPT, SPINE, COUNT };

// Sources of resources: packaged without checking for updates, packaged with updates, downloaded.
enum class ResLoadType { Resource, Streaming, Persistent };

// One entry of a preload list. A resident resource stays loaded until the program ends.
struct AssetInfo {
  BundleType type = BundleType::COUNT;
  std::string filename;
  bool isResident = false;
};
