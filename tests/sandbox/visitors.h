/*
 * Drives the protocol from the client's side. A visitor connects to a local port, sends an encoded
 * request and polls its link until a message with the reply's ID arrives. The fixture chains two
 * connections: the answer to the first login supplies the port, the Uuid and the Code with which
 * the next visitor enters.
 */
#pragma once
// Test clients without a screen. They send requests to the stand-in servers and receive the answers.
#include <chrono>

#include "net/ServerLink.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Login.h"
#include "servers_fixture.h"

class Visitor {
public:
  explicit Visitor(int port) : link("127.0.0.1", port) {}

  template <class Reply>
  Received<Reply> await() {
    for (const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(5); std::chrono::steady_clock::now() < end;) {
      link.poll();
      // Messages with other IDs are dropped, so replies must be awaited in the order in which they
      // arrive.
      while (const auto body = link.next())
        if (decodeHeader(*body).ProtocolId == Reply::ProtocolId) return Codec<Reply>::decode(*body);
      // Checked after the queue is drained, so a reply that arrived before the link ended still
      // counts.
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
  template <class Reply, class Request>
  Received<Reply> ask(const Request& request) {
    send(request);
    return await<Reply>();
  }

private:
  ServerLink link;
};

class WithVisitors : public WithServers {
protected:
  L2C_Login_UserLogin logIn(const std::string& account, const std::string& password = "secret") {
    Visitor visitor(servers->loginPort());
    visitor.await<L2C_Login_Connect>();
    return visitor.ask<L2C_Login_UserLogin>(C2L_Login_UserLogin{account, password}).body;
  }

  static std::unique_ptr<Visitor> enter(const L2C_Login_UserLogin& login, EProtocolResult expected = EProtocolResult::成功) {
    auto visitor = std::make_unique<Visitor>(login.DictServer.at(1).ServerPort);
    visitor->await<G2C_Login_Connect>();
    EXPECT_EQ(visitor->ask<G2C_Login_PlayerLogin>(C2G_Login_PlayerLogin{login.Uuid, login.Code}).header.Result, expected);
    return visitor;
  }

  // Logs in with a new account and creates a player. The account and the player have the same name.
  std::unique_ptr<Visitor> begin(const std::string& name) {
    // A new account has no player yet, so the second server must answer 无玩家数据请创建角色 before one is
    // created.
    auto visitor = enter(logIn(name), EProtocolResult::无玩家数据请创建角色);
    visitor->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{name, 0, 0});
    return visitor;
  }
};
