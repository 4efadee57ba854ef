#include "features/exile/ExileArmyManager.h"

#include "engine/log.h"
#include "ui/UIManager.h"

ExileArmyManager& MainManager::ExileArmy() { return ExileArmyManager::Instance(); }

void ExileArmyManager::loadResources() { notBuilt("ExileArmyManager.loadResources"); }

void ExileArmyManager::LeaveScene() { notBuilt("ExileArmyManager.LeaveScene"); }

void ExileArmyManager::EnterExileAfterMsgRecive(int, int, Action) { MainManager::UI().notBuiltYet("ExileArmyManager.EnterExileAfterMsgRecive"); }
