#pragma once
// The interface through which modules use the connection to a client.
#include "protocol/NetBitStream.h"
#include "protocol/message.h"

class Player;
class World;

class Client {
public:
  explicit Client(World& world) : world(world) {}
  virtual ~Client() = default;

  World& world;
  std::int64_t account = 0;  // id of the account after login, else 0
  Player* player = nullptr;  // null until the client enters the game

  template <class Message>
  void tell(const Message& message, const MessageHeader& header = {}) {
    write(Codec<Message>::encode(message, header));
  }

  virtual void write(NetBitStream frame) = 0;
  virtual void close() = 0;  // sends all waiting messages first
};
