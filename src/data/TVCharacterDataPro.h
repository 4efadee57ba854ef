#pragma once
// Data from the login and from the creation of a lord. Logout doesn't delete this data, so the next login can use it.
#include <string>
#include <vector>

#include "app/Singleton.h"
#include "protocol/core/Login.h"

class TVCharacterDataPro : public Singleton<TVCharacterDataPro> {
public:
  int Mastersex = 0;  // 0 male, 1 female
  std::string Mastername;
  int ZouId = -1;  // country that the player tapped last, 1 to 3; -1: none
  std::vector<CLS_LoginStateInfo> ListState;

  std::string LoginServerIp, LoginServerPort;
  std::string GameServerIp;  // address of the chosen game server
  int GameServerPort = -1;
  int GameServerConfigId = -1;
  std::vector<int> listedServers;  // ids of all game servers in the login server's latest list

  bool HavePopupSystemNotice = false;  // true if the system notice was already requested since the app started
  bool IsCreateRole = false;           // true if a new lord must still be reported to the platform's SDK
  bool IsChooseCausel = false;         // true if the player let the server choose a country

  int Gender = 0;  // GetRoundName() returns a random name for this sex: 0 male, otherwise female
  std::string GetRoundName() const;

private:
  friend Singleton;
  TVCharacterDataPro() = default;
};
