#pragma once
// What the login and the creation of a role gather before there is a player: it stays for the next login of the same run.
#include <string>
#include <vector>

#include "app/Singleton.h"
#include "protocol/core/Login.h"

class TVCharacterDataPro : public Singleton<TVCharacterDataPro> {
public:
  int Mastersex = 0;  // 0 male, 1 female
  std::string Mastername;
  int ZouId = -1;  // the country tapped last, 1 to 3
  std::vector<CLS_LoginStateInfo> ListState;

  std::string LoginServerIp, LoginServerPort;
  std::string GameServerIp;  // of the chosen server
  int GameServerPort = -1;
  int GameServerConfigId = -1;

  bool HavePopupSystemNotice = false;  // it was asked for in this run
  bool IsCreateRole = false;           // a new role still has to be reported to the platform
  bool IsChooseCausel = false;         // the server drew the country

  int Gender = 0;  // of the names that are drawn
  std::string GetRoundName() const;

private:
  friend Singleton;
  TVCharacterDataPro() = default;
};
