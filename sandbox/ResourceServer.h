#pragma once
// The stand-in for the server that tells each version of the client whether it may run, and brings it newer content: that of
// a packed folder, whose version counts.
#include <filesystem>
#include <memory>
#include <string>

class LocalHttp;

class ResourceServer {
public:
  struct Settings {
    std::filesystem::path package;
    int port = 0;       // 0: any free one
    int loginPort = 0;  // of the login server that it names
    std::string state = "open";
  };
  explicit ResourceServer(const Settings& settings);
  ~ResourceServer();

  std::string url() const;

private:
  std::unique_ptr<LocalHttp> http_;
};
