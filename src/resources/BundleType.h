#pragma once
#include <string>

// Kind of a resource. It determines the resource's folder and the type of the loaded object.
enum class BundleType { UI, ACTOR, EFFECT, AUDIO, MAT, TXT, SCENES, PREFABS, MODEL, SCRIPT, SPINE, COUNT };

// Folders that contain resources. Resource and Streaming: the package. Persistent: the data folder, which contains downloaded
// resources. If ResourceManager::m_gameLoadType is Resource, the game doesn't check for updates.
enum class ResLoadType { Resource, Streaming, Persistent };

// One entry of a preload list. A resident resource stays loaded until the program ends.
struct AssetInfo {
  BundleType type = BundleType::COUNT;
  std::string filename;
  bool isResident = false;
};
