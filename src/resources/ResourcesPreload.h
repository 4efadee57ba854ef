#pragma once
// Loads what a scene will need at once, behind the loading page, in the order in which it was asked for, and puts it where it
// is looked for: widgets to the screen manager, templates, sounds and texts into the pools.
#include <functional>
#include <span>
#include <string>
#include <vector>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/task.h"
#include "resources/BundleType.h"

class Node;
struct Resource;

class ResourcesPreload : public Singleton<ResourcesPreload> {
public:
  void AddLoadFile(BundleType type, std::string fileName, bool rIsResident = false);
  void AddLoadFilesList(BundleType type, const std::vector<std::string>& FilesName, bool rIsResident = false);
  void addSounds(std::span<const char* const> keys);  // of ConfigSoundEffect
  void loadFiles(std::function<void()> over);         // all that is queued by then, and what comes meanwhile

  // --- the loading page
  void OpenLoadLayer(std::function<void()> act);  // does nothing, also not `act`, while it is open
  void CloseLoadLayer();
  void OnLoadProgress(float value);

  void BindLoadEvent(std::function<void(Node&)> call);  // told of each new actor and effect

private:
  friend Singleton;
  ResourcesPreload() = default;
  std::vector<AssetInfo> LoadListInfo;
  std::function<void(Node&)> OnNewResLoadHandle;

  Task<> load(std::function<void()> over);
  void OnResquestRes(const Resource& loaded, const AssetInfo& file);
};
