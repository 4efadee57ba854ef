#pragma once
// The way into a battle between two players. The game server names a fight server; both clients connect to it and tell so;
// once both are there, the battle begins. From then on the fight server carries what SyncManager sends. Who loses that
// connection comes back to it; who doesn't come, or stays away, ends the match for both.
#include <chrono>
#include <cstdint>
#include <functional>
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
  bool awaitsField() const { return stage_ == Stage::Field && !stands_; }  // it loads
  void EnterBattlePVP(Battle::BattleType type, BattleInitData data);
  // As the server has paired them, wherever the player is by now; only another fight keeps him. `home`: where he goes then,
  // if not where the line-up said.
  void EnterMatch(Battle::BattleType type, const CLS_BattleInfo& found, std::function<void()> home = {});
  void Connect(const std::string& ip, int port);
  void SetFightConnectReady(std::int64_t playerId);  // the second one opens the battle
  void OnCallRefused();                              // the fight server doesn't know him yet: once more
  void OnMatchOver() { isOver_ = true; }             // the game server knows how it has ended: he asks on the field
  void SendReady();                                  // this player's field stands: the fight begins once the other's does, too
  bool begin();                                      // both stand; false where the fight has begun already
  void Dispose();

  template <class Message>
  void send(const Message& message) {  // while the connection is lost it waits
    if (stage_ != Stage::None) send(Codec<Message>::encode(message));
  }

  const CLS_BattleInfo& players() const { return _Data.pvpData; }

  // Seconds on the clock on the wall: the other player's game has a time of its own.
  double patience = 10;         // until both are connected, and for a lost connection
  double patienceOnField = 45;  // for the other's scene to load

private:
  friend Singleton;
  BattleServerManager();

  enum class Stage {
    None,
    Meeting,  // both are on their way to the fight server
    Field,    // to the field
    Fighting,
  };
  enum class Told { Nothing, AskedForServer, Connected, Ready };  // to the game server, last
  using Clock = std::chrono::steady_clock;
  static constexpr auto never = Clock::time_point::max();

  Stage stage_ = Stage::None;
  Battle::BattleType _type = Battle::BattleType::Null;
  BattleInitData _Data;
  bool IsSelfReady = false, IsOtherReady = false;
  bool stands_ = false;  // this player, on the field
  bool isOver_ = false, isBack_ = false;
  Told told_ = Told::Nothing;
  Clock::time_point otherComesBy_ = never;

  std::string ip_;
  int port_ = 0;
  std::unique_ptr<ServerLink> link_;
  bool known_ = false;  // the fight server has heard whose link it is
  std::vector<NetBitStream> waiting_;
  Clock::time_point linkBackBy_ = never, nextAttempt_{}, nextCall_{};

  static Clock::time_point in(double seconds);
  void pump();
  void hear();
  void tellGameServer();
  void keepLink();
  void connect();
  void loseLink();
  void send(NetBitStream frame);
  void giveUp(const char* why, bool victory);
};
