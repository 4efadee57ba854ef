#include "battle/control/BattleServerManager.h"

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "battle/control/BattleManager.h"
#include "data/UserDataManagerClient.h"
#include "engine/engine.h"
#include "handlers/Battle.h"
#include "handlers/Theater.h"
#include "net/NetWrapper.h"

namespace {

// The fight server speaks of the battle only: not of the bag, or of bans.
void deliver(NetWrapper::Body body) {
  const auto id = decodeHeader(body).ProtocolId;
  if (id == G2C_Battle_ForwardData::ProtocolId || id == G2C_Battle_NotifyReady::ProtocolId ||
      id == G2F_Battle_Calling::ProtocolId)
    NetWrapper::ExcuteMessage(body);
  else logs::warning("message {} is not the fight server's to send", int(id));
}

}  // namespace

BattleServerManager::BattleServerManager() {
  AppMain::Instance().onUpdate.add(scope(), [this] { pump(); });
}

void BattleServerManager::EnterBattlePVP(Battle::BattleType type, BattleInitData data) {
  link_.reset();
  IsSelfReady = false;  // the other player may be there already
  _type = type;
  _Data = std::move(data);
  GameMsgHandler::Send_C2G_Battle_GetFightServer();
}

void BattleServerManager::EnterMatch(Battle::BattleType type, const CLS_BattleInfo& found) {
  EnterBattlePVP(type, {.id = found.CityUid,
                        .BattleKey = found.BattleUid,
                        .ListWarrior = found.BattlePlayerAtt.DictWarrior,
                        .ListWarriorEnemy = found.BattlePlayerDef.DictWarrior,
                        .cityNPC = {.CityUid = found.CityUid, .CampUid = found.CampUid},
                        .pvpData = found});
}

void BattleServerManager::Connect(const std::string& ip, int port) {
  announced_ = false;
  begun_ = engine().realTime();
  try {
    link_ = std::make_unique<ServerLink>(ip, port);
  } catch (const std::exception& error) {
    UTLog::Log("链接失败 {}", error.what());
    fail();
  }
}

void BattleServerManager::pump() {
  constexpr double patience = 5;  // seconds
  if (!link_) return;
  const auto* const current = link_.get();
  link_->poll();
  if (link_->connected() && !std::exchange(announced_, true)) GameMsgHandler::Send_C2G_Battle_FightReady();
  while (link_.get() == current)  // what comes may end the connection
    if (const auto body = link_->next()) guarded("a message of the fight server", [&] { deliver(*body); });
    else break;
  if (link_.get() != current) return;

  if (!announced_ && (link_->ended() || engine().realTime() - begun_ > patience)) return fail();
  if (!link_->ended()) return;
  UTLog::Log("接收消息超时....ex = {}", link_->reason());  // the battle goes on without the other player's orders
  link_.reset();
}

void BattleServerManager::fail() {
  Dispose();
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Theater_MatchingCancel);
  MessageDispatcher::SendMessage(DispatcherName::UI_FigthingServer_ConnectFail);
}

void BattleServerManager::SetFightConnectReady(std::int64_t playerId) {
  if (playerId != UserDataManagerClient::GetPuid()) {
    IsOtherReady = true;  // a faster client is there before this one knows the way
  } else if (link_) {     // else given up meanwhile
    IsSelfReady = true;
    GameMsgHandler::Send_C2F_Battle_Calling(playerId);
  }
  if (!IsSelfReady || !IsOtherReady) return;
  IsSelfReady = IsOtherReady = false;
  BattleManager::EnterBattleScenePVP(_type, _Data);
}

void BattleServerManager::Dispose() {
  IsSelfReady = IsOtherReady = false;
  link_.reset();
}
