#pragma once
// A connection to a client. The rules that answer requests use it to send messages.
#include "protocol/NetBitStream.h"
#include "protocol/message.h"

class Player;
class World;

class Client {
public:
  Client(World& world, std::int32_t server) : world(world), server(server) {}
  virtual ~Client() = default;

  World& world;
  const std::int32_t server;  // id of the connected game server (ConfigServerGame::Id); 0 on other servers
  std::int64_t lord = 0;      // id of the account's player on this server; 0 until the client logs in at the game server
  Player* player = nullptr;   // null while the client isn't in the game

  template <class Message>
  void tell(const Message& message, const MessageHeader& header = {}) {
    write(Codec<Message>::encode(message, header));
  }

  virtual void write(NetBitStream frame) = 0;
  virtual void close() = 0;  // closes the connection after all queued messages have been sent
};
