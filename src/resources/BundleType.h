#pragma once
#include <string>

// Kind of a resource. It determines the resource's folder and the type of the loaded object.
enum class BundleType { UI, ACTOR, EFFECT, AUDIO, MAT, TXT, SCENES, PREFABS, MODEL, SCRIPT, SPINE, COUNT };

// Resource and Streaming: the content folder, which is installed with the game. Persistent: the data folder, which contains
// downloaded resources.
enum class ResLoadType { Resource, Streaming, Persistent };

// One entry of a preload list. A resident sound or text stays loaded until the program ends.
struct AssetInfo {
  BundleType type = BundleType::COUNT;
  std::string filename;
  bool isResident = false;
};
