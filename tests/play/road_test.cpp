// Runs the play scripts. Scripts in road/ begin with a new installation and new servers. Scripts in veteran/ begin with a player
// of level 40.
#include <numeric>
#include <vector>

#include "client.h"
#include "project_files.h"

namespace {

std::vector<std::string> scriptsOf(const std::string& folder) {
  std::vector<std::string> names;
  for (const auto& file : projectFiles("tests/play/" + folder, {".lua"})) names.push_back(file.stem());
  return names;
}

class Road : public testing::TestWithParam<std::string> {};

TEST_P(Road, ReachesItsEnd) { EXPECT_TRUE(PlayedClient(GetParam()).play("road/" + GetParam() + ".lua")); }

INSTANTIATE_TEST_SUITE_P(Play, Road, testing::ValuesIn(scriptsOf("road")), [](const auto& road) { return road.param; });

// The scripts use the same data: each continues with the player of the script before it.
TEST(Play, TheSameLordComesBack) {
  const PlayedClient client("city");
  EXPECT_TRUE(client.play("road/first_road.lua"));
  EXPECT_TRUE(client.play("city.lua"));
  EXPECT_TRUE(client.play("belongings.lua"));
  EXPECT_TRUE(client.play("market.lua"));
  EXPECT_TRUE(client.play("social.lua"));
  EXPECT_TRUE(client.play("battle.lua"));
  EXPECT_TRUE(client.play("cut_off.lua"));
  EXPECT_TRUE(client.play("buildings.lua"));
}

TEST(Play, TheStoreEditionLogsInThroughTheAccountPlatform) {
  EXPECT_TRUE(PlayedClient("platform").play("platform.lua", "--set SDKType=Korea --set GetPayType=OneStore"));
}

// Designers have removed things that the player owns, the attachments of his first mail, and his first award for signing in.
TEST(Play, RemovedRowsDontLockAPlayerOut) {
  PlayedClient client("removed");
  ASSERT_TRUE(client.createLord());
  const auto tables = client.data / "tables";
  std::filesystem::copy(std::filesystem::path(SOURCE_DIR) / "content/tables", tables);
  const auto append = [&](const std::string& table, const std::string& code) {
    std::ofstream(tables / (table + ".lua"), std::ios::app) << "\n" << code;
  };
  append("ConfigWarrior", "ConfigWarrior['3009'] = nil  ConfigWarrior['3104'] = nil");
  append("ConfigEquip", "ConfigEquip['21101'] = nil");
  append("ConfigItem", "ConfigItem['65000001'] = nil  ConfigItem['64000001'] = nil");
  append("ConfigSign", "ConfigSign['1'].Award = '21_65000001_5'");
  append("ConfigCity", "ConfigCity['604'] = nil");
  append("ConfigScience", "for id, row in pairs(ConfigScience) do if row.ScienceType == 21 then ConfigScience[id] = nil end end");
  append("ConfigBuilding",
         "for id, row in pairs(ConfigBuilding) do if row.BuildingType == 1202 then ConfigBuilding[id] = nil end end");
  client.environment = "TABLES='" + tables.string() + "'";
  EXPECT_TRUE(client.play("removed.lua"));
}

// Plays three scripts with simulated faults. The program scripts/sweep does this with many more scripts.
class PlayedWithFaults : public testing::TestWithParam<std::pair<std::string, std::string>> {};

TEST_P(PlayedWithFaults, Recovers) {
  const auto& [how, script] = GetParam();
  PlayedClient client(how + script);
  ASSERT_TRUE(client.createLord());
  client.environment = fmt::format("HOW={} SCRIPT='{}/tests/play/veteran/{}.lua'", how, SOURCE_DIR, script);
  EXPECT_TRUE(client.play("sweep.lua"));
}

INSTANTIATE_TEST_SUITE_P(Play, PlayedWithFaults,
                         testing::ValuesIn(std::vector<std::pair<std::string, std::string>>{
                             {"refuse", "clan"}, {"refuse", "country"}, {"drop", "tasks"}}),
                         [](const auto& day) { return day.param.first + "_" + day.param.second; });

// Chooses a display size by the script's name: a usual phone, a wide phone or a tablet.
std::string displayOf(const std::string& script) {
  constexpr const char* sizes[]{"1280x720", "2400x1080", "1024x768"};
  return sizes[std::accumulate(script.begin(), script.end(), 0) % 3];
}

// If the environment variable PASSING is set, the tests below run with an update whose hotfixes only call the original functions.
// The game must behave as before.
std::string update() { return std::getenv("PASSING") ? " --package '" + PlayedClient::program("update") + "'" : ""; }

class Veteran : public testing::TestWithParam<std::string> {};

TEST_P(Veteran, Plays) {
  PlayedClient client(GetParam());
  ASSERT_TRUE(client.createLord());
  EXPECT_TRUE(client.play("veteran/" + GetParam() + ".lua", "--size " + displayOf(GetParam()) + update()));
}

INSTANTIATE_TEST_SUITE_P(Play, Veteran, testing::ValuesIn(scriptsOf("veteran")), [](const auto& play) { return play.param; });

// Plays scripts with servers that send the player's changed data after their answers.
class PlayedWithLatePushes : public testing::TestWithParam<std::string> {};

TEST_P(PlayedWithLatePushes, Plays) {
  PlayedClient client("pushes" + GetParam());
  ASSERT_TRUE(client.createLord("PUSHES=after"));
  EXPECT_TRUE(client.play("veteran/" + GetParam() + ".lua"));
}

INSTANTIATE_TEST_SUITE_P(Play, PlayedWithLatePushes, testing::Values("country", "generals", "offers", "tasks"),
                         [](const auto& play) { return play.param; });

}  // namespace
