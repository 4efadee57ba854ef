#pragma once
// Stand-ins for the login server, two game servers and the fight server, on loopback. They share one world and can simulate
// faults. An account has another lord on each game server.
#include <filesystem>
#include <future>
#include <memory>

#include "Fault.h"

class Server {
public:
  struct Settings {
    std::filesystem::path folder;     // World stores its files here
    int loginPort = 0, gamePort = 0;  // 0: any free port
  };
  explicit Server(const Settings& settings);
  ~Server();

  int loginPort() const;
  int gamePort() const;  // port of the first game server

  void run();  // returns after stop()
  // These functions can be called from any thread:
  void stop();
  std::future<void> misbehave(const Fault& fault);  // the future is ready when the fault is active
  std::future<void> catchUp();                      // runs all EverySecond rules now; call it after changing the clock

private:
  struct Links;
  std::unique_ptr<Links> links_;
};
