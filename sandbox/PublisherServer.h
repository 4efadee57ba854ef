#pragma once
// Stand-in for the publisher's services: accounts, terms, push tokens, and payments in play money. One server replaces
// several hosts, so paths such as "/HOST:6100/games/100/accounts" contain the original host.
#include <filesystem>
#include <memory>
#include <string>

class PublisherServer {
public:
  explicit PublisherServer(std::filesystem::path file);  // the file contains accounts and orders
  ~PublisherServer();

  std::string url() const;

private:
  struct State;
  std::unique_ptr<State> state_;
};
