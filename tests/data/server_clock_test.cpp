/*
 * Runs simulated frames and checks how far the server clock moves, when it asks for a new ping and
 * which answers may set it. The first fixture swaps the request for a counter, so pings are
 * counted and the tests set the time themselves; the second passes answers through the message
 * handlers.
 */
#include "data/server_clock.h"

#include "engine/real_time.h"
#include "handlers/ServerTime.h"
#include "handlers_fixture.h"
#include "protocol/core/Base.h"

namespace {

using namespace UIDataManager;

class ServerClock : public WithApp {
protected:
  ServerClock() {
    requestServerTime = [this] { ++pings; };
  }
  ~ServerClock() override { requestServerTime = {}; }

  const DateTime noon{2026, 5, 1, 12};
  int pings = 0;
};

TEST_F(ServerClock, ContinuesBetweenPingsEvenWhileABattleIsPaused) {
  SetServerTime(noon);
  frames(5, 0.5);
  EXPECT_EQ(ServerDateTime(), noon.AddMilliseconds(2500));

  // Real time drives the clock: 60 s at scale 0 still count, so 2500 + 60000 = 62500 ms.
  engine().timeScale = 0;
  frames(60, 1);
  EXPECT_EQ(ServerDateTime(), noon.AddMilliseconds(62500));

  engine().timeScale = 1;
  SendPing();
  frames(2, 0.5);
  EXPECT_EQ(ServerDateTime(), noon.AddMilliseconds(63500)) << "the clock never goes back while it waits for an answer";
}

TEST_F(ServerClock, PingsAMinuteAfterTheLastPingOrConnection) {
  ResetPing();
  frames(30, 1);
  ResetPing();
  // 89 s have passed since the first reset, but only 59 since the second, which is the one that
  // counts.
  frames(59, 1);
  EXPECT_EQ(pings, 0);
  frames(2, 1);
  EXPECT_EQ(pings, 1);
  frames(61, 1);
  EXPECT_EQ(pings, 2);
}

class ServerClockAfterSleep : public WithHandlers {};

TEST_F(ServerClockAfterSleep, AnAnswerFromBeforeTheSleepDoesntSetTheClockBack) {
  const DateTime noon{2026, 5, 1, 12};
  receive(All_Base_Ping{.ServerTime = noon});
  GameMsgHandler::SendSeverTime();
  sleptFor(600);
  // The first answer after the sleep leaves the clock at noon + 600 s; the next one is accepted
  // although it moves the time back.
  receive(All_Base_Ping{.ServerTime = noon});
  EXPECT_EQ(ServerDateTime(), noon.AddSeconds(600));
  receive(All_Base_Ping{.ServerTime = noon});
  EXPECT_EQ(ServerDateTime(), noon);
}

}  // namespace
