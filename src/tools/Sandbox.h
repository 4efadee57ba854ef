#pragma once
// The stand-in servers, as a program that runs beside this one. The client finds them as it would find the real ones: through
// the resource server. Whoever comes to the same data later plays with the same servers, since two couldn't keep one world.
// They go with the last client.
#include <filesystem>
#include <string>

class Sandbox {
public:
  // `package`: the content that the resource server offers; empty: what this client has.
  explicit Sandbox(const std::filesystem::path& data, const std::filesystem::path& package = {});
  ~Sandbox();
  Sandbox(const Sandbox&) = delete;
  Sandbox& operator=(const Sandbox&) = delete;

  void misbehave(const std::string& fault);  // from now on; sandbox/Fault.h has them all

private:
  std::filesystem::path data_;
  int present_ = -1;  // a lock that all clients of this data share
  int input_ = -1;    // open as long as this client wants the servers
  int output_ = -1;   // none where another client has started them

  std::string start(int lock, const std::filesystem::path& package);
};
