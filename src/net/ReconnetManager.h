#pragma once
// Knows whether the player is in the game. Reconnects after a lost connection, with growing pauses. After three failed attempts,
// the player also sees a prompt, but the attempts continue.
#include <array>
#include <limits>
#include <string>

#include "app/ComponentWrapped.h"

class ReconnetManager : public ComponentWrapped {
public:
  enum eAccountInfo { Logion_IP, Logion_Port, Game_IP, Game_Port };  // addresses and ports of the latest connections

  // Stores `rValue` and returns "". If `rValue` is empty, returns the stored value instead.
  std::string SetAndGetPlayerAccount(eAccountInfo rKey, std::string rValue = "");

  enum class Session {
    Outside,    // not logged in yet, or logged out
    Connected,  // connected to the game server, but the login isn't finished
    InGame,
    Lost,  // the connection is lost, and the client tries to reconnect
  };
  Session session() const { return session_; }
  bool isReconnecting() const { return session_ == Session::Connected || session_ == Session::Lost; }
  bool isPrompting() const { return mRecontGameNum > mMaxRecontGameNum; }  // the prompt about the lost connection is open

  // If Page_NetWait shows its waiting sign for this many seconds, the connection counts as lost. A crowded server can need most
  // of this time for its greeting, and again for its answer to the login.
  float maxWaitNetTime = 60;

  // Only scripts read the next four fields. isKickOff: another device has logged in to the account.
  bool isKickOff = false;
  bool mIsWaitMsg = false, isStartConnet = false;
  float intevalNetTime = 0;

  void ReConnet();  // call it when the connection is lost
  void CheckReConnet(bool UITimeOut);

  // --- steps of a login
  void OnLoginServerConnected();
  void OnConnected();
  void OnGreeted();  // call it when the game server has sent its greeting
  void OnLoginAnswered();
  void OnEnterGame();
  void OnServerWorks();  // call it when the server has answered; resets the number of attempts
  void OnExitGame();

protected:
  void onUpdate() override;

private:
  static constexpr int mMaxRecontGameNum = 3;
  static constexpr double never = std::numeric_limits<double>::infinity();

  Session session_ = Session::Outside;
  // Failed attempts since the connection last worked, or since the player confirmed the prompt. Silent servers count twice.
  int mRecontGameNum = 0;
  // When the next attempt to connect starts, or the current login times out. Measured in engine().unscaledTime(), because the
  // game time stops while a battle is paused.
  double due_ = never;
  std::array<std::string, 4> saveInfo;

  void StartReConnetLogin();
};
