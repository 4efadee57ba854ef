// Tests the handlers for the player's profile, and for the flags that the server stores for the client.
#include "handlers/Profile.h"

#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "handlers_fixture.h"
#include "protocol/core/player_flags.h"
#include "tables_fixture.h"

namespace {

class Profile : public WithHandlers {
protected:
  Profile() { UserDataManagerServer::SetUserInfoMisc({}); }
};

TEST_F(Profile, AFlagChangesOnlyAfterTheServersAnswer) {
  GameMsgHandler::Send_ModifyFlag(EUserInfoMiscFlag::地图收藏, 5012, 1);
  EXPECT_EQ(UserDataManagerClient::GetFlagValue(EUserInfoMiscFlag::地图收藏, 5012), 0);
  receive(G2C_Info_ChangeFlagClient{.FlagKey = 15012, .FlagValue = 1});
  EXPECT_EQ(UserDataManagerClient::GetFlagValue(EUserInfoMiscFlag::地图收藏, 5012), 1);
  EXPECT_EQ(events.back(), "UI_G2C_City_Mask");
}

TEST_F(Profile, AStoryPlaysOnce) {
  giveTable("ConfigStory", R"(["701"] = {Id = 701})");
  EXPECT_TRUE(GameMsgHandler::PlayStoryLine(7, {}, true));
  EXPECT_FALSE(GameMsgHandler::PlayStoryLine(8, {}, true));  // story 8 has no text, but is marked as played
  EXPECT_EQ(sent.size(), 2u);
  receive(G2C_Info_ChangeFlagClient{.FlagKey = 50007, .FlagValue = 1});
  EXPECT_FALSE(GameMsgHandler::PlayStoryLine(7, {}, true));
  EXPECT_EQ(sent.size(), 2u);
}

}  // namespace
