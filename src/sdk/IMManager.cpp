#include "sdk/IMManager.h"

#include "app/MainManager.h"
#include "engine/log.h"

IMManager& MainManager::Im() {
  static IMManager manager;
  return manager;
}

void IMManager::Init() { notBuilt("IMManager.Init"); }
void IMManager::Login() { notBuilt("IMManager.Login"); }
void IMManager::Logout() { notBuilt("IMManager.Logout"); }
void IMManager::JoinGuildeChat() { notBuilt("IMManager.JoinGuildeChat"); }
void IMManager::LeaveGuildeChat() { notBuilt("IMManager.LeaveGuildeChat"); }
