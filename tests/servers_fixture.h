#pragma once
// Runs the stand-in servers on their own thread, with new data for each test.
#include <asio.hpp>
#include <chrono>
#include <thread>
#include <utility>

#include "../sandbox/Server.h"
#include "app_fixture.h"

// A socket that reserves a free port but doesn't listen. The servers can use the port, and no other process can take it while
// they are stopped.
struct ReservedPort {
  asio::io_context io;
  asio::ip::tcp::acceptor socket{io, asio::ip::tcp::v4()};

  ReservedPort() {
    socket.set_option(asio::socket_base::reuse_address(true));
    socket.bind({asio::ip::address_v4::loopback(), 0});
  }
  int number() const { return socket.local_endpoint().port(); }
};

class WithServers : public WithApp {
protected:
  ~WithServers() override { endServers(); }

  void endServers() {
    if (!thread.joinable()) return;
    servers->stop();
    thread.join();
    servers.reset();
  }
  void restartServers() {
    endServers();
    servers = std::make_unique<Server>(Server::Settings{folder / "servers", loginPort.number(), gamePort.number()});
    thread = std::thread([this] { servers->run(); });
  }

  // Runs frames in real time until the condition is true. Returns false if that takes too long.
  template <class Condition>
  static bool until(Condition condition, std::chrono::milliseconds longest = std::chrono::seconds(5)) {
    auto last = std::chrono::steady_clock::now();
    const auto end = last + longest;
    while (!condition()) {
      const auto now = std::chrono::steady_clock::now();
      if (now > end) return false;
      engine().step(std::chrono::duration<double>(now - std::exchange(last, now)).count());
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    return true;
  }

  const ReservedPort loginPort, gamePort;
  std::unique_ptr<Server> servers;
  std::thread thread;

private:
  const bool begun = (restartServers(), true);
};
