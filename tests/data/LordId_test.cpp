// Tests to which lord a stored record belongs.
#include "data/LordId.h"

#include <nlohmann/json.hpp>

#include "app_fixture.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerServer.h"

namespace {

using LordIds = WithApp;

TEST_F(LordIds, ARecordBelongsToOneLordUnlessItsServerIsUnknown) {
  UserDataManagerServer::SetUserUUID(7);
  auto& login = TVCharacterDataPro::Instance();
  // Only servers 1 and 2 are known. A record that names another server, or none, is judged by its
  // player alone, so player 7 on server 3 matches and player 8 doesn't.
  login.listedServers = {1, 2};
  login.GameServerConfigId = 1;
  const auto isCurrent = [](const char* record) { return nlohmann::json::parse(record).get<LordId>().isCurrent(); };
  EXPECT_TRUE(isCurrent(R"({"player": 7, "server": 1})"));
  EXPECT_FALSE(isCurrent(R"({"player": 7, "server": 2})"));
  EXPECT_FALSE(isCurrent(R"({"player": 8, "server": 1})"));
  EXPECT_TRUE(isCurrent(R"({"player": 7})")) << "older versions didn't store the server";
  EXPECT_TRUE(isCurrent(R"({"player": 7, "server": 3})")) << "server 3 no longer exists";
  EXPECT_FALSE(isCurrent(R"({"player": 8, "server": 3})"));

  // The record is taken while server 1 is selected and has to keep that server, so it stops
  // matching once the login switches to server 2.
  const nlohmann::json record = LordId::current();
  EXPECT_TRUE(record.get<LordId>().isCurrent());
  login.GameServerConfigId = 2;
  EXPECT_FALSE(record.get<LordId>().isCurrent());
}

}  // namespace
