#pragma once
// Loads the resources of the next scene while the loading page is shown. Stores widgets in the UIManager, and templates, sounds
// and texts in the ObjectPoolManager.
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
  void addSounds(std::span<const char* const> keys);  // keys of ConfigSoundEffect
  void loadFiles(std::function<void()> over);         // loads all queued files, then calls `over`; files can be added meanwhile

  // --- the loading page
  void OpenLoadLayer(std::function<void()> act);  // if the page is already open, does nothing and doesn't call `act`
  void CloseLoadLayer();
  void OnLoadProgress(float value);

  void BindLoadEvent(std::function<void(Node&)> call);  // `call` receives each loaded object of type ACTOR or EFFECT

private:
  friend Singleton;
  ResourcesPreload() = default;
  std::vector<AssetInfo> LoadListInfo;
  std::function<void(Node&)> OnNewResLoadHandle;

  Task<> load(std::function<void()> over);
  void OnResquestRes(const Resource& loaded, const AssetInfo& file);
};
