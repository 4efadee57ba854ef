#pragma once
// The way into a battle between two players. The game server names a fight server; both clients connect to it and tell so;
// once both are there, the battle begins. From then on the fight server carries what SyncManager sends.
#include <cstdint>
#include <memory>
#include <string>

#include "app/Singleton.h"
#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"
#include "net/ServerLink.h"
#include "protocol/message.h"

class BattleServerManager : public Singleton<BattleServerManager> {
public:
  void EnterBattlePVP(Battle::BattleType type, BattleInitData data);
  void EnterMatch(Battle::BattleType type, const CLS_BattleInfo& found);  // as the server has paired them
  void Connect(const std::string& ip, int port);
  void SetFightConnectReady(std::int64_t playerId);  // the second one opens the battle
  void Dispose();

  template <class Message>
  void send(const Message& message) {  // lost where there is no connection
    if (link_ && link_->connected()) link_->send(Codec<Message>::encode(message));
  }

  const CLS_BattleInfo& players() const { return _Data.pvpData; }

private:
  friend Singleton;
  BattleServerManager();

  bool IsSelfReady = false, IsOtherReady = false;
  Battle::BattleType _type = Battle::BattleType::Null;
  BattleInitData _Data;
  std::unique_ptr<ServerLink> link_;
  bool announced_ = false;  // to the game server: the connection stands
  double begun_ = 0;

  void pump();
  void fail();
};
