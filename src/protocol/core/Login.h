#pragma once
// Logging in: an account at the login server, which gives a code and the list of servers, then its player at a game server.
#include "protocol/message.h"

enum class EPlatform {
  默认 = 0,
  Channel1 = 1,  // other channels' accounts, not offered here
  Channel2 = 2,
  Channel3 = 3,
  Passport = 11,
  attribution = 12,
  facebook = 13,
  KESTO = 14,
  Apple = 15,
};

enum class EServerState { 关闭 = 0, 开启 = 1, 待关闭 = 2, 待开启 = 3 };

struct CLS_ServerInfo {
  std::int32_t ConfigId{};
  std::string ServerIp;
  std::int32_t ServerPort{};
  EServerState ServerState{};
  std::int32_t CountOnline{};
  std::string PlayerName;  // empty: no character there
  std::int32_t PlayerLevel{};
  std::string ServerArea;       // the list is grouped by it
  std::string ServerName;       // text key
  std::int32_t ServerStatus{};  // 1 shows it as busy
  std::int32_t Recommend{};     // 1: recommended
  std::int32_t NewSever{};      // 1: new
};

// Sent once the connection stands.
struct L2C_Login_Connect {
  static constexpr auto ProtocolId = EProtocolId::L2C_LOGIN_CONNECT;
};

struct C2L_Login_NoticeSystem {
  static constexpr auto ProtocolId = EProtocolId::C2L_LOGIN_NOTICESYSTEM;
};

struct L2C_Login_NoticeSystem {
  static constexpr auto ProtocolId = EProtocolId::L2C_LOGIN_NOTICESYSTEM;
  std::string Text;
};

struct C2L_Login_NoticeActivity {
  static constexpr auto ProtocolId = EProtocolId::C2L_LOGIN_NOTICEACTIVITY;
};

struct L2C_Login_NoticeActivity {
  static constexpr auto ProtocolId = EProtocolId::L2C_LOGIN_NOTICEACTIVITY;
  std::vector<std::string> ListText;
};

struct C2L_Login_UserLogin {
  static constexpr auto ProtocolId = EProtocolId::C2L_LOGIN_USERLOGIN;
  std::string Account;
  std::string Password;
};

struct L2C_Login_UserLogin {
  static constexpr auto ProtocolId = EProtocolId::L2C_LOGIN_USERLOGIN;
  std::int64_t Uuid{};  // the account
  std::int64_t Code{};  // proves it at a game server
  bool NeedAgree{};     // show the terms
  OrderedMap<std::int32_t, CLS_ServerInfo> DictServer;
};

struct C2L_Login_SdkLogin {
  static constexpr auto ProtocolId = EProtocolId::C2L_LOGIN_SDKLOGIN;
  EPlatform Platform{};
  std::vector<std::string> ListArgs;  // the account's id there, its token, its id at the publisher's service
};

struct L2C_Login_SdkLogin {
  static constexpr auto ProtocolId = EProtocolId::L2C_LOGIN_SDKLOGIN;
  EPlatform Platform{};
  std::vector<std::string> ListArgs;
  std::int64_t Uuid{};
  std::int64_t Code{};
  bool NeedAgree{};
  OrderedMap<std::int32_t, CLS_ServerInfo> DictServer;
};

struct CLS_LoginStateInfo {
  std::int32_t Uid{};  // row of the state table
  std::int64_t Population{};
};

// Sent once the connection stands.
struct G2C_Login_Connect {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_CONNECT;
};

struct C2G_Login_PlayerLogin {
  static constexpr auto ProtocolId = EProtocolId::C2G_LOGIN_PLAYERLOGIN;
  std::int64_t Uuid{};
  std::int64_t Code{};
};

struct G2C_Login_PlayerLogin {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_PLAYERLOGIN;
};

struct C2G_Login_PlayerCreate {
  static constexpr auto ProtocolId = EProtocolId::C2G_LOGIN_PLAYERCREATE;
  std::string Name;
  std::int32_t Head{};
  std::int32_t CountryId{};  // 0: the server chooses
};

struct G2C_Login_PlayerCreate {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_PLAYERCREATE;
  std::int32_t CountryId{};
  std::int32_t StateId{};
};

// Another connection has taken over this player.
struct G2C_Login_Replaced {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_REPLACED;
};

struct G2C_Login_Ban {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_BAN;
};

struct C2G_Login_ListState {
  static constexpr auto ProtocolId = EProtocolId::C2G_LOGIN_LISTSTATE;
};

struct G2C_Login_ListState {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_LISTSTATE;
  std::vector<CLS_LoginStateInfo> ListState;
};

struct C2G_Login_CheckName {
  static constexpr auto ProtocolId = EProtocolId::C2G_LOGIN_CHECKNAME;
  std::string Name;
};

struct G2C_Login_CheckName {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_CHECKNAME;
};

struct C2G_Login_PuidLogin {
  static constexpr auto ProtocolId = EProtocolId::C2G_LOGIN_PUIDLOGIN;
};

struct G2C_Login_PuidLogin {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_PUIDLOGIN;
};

// The server is about to shut down.
struct G2C_Login_ServerExit {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_SERVEREXIT;
};

struct C2G_Login_PlayerDelete {
  static constexpr auto ProtocolId = EProtocolId::C2G_LOGIN_PLAYERDELETE;
};

struct G2C_Login_PlayerDelete {
  static constexpr auto ProtocolId = EProtocolId::G2C_LOGIN_PLAYERDELETE;
};
