#pragma once
// The stand-in servers, as a program that runs beside this one and ends with it. The client finds them as it would find the
// real ones: through the resource server. Whoever comes to the same data later plays with the servers of the first: two couldn't
// keep one world.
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
  int lock_ = -1;     // holds where the servers are
  int process_ = -1;  // none where they are another's
  int input_ = -1;  // open as long as the servers are wanted
  int output_ = -1;

  std::string start(const std::filesystem::path& data, const std::filesystem::path& package);
};
