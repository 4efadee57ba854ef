/*
 * Tests the static helpers of Util: delayed calls and timers, saved settings, texts, times and
 * files. The timer tests hand over callbacks that add a name to `ran` when they run, then let
 * frames pass and compare the names and their order.
 */
#include "app/Util.h"

#include <fstream>

#include "app_fixture.h"

namespace {

class Util_ : public WithApp {
protected:
  std::vector<std::string> ran;
  auto note(std::string what) {
    return [this, what] { ran.push_back(what); };
  }
};

TEST_F(Util_, DelayedCallsEndByTagOrByNumber) {
  Util::DelayCall(1, note("a"), "tag");
  Util::DelayCall(1, note("b"), "tag");
  Util::DelayCall(1, note("c"));
  // Even a negative delay doesn't run the call inside DelayCall. It waits for a frame, but comes
  // before the calls that wait a second.
  Util::DelayCall(-1, note("at once"));
  EXPECT_TRUE(ran.empty());
  const int first = Util::CreateTimer(1, note("first"));
  const int second = Util::CreateTimer(1, note("second"));
  EXPECT_NE(first, second);
  Util::KillTimer("tag");
  Util::KillTimer(first);
  frames(2, 1);
  EXPECT_EQ(ran, (std::vector<std::string>{"at once", "c", "second"}));
}

TEST_F(Util_, ATimersNumberIsReusedOnlyAfterItEnds) {
  const int killed = Util::CreateTimer(1, note("killed"));
  Util::KillTimer(killed);
  // The second kill must do nothing. If it released the number twice, the next two timers could
  // get the same one.
  Util::KillTimer(killed);
  const int again = Util::CreateTimer(1, note("again"));
  EXPECT_EQ(again, killed);
  EXPECT_NE(Util::CreateTimer(1, note("other")), again);
}

TEST_F(Util_, SettingsHaveAPrefix) {
  EXPECT_FALSE(Util::HasKey("EffectSwitchES"));
  Util::SetFloat("EffectSwitchES", 0.5f);
  EXPECT_TRUE(Util::HasKey("EffectSwitchES"));
  EXPECT_EQ(Util::GetFloat("EffectSwitchES"), 0.5f);
  Util::SetBool("PowerSwitch", true);
  EXPECT_TRUE(Util::GetBool("PowerSwitch"));
  EXPECT_EQ(Util::GetKey("PowerSwitch"), "Player00_PowerSwitch");
  // Both types share one stored value, and a 2 doesn't read as true.
  Util::SetInt("PowerSwitch", 2);
  EXPECT_FALSE(Util::GetBool("PowerSwitch"));
  Util::RemoveData("PowerSwitch");
  EXPECT_FALSE(Util::HasKey("PowerSwitch"));
}

TEST_F(Util_, CutsAndReadsTexts) {
  EXPECT_EQ(Util::CutAndReplace("abcdef", 4, "..."), "abcd...");
  EXPECT_EQ(Util::CutAndReplace("三国志", 3, "..."), "三国志");
  EXPECT_EQ(Util::CutAndReplace("三😀国", 2, "..."), "三...");  // the emoji counts as two characters, and isn't cut in half

  // The unit is chosen before rounding, so 1048575 stays in KB and becomes 1024KB. Halves go to
  // the even number: 1.5 and 2.5 both give 2KB.
  const std::pair<double, const char*> sizes[]{{0, "0B"},     {1023, "1023B"},     {1024, "1KB"},    {1536, "2KB"},
                                               {2560, "2KB"}, {1048575, "1024KB"}, {1048576, "1MB"}, {-3.0, "-3B"}};
  for (const auto& [size, text] : sizes) EXPECT_EQ(Util::GetReadableByteSize(size), text);

  // The results are "1001", "1001" and an empty text: what follows the underscore counts, or the
  // whole text if there is none.
  EXPECT_EQ(Util::Uid("s12_1001") + Util::Uid("1001") + Util::Uid("a_"), "10011001");
  EXPECT_TRUE(Util::IsNumber("") && Util::IsNumber("12"));
  EXPECT_FALSE(Util::IsNumber("-1") || Util::IsNumber("12a"));
  EXPECT_EQ(Util::Parse("(1.5, 0, -2)"), glm::vec3(1.5f, 0, -2));
  for (const auto* broken : {"", "(1, 2)", "(1, x, 3)"}) EXPECT_THROW(Util::Parse(broken), std::invalid_argument) << broken;
}

TEST_F(Util_, ConvertsUnixTimes) {
  // 86400 seconds are one day after the start of 1970 in UTC. The hour 8 shows that the result is
  // in the time zone UTC+8.
  EXPECT_EQ(Util::GetTime(86400u), DateTime(1970, 1, 2, 8));
  DateTime::useClock([] { return 1'700'000'000'123; });
  EXPECT_EQ(Util::GetTime(), 1'700'000'000'123);
  // Without an argument GetTime returns milliseconds, with a DateTime it returns whole seconds.
  EXPECT_EQ(Util::GetTime(DateTime::Now()), 1'700'000'000);
  DateTime::useClock(nullptr);
  // This day is a Sunday, so weeks count from Sunday as 0.
  EXPECT_EQ(Util::GetWeek(DateTime(2024, 1, 7)), 0);
}

TEST_F(Util_, ListsAndDigestsFiles) {
  std::filesystem::create_directories(folder / "sub");
  for (const auto* name : {"a.txt", "a.txt.meta", "sub/b.txt"}) std::ofstream(folder / name) << "abc";
  const auto root = folder.generic_string();
  EXPECT_EQ(Util::RecursiveDir(root), (std::vector{root + "/a.txt", root + "/sub/b.txt"}));
  EXPECT_EQ(Util::MD5File(root + "/a.txt"), "900150983cd24fb0d6963f7d28e17f72");
  EXPECT_THROW(Util::MD5File(root + "/missing"), std::runtime_error);
  // MD5File gives all 32 digits in lower case, but MD5String only the middle 16 in upper case.
  EXPECT_EQ(Util::MD5String("abc"), "3CD24FB0D6963F7D");
  EXPECT_FALSE(Util::DecryptScript("no Base64!", ""));
}

}  // namespace
