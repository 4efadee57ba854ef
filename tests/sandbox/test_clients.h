/*
 * Lets tests talk to the servers over a local connection as if each request were a function call.
 * A login yields a code and a list of servers. With these a second connection enters a game
 * server, and the test keeps that client for its requests. Messages are matched by protocol id
 * alone, and those that arrive before the awaited one are dropped, so tests must wait for messages
 * in the order in which they are sent.
 */
#pragma once
// Test clients without a screen. They send requests to the stand-in servers and receive the answers.
#include <chrono>

#include "net/ServerLink.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Login.h"
#include "servers_fixture.h"

class TestClient {
public:
  explicit TestClient(int port) : link("127.0.0.1", port) {}

  // Waits up to 5 seconds for a message of the given type. If none comes, it records a failure and
  // returns an empty reply, so the test continues with default values.
  template <class Reply>
  Received<Reply> await() {
    for (const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(5); std::chrono::steady_clock::now() < end;) {
      link.poll();
      // Reads everything that has arrived before checking whether the link has ended, so an answer
      // sent just before the connection closed is still found.
      while (const auto body = link.next())
        if (decodeHeader(*body).ProtocolId == Reply::ProtocolId) return Codec<Reply>::decode(*body);
      if (link.ended()) break;
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    ADD_FAILURE() << nameOf(Reply::ProtocolId) << " never came; " << link.reason();
    return {};
  }

  template <class Request>
  void send(const Request& request, const MessageHeader& header = {}) {
    link.send(Codec<Request>::encode(request, header));
  }
  // Takes the first message of the reply's type, even if it was sent before this request.
  template <class Reply, class Request>
  Received<Reply> ask(const Request& request) {
    send(request);
    return await<Reply>();
  }

private:
  ServerLink link;
};

class WithTestClients : public WithServers {
protected:
  L2C_Login_UserLogin logIn(const std::string& account, const std::string& password = "secret") {
    TestClient client(servers->loginPort());
    // The server speaks first, so its greeting is awaited before the request.
    client.await<L2C_Login_Connect>();
    return client.ask<L2C_Login_UserLogin>(C2L_Login_UserLogin{account, password}).body;
  }

  // Enters a game server with the id and code from the login. The client is returned even if the
  // result isn't the expected one.
  static std::unique_ptr<TestClient> enter(const L2C_Login_UserLogin& login, EProtocolResult expected = EProtocolResult::成功,
                                           int server = 1) {
    auto client = std::make_unique<TestClient>(login.DictServer.at(server).ServerPort);
    client->await<G2C_Login_Connect>();
    EXPECT_EQ(client->ask<G2C_Login_PlayerLogin>(C2G_Login_PlayerLogin{login.Uuid, login.Code}).header.Result, expected);
    return client;
  }

  // Logs in with a new account and creates a player. The account and the player have the same name.
  std::unique_ptr<TestClient> begin(const std::string& name) {
    // A new account has no player yet, so this refusal is the expected result. The connection
    // stays usable, and the player is created on it.
    auto client = enter(logIn(name), EProtocolResult::无玩家数据请创建角色);
    client->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{name, 0, 0});
    return client;
  }
};
