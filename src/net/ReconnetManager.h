#pragma once
// Whether the player is in the game, and the way back to it when the connection is lost: attempts with growing pauses. After
// three the player is told, and they go on behind the prompt.
#include <array>
#include <limits>
#include <string>

#include "app/ComponentWrapped.h"

class ReconnetManager : public ComponentWrapped {
public:
  enum eAccountInfo { Logion_IP, Logion_Port, Game_IP, Game_Port };  // where the last connections went to

  // With a value it is stored and nothing answered.
  std::string SetAndGetPlayerAccount(eAccountInfo rKey, std::string rValue = "");

  enum class Session {
    Outside,    // at the login screen, or led back to it
    Connected,  // to the game server, which hasn't let the player in yet
    InGame,
    Lost,  // the next attempt to come back is under way, or waits for its time
  };
  Session session() const { return session_; }
  bool comesBack() const { return session_ == Session::Connected || session_ == Session::Lost; }
  bool asksPlayer() const { return mRecontGameNum > mMaxRecontGameNum; }  // the prompt is his way on: nothing may cover it

  float maxWaitNetTime = 60;  // seconds of waiting in sight of the player after which the connection counts as dead
  bool isKickOff = false;     // another login has taken the account. For scripts, as are the next: nothing else reads them
  bool mIsWaitMsg = false, isStartConnet = false;
  float intevalNetTime = 0;

  void ReConnet();  // the connection is lost
  void CheckReConnet(bool UITimeOut);

  // --- the way in, step by step
  void OnConnected();
  void OnLoginAnswered();
  void OnEnterGame();
  void OnSoundServer();  // it has told what only a sound one tells: the attempts count anew
  void OnExitGame();

protected:
  void onUpdate() override;

private:
  static constexpr int mMaxRecontGameNum = 3;
  static constexpr double never = std::numeric_limits<double>::infinity();
  static constexpr double longestLogin = 30;  // seconds from the connection to the answer

  Session session_ = Session::Outside;
  int mRecontGameNum = 0;  // attempts since a server was last sound
  double due_ = never;  // when the next attempt begins, or this one has failed. In real time: a guide may have stopped the game
  std::array<std::string, 4> saveInfo;

  void StartReConnetLogin();
};
