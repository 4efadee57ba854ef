#pragma once
// Stand-in for the resource server. Tells clients whether their version may still run, and sends them updates.
#include <filesystem>
#include <memory>
#include <string>

class LocalHttp;

class ResourceServer {
public:
  struct Settings {
    std::filesystem::path package;
    int port = 0;       // 0: any free port
    int loginPort = 0;  // port of the login server that clients connect to
    std::string state = "open";
  };
  explicit ResourceServer(const Settings& settings);
  ~ResourceServer();

  std::string url() const;

private:
  std::unique_ptr<LocalHttp> http_;
};
