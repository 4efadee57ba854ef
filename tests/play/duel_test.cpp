// Tests battles between the players of two clients, which use the same servers.
#include <csignal>
#include <cstdio>
#include <future>
#include <sstream>
#include <tuple>

#include "client.h"

namespace {

class SharedServers {
public:
  SharedServers(const std::filesystem::path& data, const std::string& fault)
      : output_(popen(fmt::format("echo $$; exec env LATENCY=${{LATENCY:-40}} timeout --foreground 900 '{}' --data '{}' --login "
                                  "0 --game 0 --resources 0 {} 2>'{}/log'",
                                  PlayedClient::program("sandbox"), data.string(),
                                  fault.empty() ? "" : fmt::format("--fault '{}'", fault), data.string())
                          .c_str(),
                      "r")) {
    char resources[200], chat[200];
    if (std::fscanf(output_, "%d %199s %199s", &process_, resources, chat) != 3) throw std::runtime_error("no servers");
    options = fmt::format("--set ResourceServer={} --set ChatServer={}", resources, chat);
  }
  ~SharedServers() {
    kill(process_, SIGTERM);
    pclose(output_);
  }

  std::string options;

private:
  std::FILE* output_;
  pid_t process_ = 0;
};

class TwoLords : public testing::Test {
protected:
  void SetUp() override {
    ASSERT_TRUE(first.createLord());
    std::filesystem::create_directories(second.data);
    std::filesystem::create_directory_symlink(first.data / "servers", second.data / "servers");
    ASSERT_TRUE(second.createLord("LORD_ACCOUNT=sunquan LORD_NAME=孙尚香"));
  }

  // Runs the script in both clients at the same time. `fault` is a fault that the servers simulate (sandbox/Fault.h).
  void play(const std::string& script, const std::string& fault = "") {
    const SharedServers servers(first.data / "servers", fault);
    playOn(servers.options, script);
  }

  void playOn(const std::string& servers, const std::string& script) {
    for (const auto& [lord, other, name] : {std::tuple(&first, &second, "first"), {&second, &first, "second"}}) {
      lord->servers = servers;
      lord->environment = fmt::format("LORD={} OWN_DATA='{}' OTHER_DATA='{}'", name, lord->data.string(), other->data.string());
    }
    auto meanwhile = std::async(std::launch::async, [&] { return second.play(script); });
    EXPECT_TRUE(first.play(script));
    EXPECT_TRUE(meanwhile.get());
  }

  // Checks that one player has won, and that both clients show the same result.
  void expectOneBattle() const {
    const auto resultOf = [](const PlayedClient& lord) {
      std::string outcome, own, enemy;
      std::ifstream(lord.data / "outcome") >> outcome >> own >> enemy;
      return std::tuple(outcome, own, enemy);
    };
    const auto [outcome, own, enemy] = resultOf(first);
    EXPECT_FALSE(enemy.empty());
    EXPECT_EQ(resultOf(second), std::tuple(outcome == "won" ? "lost" : "won", enemy, own));
  }

  PlayedClient first{"duel-first"}, second{"duel-second"};
};

TEST_F(TwoLords, FightADuelAndOneWins) {
  play("duel.lua");
  expectOneBattle();
  const auto armiesOf = [](const PlayedClient& lord) {
    std::ostringstream armies;
    armies << std::ifstream(lord.data / "armies").rdbuf();
    return armies.str();
  };
  EXPECT_FALSE(armiesOf(first).empty());
  EXPECT_EQ(armiesOf(first), armiesOf(second));
}

TEST_F(TwoLords, ServersRunUntilTheLastClientEnds) { playOn("--sandbox", "left_behind.lua"); }

// In match_siege.lua, one player leaves before the battle. In the other scripts, one player loses the connection.
TEST_F(TwoLords, BattlesContinueIfOnePlayerLosesTheConnection) {
  play("match_siege.lua");
  play("match_royal.lua", "drop G2C_KING_NOTIFYMATCHINGKING");
  play("match_county.lua", "drop G2C_BATTLE_FORWARDDATA");
  expectOneBattle();
}

}  // namespace
