#pragma once
// Keeps the player in the game when the connection is lost: three times it goes back to the game server without a word, then
// it tells the player and takes the way through the login server.
#include <array>
#include <string>

#include "app/ComponentWrapped.h"

class ReconnetManager : public ComponentWrapped {
public:
  enum eAccountInfo { Logion_IP, Logion_Port, Game_IP, Game_Port };  // where the last connections went to

  // With a value it is stored and nothing answered.
  std::string SetAndGetPlayerAccount(eAccountInfo rKey, std::string rValue = "");

  bool mIsInGame = false;
  bool isReConnet = false;    // on the way back to the game server
  bool isKickOff = false;     // another login has taken the player over
  float maxWaitNetTime = 60;  // seconds of waiting in sight of the player after which the connection counts as dead

  void ReConnet();
  void CheckReConnet(bool UITimeOut);
  void OnEnterGame();
  void OnExitGame();

private:
  static constexpr int mMaxRecontGameNum = 3;
  int mRecontGameNum = 0;  // since the game was entered
  std::array<std::string, 4> saveInfo;

  void StartReConnetLogin();
};
