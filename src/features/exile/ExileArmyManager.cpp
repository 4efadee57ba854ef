#include "features/exile/ExileArmyManager.h"

#include "engine/log.h"

ExileArmyManager& MainManager::ExileArmy() { return ExileArmyManager::Instance(); }

void ExileArmyManager::loadResources() { notBuilt("ExileArmyManager.loadResources"); }

void ExileArmyManager::LeaveScene() { notBuilt("ExileArmyManager.LeaveScene"); }

void ExileArmyManager::EnterExileAfterMsgRecive(int, int, Action) { notBuilt("ExileArmyManager.EnterExileAfterMsgRecive"); }
