#pragma once
// A TCP connection to a server. A background thread sends and receives. Call all public functions on the main thread.
#include <cstddef>
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "protocol/NetBitStream.h"

class ServerLink {
public:
  static constexpr std::int32_t longestBody = 2'000'000;  // the data of a player with 3500 pieces of equipment have 410,000 bytes

  // Starts to connect. The address must be numeric, such as 127.0.0.1. Throws if the address or the port is invalid.
  ServerLink(const std::string& ip, int port);
  ~ServerLink();  // drops messages that aren't sent yet

  void send(NetBitStream frame);  // queues the message; it is sent as soon as the connection is open

  // Fetches received data and the connection's state from the background thread. Call it once per frame.
  void poll();
  bool connected() const { return state_ == State::Connected; }
  std::optional<std::vector<std::byte>> next();                      // returns the body of the next complete message
  std::size_t partSize() const { return received_.size() - read_; }  // bytes that next() hasn't returned yet
  bool ended() const { return state_ == State::Ended; }
  const std::string& reason() const { return reason_; }  // why the connection ended

private:
  enum class State { Connecting, Connected, Ended };
  struct Socket;

  std::shared_ptr<Socket> socket_;  // shared with the background thread
  State state_ = State::Connecting;
  std::string reason_;
  std::vector<std::byte> received_;
  std::size_t read_ = 0;

  void end(std::string reason);
};
