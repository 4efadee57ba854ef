#pragma once
// The stand-in servers, on loopback: a login server and a game server over one world. They can also be told to misbehave.
#include <filesystem>
#include <future>
#include <memory>

#include "Fault.h"

class Server {
public:
  struct Settings {
    std::filesystem::path folder;     // where the world is kept
    int loginPort = 0, gamePort = 0;  // 0: any free one
  };
  explicit Server(const Settings& settings);
  ~Server();

  int loginPort() const;
  int gamePort() const;

  void run();  // until stop()
  // From any thread:
  void stop();
  std::future<void> misbehave(const Fault& fault);  // ready once it holds
  std::future<void> catchUp();                      // after the clock was set: tells at once what has changed

private:
  struct Links;
  std::unique_ptr<Links> links_;
};
