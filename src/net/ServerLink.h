#pragma once
// A TCP connection to a server, carried by a thread in the background. It owns its socket, what waits to be sent and what has
// been received: an operation that ends late touches nobody else's. All that stands here is called on the main thread.
#include <cstddef>
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "protocol/NetBitStream.h"

class ServerLink {
public:
  static constexpr std::int32_t longestBody = 409'596;

  // Begins to connect. Throws where the address isn't a number such as 127.0.0.1, or the port none.
  ServerLink(const std::string& ip, int port);
  ~ServerLink();  // what still waits to be sent is dropped

  void send(NetBitStream frame);  // once it is connected

  // Takes over what has happened until now; what comes later waits for the next call.
  void poll();
  bool connected() const { return state_ == State::Connected; }
  std::optional<std::vector<std::byte>> next();  // the next body received
  bool ended() const { return state_ == State::Ended; }
  const std::string& reason() const { return reason_; }  // why it ended

private:
  enum class State { Connecting, Connected, Ended };
  struct Socket;

  std::shared_ptr<Socket> socket_;  // the thread's side
  State state_ = State::Connecting;
  std::string reason_;
  std::vector<std::byte> received_;
  std::size_t read_ = 0;

  void end(std::string reason);
};
