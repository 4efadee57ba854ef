#pragma once
// A connected client, seen from a module.
#include "protocol/NetBitStream.h"
#include "protocol/message.h"

class Player;
class World;

class Client {
public:
  explicit Client(World& world) : world(world) {}
  virtual ~Client() = default;

  World& world;
  std::int64_t account = 0;  // that it has proved to own
  Player* player = nullptr;  // once it has entered the game

  template <class Message>
  void tell(const Message& message, const MessageHeader& header = {}) {
    write(Codec<Message>::encode(message, header));
  }

  virtual void write(NetBitStream frame) = 0;
  virtual void close() = 0;  // once everything told has been sent
};
