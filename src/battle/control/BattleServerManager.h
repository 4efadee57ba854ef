#pragma once
// Connects two players for a battle. Both clients connect to a fight server that the game server has named. Then both load the
// battlefield. The battle begins when both have loaded it. During the battle, the fight server forwards the messages of
// SyncManager. A client that loses the connection asks the game server for the address again, because the servers may have been
// restarted, and reconnects. If a player doesn't connect in time, the match ends for both.
#include <chrono>
#include <cstdint>
#include <functional>
#include <limits>
#include <memory>
#include <string>
#include <vector>

#include "app/Singleton.h"
#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"
#include "net/ServerLink.h"
#include "protocol/message.h"

class BattleServerManager : public Singleton<BattleServerManager> {
public:
  bool inMatch() const { return stage_ != Stage::None; }
  bool awaitsField() const { return stage_ == Stage::Field && !fieldLoaded_; }  // true while this client loads the battlefield
  void EnterBattlePVP(Battle::BattleType type, BattleInitData data);
  // Starts a match that the server has found. Does nothing during another battle. `home` opens the screen that follows the
  // battle. If `home` is empty, GameGotoManager::mPlayerBattleOverEvent does this.
  void EnterMatch(Battle::BattleType type, const CLS_BattleInfo& found, std::function<void()> home = {});
  void Connect(const std::string& ip, int port);  // call it when the game server has named the fight server
  // Called when a player has connected to the fight server. The scene loads once both players have connected.
  void SetFightConnectReady(std::int64_t playerId);
  void OnCallRefused();                   // called if the fight server doesn't know this client yet; tries again after a second
  void OnMatchOver() { isOver_ = true; }  // called when the game server has ended the match
  void SendReady();                       // tells the game server that this client has loaded the battlefield
  bool begin();  // call when both clients have loaded the battlefield; returns true if the battle begins now
  void Dispose();

  template <class Message>
  void send(const Message& message) {  // queues the message while the connection is lost
    if (stage_ != Stage::None) send(Codec<Message>::encode(message));
  }

  const CLS_BattleInfo& players() const { return _Data.pvpData; }

  // Timeouts in seconds of real time, not game time.
  double connectTimeout = 10;  // time for connecting both clients to the fight server, and for reconnecting
  // How long the fight server may take to return a message. Slow lines get much time, because a new connection loses messages,
  // and the two clients then show different battles. Must be less than in limitSilence(). Otherwise, the system ends the dead
  // connection first, and the client doesn't replace the one to the game server.
  double echoTimeout = 25;
  double loadTimeout = 45;  // how long this client waits for the other one to load the battlefield

private:
  friend Singleton;
  BattleServerManager();

  enum class Stage {
    None,
    Meeting,  // the clients are connecting to the fight server
    Field,    // the clients are loading the battlefield
    Fighting,
  };
  enum class Report { Nothing, AskedForServer, Connected, Ready };  // reports that this client sends to the game server
  using Clock = std::chrono::steady_clock;
  static constexpr auto never = Clock::time_point::max();
  static constexpr double noEcho = std::numeric_limits<double>::infinity();

  Stage stage_ = Stage::None;
  Battle::BattleType _type = Battle::BattleType::Null;
  BattleInitData _Data;
  bool IsSelfReady = false, IsOtherReady = false;
  bool fieldLoaded_ = false;  // this client has loaded the battlefield
  bool isOver_ = false, hasReconnected_ = false;
  Report lastReport_ = Report::Nothing;
  Clock::time_point otherDeadline_ = never;

  std::unique_ptr<ServerLink> link_;
  bool isIdentified_ = false;  // this client has sent its player's id through the current connection
  std::vector<NetBitStream> waiting_;
  Clock::time_point reconnectDeadline_ = never, nextReport_{};
  // The fight server returns each message, so by then something must have arrived. A value of engine().unscaledTime(), which
  // stops while the phone pauses the game.
  double echoDeadline_ = noEcho;

  static Clock::time_point in(double seconds);
  void pump();
  void receive();
  void reportToGameServer();
  void reportAgain();
  void keepLink();
  void loseLink();
  void send(NetBitStream frame);
  void giveUp(const char* why, bool victory);
};
