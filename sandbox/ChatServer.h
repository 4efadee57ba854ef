#pragma once
// Stand-in for the chat service: accounts, chat rooms and private messages over HTTP. Simulated players reply, too.
#include <filesystem>
#include <memory>
#include <string>

class ChatServer {
public:
  explicit ChatServer(std::filesystem::path file);  // the file contains accounts and private messages
  ~ChatServer();

  std::string url() const;

private:
  struct State;
  std::unique_ptr<State> state_;
};
