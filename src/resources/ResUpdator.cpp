#include "resources/ResUpdator.h"

#include "engine/log.h"

ResUpdator& MainManager::BdUpdator() { return managerComponent<ResUpdator>(); }

void ResUpdator::GetServerIP(std::function<void()> callBack) {
  notBuilt("ResUpdator.GetServerIP");
  callBack();
}
void ResUpdator::ResetCDNUrl() { notBuilt("ResUpdator.ResetCDNUrl"); }
void ResUpdator::CheckVersion(std::function<void(UPEnum)> act) { act(notBuilt("ResUpdator.CheckVersion", UPEnum(1))); }
void ResUpdator::StartUpdate(std::function<void()> cb) {
  notBuilt("ResUpdator.StartUpdate");
  cb();
}
