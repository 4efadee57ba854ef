#include "battle/control/SyncManager.h"

#include "engine/log.h"

void SyncManager::SendInput(std::int64_t, const PlayerInput&) const { notBuilt("SyncManager.SendInput"); }
void SyncManager::SendState(std::int64_t, PlayerState) const { notBuilt("SyncManager.SendState"); }
void SyncManager::ReciveChangePlayerData(std::int64_t, std::int64_t, const CLS_ForwardData&) { notBuilt("SyncManager.ReciveChangePlayerData"); }
void SyncManager::SendReady() const { notBuilt("SyncManager.SendReady"); }
void SyncManager::OnReadyNotify(bool) const { notBuilt("SyncManager.OnReadyNotify"); }
