#include "features/worldmap/WorldMapManager.h"

#include "engine/log.h"
#include "ui/UIManager.h"

WorldMapManager& MainManager::WMap() { return WorldMapManager::Instance(); }

void WorldMapManager::loadResources() { notBuilt("WorldMapManager.loadResources"); }

void WorldMapManager::LeaveScene() { notBuilt("WorldMapManager.LeaveScene"); }

void WorldMapManager::EnterMapSceneAfterRecive(Action) { MainManager::UI().notBuiltYet("WorldMapManager.EnterMapSceneAfterRecive"); }

void WorldMapManager::HideMapOpenUI() { notBuilt("WorldMapManager.HideMapOpenUI"); }

void WorldMapManager::RefreshSelect(int) { notBuilt("WorldMapManager.RefreshSelect"); }

void WorldMapManager::OpenBigMapPvpSence() { notBuilt("WorldMapManager.OpenBigMapPvpSence"); }

void WorldMapManager::OpenMapClosePvp() { notBuilt("WorldMapManager.OpenMapClosePvp"); }

void WorldMapManager::JumpToCity(std::int32_t) { notBuilt("WorldMapManager.JumpToCity"); }
