/*
 * Sends the same event three times and expects a report only once the mode is Release and the SDK
 * type is Korea.
 */
#include "sdk/AttributionSDK.h"

#include "app_fixture.h"
#include "engine/device.h"

namespace {

using Attribution = WithApp;

TEST_F(Attribution, ReceivesEventsOnlyFromStoreReleases) {
  std::string reported;
  device().provide("TrackRichEvent", [&](const std::string& event) { return reported += event; });
  const auto reach = [] {
    MainManager::Attribution().TrackRichEvent("af_level_5_achieved", {{"old_level", "4"}, {"new_level", "5"}});
  };
  reach();
  AppMain::mode = AppMode::Release;
  reach();
  EXPECT_EQ(reported, "");
  AppMain::Instance().SDKType = ESDKType::Korea;
  reach();
  // The values come out sorted by key, not as passed.
  EXPECT_EQ(reported, R"({"name":"af_level_5_achieved","values":{"new_level":"5","old_level":"4"}})");
}

}  // namespace
