#pragma once
// The stand-in for the publisher's services: accounts, terms, push tokens, and payments in play money. It is one server for all
// of them: the host that is meant stands at the head of the path.
#include <filesystem>
#include <memory>
#include <string>

class PublisherServer {
public:
  explicit PublisherServer(std::filesystem::path memory);  // a file for accounts and orders
  ~PublisherServer();

  std::string url() const;

private:
  struct State;
  std::unique_ptr<State> state_;
};
