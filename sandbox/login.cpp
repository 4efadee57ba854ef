// A client logs in at the login server first, then at the game server. The login server creates the account at the first login.
#include "protocol/core/Login.h"

#include <openssl/evp.h>

#include <algorithm>

#include "answers.h"
#include "clans.h"
#include "constants.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "engine/digest.h"
#include "engine/utf8.h"
#include "exile.h"
#include "names.h"
#include "tables.h"

void checkName(const World& world, const std::string& name) {
  const auto letters = int(utf8::decode(name).size());
  if (letters < number(EGlobalId::昵称长度最小) || utf8::isBlank(name)) refuse(EProtocolResult::名字长度太短);
  if (letters > number(EGlobalId::昵称长度最大)) refuse(EProtocolResult::名字长度太长);
  for (const auto& [id, player] : world.players)
    if (player->base.Name == name) refuse(EProtocolResult::名字已经被使用);
}

namespace {

struct Account {
  std::int64_t Uuid{};
  std::int64_t Code{};  // proves to the game server that the client has logged in; changes with each login
  std::string Salt, Password;
};

struct Accounts {
  OrderedMap<std::string, Account> ByName;  // keyed by "platform:name", for example "0:liu"
};

std::string digestOf(const std::string& password, const std::string& salt) {
  std::string key(32, '\0');
  PKCS5_PBKDF2_HMAC(password.data(), int(password.size()), reinterpret_cast<const unsigned char*>(salt.data()), int(salt.size()),
                    100'000, EVP_sha256(), int(key.size()), reinterpret_cast<unsigned char*>(key.data()));
  return digest::hex(key);
}

Account& accountOf(World& world, EPlatform platform, const std::string& name) {
  auto& all = world.of<Accounts>().ByName;
  auto& account = all[std::to_string(int(platform)) + ":" + name];
  if (!account.Uuid) account.Uuid = 1000 + std::int64_t(all.size());
  return account;
}

std::int64_t newCode() {
  std::int64_t code;
  std::memcpy(&code, digest::randomBytes(sizeof code).data(), sizeof code);
  return code;
}

// Returns the id of the account's player on a game server. On the first server, it is the account's id.
std::int64_t lordOf(std::int64_t account, std::int32_t server) { return account + (server - 1) * 1'000'000; }

// Returns the answer to a login. It lists all game servers of the table. The first one is recommended.
template <class Reply>
Reply admit(const World& world, Account& account) {
  Reply reply;
  reply.Uuid = account.Uuid;
  reply.Code = account.Code = newCode();
  for (const auto& row : table<ConfigServerGame>()) {
    auto& server = reply.DictServer[row.Id] = {.ConfigId = row.Id, .ServerArea = "ServerArea_1", .ServerName = row.ServerName};
    const auto port = world.gamePorts.find(row.Id);
    if (port == world.gamePorts.end()) continue;  // this server is closed
    server.ServerIp = "127.0.0.1";
    server.ServerPort = port->second;
    server.ServerState = EServerState::开启;
    server.Recommend = server.NewSever = row.Id == 1;
    if (const auto* lord = world.find(lordOf(account.Uuid, row.Id))) {
      server.PlayerName = lord->base.Name;
      server.PlayerLevel = lord->base.Level;
    }
  }
  return reply;
}

std::int64_t populationOf(const World& world, const ConfigState& state) {
  return std::ranges::count_if(world.players, [&](const auto& entry) { return entry.second->base.StateIdPersonal == state.Id; });
}

// Returns the home state (a region of the world map) for a new player: the state with the fewest players. If `country` isn't 0,
// only considers states of this country.
ConfigState homeIn(const World& world, std::int32_t country) {
  auto states = table<ConfigState>();
  std::erase_if(states, [&](const ConfigState& state) { return country != 0 && state.Country != country; });
  if (states.empty()) refuse(EProtocolResult::配置ID错误);
  return *std::ranges::min_element(states, {}, [&](const ConfigState& state) { return populationOf(world, state); });
}

void enter(Client& client, Player& player) {
  if (player.client && player.client != &client) {
    player.client->tell(G2C_Login_Replaced{});
    player.client->close();
  }
  client.player = &player;
  player.client = &client;
  if (const auto refundBattle = std::exchange(player.refundBattle, {})) refundBattle();
}

const Answers login{
    answer([](Client&, const C2L_Login_NoticeSystem&) {
      return L2C_Login_NoticeSystem{.Text = "欢迎！\\n这里的一切都只在您自己的电脑上。"};
    }),

    answer([](Client& client, const C2L_Login_UserLogin& request) {
      if (utf8::isBlank(request.Account)) refuse(EProtocolResult::账号长度不符);
      auto& account = accountOf(client.world, EPlatform::默认, request.Account);
      if (account.Salt.empty()) {
        account.Salt = digest::uniqueId();
        account.Password = digestOf(request.Password, account.Salt);
      }
      if (digestOf(request.Password, account.Salt) != account.Password) refuse(EProtocolResult::密码错误);
      return admit<L2C_Login_UserLogin>(client.world, account);
    }),

    // Login with an account of another platform. The server can't verify such an account, so it trusts the client.
    answer([](Client& client, const C2L_Login_SdkLogin& request) {
      if (request.ListArgs.empty() || request.ListArgs[0].empty()) refuse(EProtocolResult::错误的平台参数);
      auto& account = accountOf(client.world, request.Platform, request.ListArgs[0]);
      auto reply = admit<L2C_Login_SdkLogin>(client.world, account);
      reply.Platform = request.Platform;
      reply.ListArgs = request.ListArgs;
      return reply;
    }),

    answer([](Client& client, const C2G_Login_PlayerLogin& request) {
      const auto& accounts = client.world.of<Accounts>().ByName;
      const auto knows = [&](const auto& entry) {
        return entry.second.Uuid == request.Uuid && entry.second.Code == request.Code;
      };
      if (std::ranges::none_of(accounts, knows)) refuse(EProtocolResult::验证错误请重新登陆);
      client.lord = lordOf(request.Uuid, client.server);
      Player* player = client.world.find(client.lord);
      if (!player) refuse(EProtocolResult::无玩家数据请创建角色);
      enter(client, *player);
      if (std::exchange(player->session, request.Code) != request.Code)
        for (const auto call : NewSession::all()) call(*player);
      return G2C_Login_PlayerLogin{};
    }),

    answer([](Client& client, const C2G_Login_CheckName& request) {
      checkName(client.world, request.Name);
      return G2C_Login_CheckName{};
    }),

    answer([](Client& client, const C2G_Login_ListState&) {
      G2C_Login_ListState reply;
      for (const auto& state : table<ConfigState>())
        reply.ListState.push_back({.Uid = state.Id, .Population = populationOf(client.world, state)});
      // Puts the state (a region of the world map) with the fewest players first, because the client doesn't offer a random
      // country if the first state is full.
      std::ranges::stable_sort(reply.ListState, {}, &CLS_LoginStateInfo::Population);
      return reply;
    }),

    answer([](Client& client, const C2G_Login_PlayerCreate& request) {
      if (!client.lord) refuse(EProtocolResult::验证错误请重新登陆);
      if (client.world.find(client.lord)) refuse(EProtocolResult::玩家已经被注册);
      checkName(client.world, request.Name);
      const auto home = homeIn(client.world, request.CountryId);
      auto& player = client.world.create(client.lord);
      player.misc.ServerConfigId = client.server;
      player.base.Name = request.Name;
      player.base.HeadIndex = request.Head;
      player.base.StateId = player.base.StateIdPersonal = home.Id;
      // The screen for choosing a country promises this gift to players who let the server choose.
      if (request.CountryId == 0) player.gain({.Type = EAwardType::元宝, .Count = 100});
      enter(client, player);
      return G2C_Login_PlayerCreate{.CountryId = home.Country, .StateId = home.Id};
    }),

    answer([](Client& client, const C2G_Login_PlayerDelete&) {
      auto& player = answers::as<Player>(client);
      if (player.base.GuildUid) clans::dismiss(player, EGameLogType::脱离势力);
      exile::refreshHome(player);
      client.player = nullptr;
      client.world.remove(player);
      return G2C_Login_PlayerDelete{};
    }),
};

}  // namespace
