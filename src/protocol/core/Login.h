#pragma once
// Login in two steps. The login server checks the account and returns a code and the list of game servers. A game server accepts
// that code and logs in the player.
#include "protocol/message.h"

enum class EPlatform {
  默认 = 0,
  Channel1 = 1,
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
  std::string PlayerName;  // empty if the account has no game character on this server
  std::int32_t PlayerLevel{};
  std::string ServerArea;       // servers with the same ServerArea are listed together
  std::string ServerName;       // key of the text that contains the server's name
  std::int32_t ServerStatus{};  // 1: busy
  std::int32_t Recommend{};     // 1: recommended
  std::int32_t NewSever{};      // 1: new
};

// Sent by the login server when a client has connected.
struct L2C_Login_Connect : EmptyMessage<800> {};

struct C2L_Login_NoticeSystem : EmptyMessage<801> {};

struct L2C_Login_NoticeSystem {
  static constexpr EProtocolId ProtocolId{802};
  std::string Text;
};

struct C2L_Login_NoticeActivity : EmptyMessage<803> {};

struct L2C_Login_NoticeActivity {
  static constexpr EProtocolId ProtocolId{804};
  std::vector<std::string> ListText;
};

struct C2L_Login_UserLogin {
  static constexpr EProtocolId ProtocolId{806};
  std::string Account;
  std::string Password;
};

struct L2C_Login_UserLogin {
  static constexpr EProtocolId ProtocolId{807};
  std::int64_t Uuid{};  // account id
  std::int64_t Code{};  // the client sends this code to the game server to log in
  bool NeedAgree{};     // the player hasn't accepted the terms of use yet; this client ignores the flag
  OrderedMap<std::int32_t, CLS_ServerInfo> DictServer;
};

struct C2L_Login_SdkLogin {
  static constexpr EProtocolId ProtocolId{808};
  EPlatform Platform{};
  // The account id on the platform, and the login token. If Platform is Passport, also the account id at the publisher.
  std::vector<std::string> ListArgs;
};

struct L2C_Login_SdkLogin {
  static constexpr EProtocolId ProtocolId{809};
  EPlatform Platform{};
  std::vector<std::string> ListArgs;
  std::int64_t Uuid{};
  std::int64_t Code{};
  bool NeedAgree{};
  OrderedMap<std::int32_t, CLS_ServerInfo> DictServer;
};

struct CLS_LoginStateInfo {
  std::int32_t Uid{};  // region of the world map (ConfigState::Id)
  std::int64_t Population{};
};

// Sent by the game server when a client has connected.
struct G2C_Login_Connect : EmptyMessage<1000> {};

struct C2G_Login_PlayerLogin {
  static constexpr EProtocolId ProtocolId{1001};
  std::int64_t Uuid{};
  std::int64_t Code{};
};

struct G2C_Login_PlayerLogin : EmptyMessage<1002> {};

struct C2G_Login_PlayerCreate {
  static constexpr EProtocolId ProtocolId{1003};
  std::string Name;
  std::int32_t Head{};
  std::int32_t CountryId{};  // 0: the server chooses a country
};

struct G2C_Login_PlayerCreate {
  static constexpr EProtocolId ProtocolId{1004};
  std::int32_t CountryId{};
  std::int32_t StateId{};
};

// Sent when the player has logged in on another connection, which replaces this one.
struct G2C_Login_Replaced : EmptyMessage<1005> {};

struct G2C_Login_Ban : EmptyMessage<1006> {};

struct C2G_Login_ListState : EmptyMessage<1008> {};

struct G2C_Login_ListState {
  static constexpr EProtocolId ProtocolId{1009};
  std::vector<CLS_LoginStateInfo> ListState;
};

struct C2G_Login_CheckName {
  static constexpr EProtocolId ProtocolId{1010};
  std::string Name;
};

struct G2C_Login_CheckName : EmptyMessage<1011> {};

struct C2G_Login_PuidLogin : EmptyMessage<1012> {};

struct G2C_Login_PuidLogin : EmptyMessage<1013> {};

// Sent when the server is about to shut down.
struct G2C_Login_ServerExit : EmptyMessage<1014> {};

struct C2G_Login_PlayerDelete : EmptyMessage<1015> {};

struct G2C_Login_PlayerDelete : EmptyMessage<1016> {};
