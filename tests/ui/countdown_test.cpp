/*
 * Tests the countdown Com_Time and the stopwatch Com_SequentialTimer by running frames of a chosen
 * length and reading the displayed text. Both widgets live on the empty page of WithScreen. The
 * countdown rounds up to whole seconds and the stopwatch rounds down, which explains the expected
 * texts after fractions of a second.
 */
#include "app/AppMain.h"
#include "data/server_clock.h"
#include "engine/real_time.h"
#include "screen_fixture.h"
#include "ui/Com_SequentialTimer.h"
#include "ui/Com_Time.h"

namespace {

class Countdown : public WithScreen {
protected:
  Com_Time& time = manager.createUI<Com_Time>(page);
  int ended = 0;

  static std::string shownBy(const UIBase& widget) { return part<ui::Text>(widget, "Txt_time").text(); }
};

// Hours don't wrap at 24 if the format has no days: 108000 seconds are "30:00:00". Without
// showZero, leading units of zero are dropped, so 125 seconds become "02:05", but the seconds
// remain even for 0.
TEST_F(Countdown, FormatsTime) {
  using enum TimeState;
  struct Case {
    std::int64_t seconds;
    TimeState type;
    bool showZero;
    const char* text;
  };
  for (const auto& [seconds, type, showZero, text] : std::initializer_list<Case>{{3725, HH_MM_SS, true, "01:02:05"},
                                                                                 {125, HH_MM_SS, true, "00:02:05"},
                                                                                 {125, HH_MM_SS, false, "02:05"},
                                                                                 {108000, HH_MM_SS, true, "30:00:00"},
                                                                                 {90061, DD_HH_MM_SS, true, "01:01:01:01"},
                                                                                 {0, HH_MM_SS, false, "00"},
                                                                                 {5, DD_HH_MM, true, ""}})
    EXPECT_EQ(Com_Time::format(seconds, type, showZero, false), text);
}

// The time is limited to 2147483647 seconds, the largest 32-bit integer: 24855 days, 3 hours, 14
// minutes and 7 seconds.
TEST_F(Countdown, LimitsHugeTimes) {
  time.SetTime(1e12, {.type = TimeState::DD_HH_MM_SS});
  frames(1, 0.01);
  EXPECT_EQ(shownBy(time), "24855:03:14:07");
}

TEST_F(Countdown, DoesNotBlinkWhenItIsSetAgain) {
  time.SetTime(10);
  frames(1, 0.01);
  // like a received message, which is handled after the countdown's update in the same frame
  AppMain::Instance().onUpdate.add(page.scope(), [this] { time.SetTime(9); });
  frames(1, 0.01);
  EXPECT_EQ(shownBy(time), "00:00:09");
}

// The callback replaces itself while it runs. It must be called once for the first countdown, and
// its replacement once for the second.
TEST_F(Countdown, NotifiesOnceAtZeroEvenIfTheCallbackStartsANewCountdown) {
  time.SetTime(5, {.allTime = 10, .rFunc = [&] {
                     ++ended;
                     time.SetTime(3, {.rFunc = [&] { ++ended; }});
                   }});
  frames(1, 0.01);
  EXPECT_EQ(shownBy(time), "00:00:05");
  // After 5.01 seconds the text is already zero, but the callback follows in one of the next
  // frames.
  frames(50, 0.1);
  EXPECT_EQ(shownBy(time), "00:00:00");
  EXPECT_EQ(ended, 0);
  frames(3, 0.1);
  EXPECT_EQ(ended, 1);
  frames(1, 0.1);
  EXPECT_EQ(shownBy(time), "00:00:03");
  frames(60, 0.1);
  EXPECT_EQ(ended, 2);
}

// 60 of the 100 seconds pass without frames. The countdown, the stopwatch and the server's time
// must all include them.
TEST_F(Countdown, ContinuesWhileThePhoneSleeps) {
  time.SetTime(100);
  Com_SequentialTimer::SetSequentialTimer(page, place, true);
  const auto before = UIDataManager::ServerDateTime();
  sleptFor(60);
  frames(1, 0.01);
  EXPECT_EQ(shownBy(time), "00:00:40");
  EXPECT_EQ(shownBy(*place.getBelow<Com_SequentialTimer>()), "00:01:00");
  EXPECT_NEAR((UIDataManager::ServerDateTime() - before).TotalSeconds(), 60, 0.1);
}

TEST_F(Countdown, CanEndEarlyEvenWhileHidden) {
  time.SetTime(100, {.rFunc = [&] { ++ended; }});
  page.SetUIActive(false);
  time.FastTimeEnd();
  frames(5, 0.1);
  EXPECT_EQ(ended, 1);
}

// 3590 seconds are 00:59:50, and 20 frames of 0.5 seconds add the missing 10.
TEST_F(Countdown, CountsUp) {
  time.SetIncreaseTime(3590);
  frames(1, 0);
  EXPECT_EQ(shownBy(time), "00:59:50");
  frames(20, 0.5);
  EXPECT_EQ(shownBy(time), "01:00:00");

  Com_SequentialTimer::SetSequentialTimer(page, place, true);
  frames(130, 0.5);
  auto& stopwatch = *place.getBelow<Com_SequentialTimer>();
  EXPECT_EQ(shownBy(stopwatch), "00:01:05");
  // Passing false stops the stopwatch but keeps its last text. Run() then starts again from zero,
  // so two frames of 0.5 seconds give 00:00:01.
  Com_SequentialTimer::SetSequentialTimer(page, place, false);
  frames(2, 0.5);
  EXPECT_EQ(shownBy(stopwatch), "00:01:05");
  stopwatch.Run();
  frames(2, 0.5);
  EXPECT_EQ(shownBy(stopwatch), "00:00:01");
}

}  // namespace
