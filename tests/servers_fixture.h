#pragma once
// The stand-in servers on a thread of their own, with a fresh world for each test.
#include <thread>

#include "../sandbox/Server.h"
#include "app_fixture.h"

class WithServers : public WithApp {
protected:
  ~WithServers() override { endServers(); }

  void endServers() {
    if (!thread.joinable()) return;
    servers->stop();
    thread.join();
    servers.reset();
  }
  void restartServers(int loginPort = 0, int gamePort = 0) {
    endServers();
    servers = std::make_unique<Server>(Server::Settings{folder / "servers", loginPort, gamePort});
    thread = std::thread([this] { servers->run(); });
  }

  std::unique_ptr<Server> servers;
  std::thread thread;

private:
  const bool begun = (restartServers(), true);
};
