#pragma once
// The stand-in for the chat service: accounts, rooms and private messages over HTTP. Lords whom nobody plays answer, too.
#include <filesystem>
#include <memory>
#include <string>

class ChatServer {
public:
  explicit ChatServer(std::filesystem::path memory);  // a file for what was said in private
  ~ChatServer();

  std::string url() const;

private:
  struct State;
  std::unique_ptr<State> state_;
};
