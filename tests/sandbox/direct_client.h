#pragma once
// A client that calls the stand-in servers' functions directly, without a connection. It also sets the servers' clock, so a test
// can simulate many days.
#include <gtest/gtest.h>
#include <unistd.h>

#include "../sandbox/answers.h"

class DirectClient : public Client {
public:
  explicit DirectClient(World& world) : Client(world, 1) {
    DateTime::useClock([this] { return now_; });
    player = &world.create(1001);
    player->client = this;
  }
  ~DirectClient() override { DateTime::useClock(nullptr); }

  template <class Request>
  EProtocolResult resultOf(const Request& request, const MessageHeader& header = {}) {
    received_.clear();
    Answers::give(*this, Codec<Request>::encode(request, header).body());
    return decodeHeader(received_.back().body()).Result;
  }

  // Sends a request and returns its answer, or nullopt if the server refuses it.
  template <class Reply, class Request>
  std::optional<Reply> ask(const Request& request, const MessageHeader& header = {}) {
    if (resultOf(request, header) != EProtocolResult::成功) return {};
    return Codec<Reply>::decode(received_.back().body()).body;
  }

  template <class Message>
  bool hasReceived() const {  // true if this message has arrived since the last request
    return std::ranges::any_of(
        received_, [](const NetBitStream& frame) { return decodeHeader(frame.body()).ProtocolId == Message::ProtocolId; });
  }

  void wait(std::int64_t minutes) { now_ += 60'000 * minutes; }
  std::int64_t minute() const { return now_ / 60'000; }

  void write(NetBitStream frame) override { received_.push_back(std::move(frame)); }
  void close() override {}

private:
  std::int64_t now_ = 1'790'064'000'000;  // milliseconds since 1970: 22 September 2026, 8:00 UTC
  std::vector<NetBitStream> received_;
};

class WithWorld : public testing::Test {
protected:
  ~WithWorld() override { std::filesystem::remove_all(folder); }

  const std::filesystem::path folder = std::filesystem::temp_directory_path() / ("world-" + std::to_string(getpid()));
  World world{folder};
};
