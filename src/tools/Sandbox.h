#pragma once
// Runs the stand-in servers as a separate program. Clients with the same data folder share the servers, because only one program
// can write the files of the game's world. The servers end when the last client ends.
#include <filesystem>
#include <string>

class Sandbox {
public:
  // `package`: folder of the content that the resource server offers; empty: this client's own content.
  explicit Sandbox(const std::filesystem::path& data, const std::filesystem::path& package = {});
  ~Sandbox();
  Sandbox(const Sandbox&) = delete;
  Sandbox& operator=(const Sandbox&) = delete;

  void misbehave(const std::string& fault);  // simulates a fault of the servers; sandbox/Fault.h lists the faults

private:
  std::filesystem::path data_;
  int present_ = -1;  // lock file; each client with this data folder has a shared lock on it
  int input_ = -1;    // pipe to the servers, which end when all clients have closed it
  int output_ = -1;   // pipe from the servers, which answer each fault with one line

  std::string start(int lock, const std::filesystem::path& package);
};
