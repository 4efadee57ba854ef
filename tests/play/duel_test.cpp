// Two clients in one world fight each other through the fight server.
#include <csignal>
#include <cstdio>
#include <future>
#include <set>

#include "client.h"

namespace {

class SharedServers {
public:
  explicit SharedServers(const std::filesystem::path& data)
      : output_(popen(fmt::format("echo $$; exec timeout 900 {} --data {} --login 0 --game 0 --resources 0 2>{}/log",
                                  PlayedClient::program("sandbox"), data.string(), data.string())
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

std::string outcomeOf(const PlayedClient& lord) {
  std::string word;
  std::ifstream(lord.data / "outcome") >> word;
  return word;
}

TEST(Play, TwoLordsFightADuelAndOneWins) {
  PlayedClient first("duel-first"), second("duel-second");
  ASSERT_TRUE(first.play("road/first_road.lua"));
  std::filesystem::create_directories(second.data);
  std::filesystem::create_directory_symlink(first.data / "servers", second.data / "servers");
  second.environment = "LORD_ACCOUNT=sunquan LORD_NAME=孙尚香";
  ASSERT_TRUE(second.play("road/first_road.lua"));
  for (const int id : {1001, 1002}) first.raiseLord(40, id);

  const SharedServers servers(first.data / "servers");
  for (const auto& [lord, other] : {std::pair(&first, &second), {&second, &first}}) {
    lord->servers = servers.options;
    lord->environment = fmt::format("OWN_DATA={} OTHER_DATA={}", lord->data.string(), other->data.string());
  }
  auto meanwhile = std::async(std::launch::async, [&] { return second.play("duel.lua"); });
  EXPECT_TRUE(first.play("duel.lua"));
  EXPECT_TRUE(meanwhile.get());
  EXPECT_EQ((std::set{outcomeOf(first), outcomeOf(second)}), (std::set<std::string>{"won", "lost"}));
}

}  // namespace
