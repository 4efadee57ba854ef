#include "resources/ResourcesPreload.h"

#include "engine/log.h"

ResourcesPreload& MainManager::ResLoad() { return ResourcesPreload::Instance(); }

void ResourcesPreload::AddLoadFile(BundleType type, std::string fileName, bool rIsResident) {
  LoadListInfo.push_back({type, std::move(fileName), rIsResident});
}

void ResourcesPreload::AddLoadFilesList(BundleType type, const std::vector<std::string>& FilesName, bool rIsResident) {
  for (const auto& name : FilesName) AddLoadFile(type, name, rIsResident);
}

void ResourcesPreload::loadFiles(std::function<void()> over) {
  notBuilt("ResourcesPreload.loadFiles");
  LoadListInfo.clear();
  if (over) over();
}
void ResourcesPreload::LoadNext() { notBuilt("ResourcesPreload.LoadNext"); }
void ResourcesPreload::OpenLoadLayer(std::function<void()> act) {
  notBuilt("ResourcesPreload.OpenLoadLayer");
  if (act) act();
}
void ResourcesPreload::CloseLoadLayer() { notBuilt("ResourcesPreload.CloseLoadLayer"); }
void ResourcesPreload::OnLoadProgress(float) { notBuilt("ResourcesPreload.OnLoadProgress"); }
void ResourcesPreload::BindLoadEvent(std::function<void(Node&)>) { notBuilt("ResourcesPreload.BindLoadEvent"); }
