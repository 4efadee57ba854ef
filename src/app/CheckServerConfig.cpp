#include "app/CheckServerConfig.h"

#include "engine/engine.h"

CheckServerConfig& CheckServerConfig::Instance() {
  const auto placed = engine().findAll<CheckServerConfig>();
  return placed.empty() ? engine().activeScene().addChild("CheckServerConfig").add<CheckServerConfig>() : *placed.front();
}

void CheckServerConfig::ShowServerCfgBG() { notBuilt("CheckServerConfig.ShowServerCfgBG"); }

void CheckServerConfig::ShowPopUp(const std::string&, const std::string&, std::function<void()> callback) {
  mPopBtnClickCallback = std::move(callback);
  notBuilt("CheckServerConfig.ShowPopUp");
}

void CheckServerConfig::HidePopUp() { notBuilt("CheckServerConfig.HidePopUp"); }

void CheckServerConfig::PopBtnClick() {
  if (const auto callback = mPopBtnClickCallback) callback();
}

void CheckServerConfig::ShowDownLoadPgs() { notBuilt("CheckServerConfig.ShowDownLoadPgs"); }
void CheckServerConfig::UpdataPgs(float) { notBuilt("CheckServerConfig.UpdataPgs"); }
void CheckServerConfig::HideDownLoadPgs() { notBuilt("CheckServerConfig.HideDownLoadPgs"); }
