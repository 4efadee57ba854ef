#pragma once
#include <string>

// The kind of a resource: where it lies among the bundles, and what a load of it answers with.
enum class BundleType { UI, ACTOR, EFFECT, AUDIO, MAT, TXT, SCENES, PREFABS, MODEL, SCRIPT, SPINE, COUNT };

// Where resources come from: what the game ships, without ever looking for an update; the same, updated; downloaded ones.
enum class ResLoadType { Resource, Streaming, Persistent };

// One entry of a preload list. A resident one stays for the whole run.
struct AssetInfo {
  BundleType type = BundleType::COUNT;
  std::string filename;
  bool isResident = false;
};
