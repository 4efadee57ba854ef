/*
 * Plays an update that is cut off, then one that completes, then scripts that use the result, all
 * in one client whose data folder carries each run's outcome into the next, so the order of the
 * plays matters.
 */
#include "client.h"

namespace {

TEST(Play, AnInterruptedUpdateIsInstalledAtTheNextStart) {
  PlayedClient client("update");
  const auto update = "--package '" + (std::filesystem::canonical("/proc/self/exe").parent_path() / "update").string() + "'";
  EXPECT_TRUE(client.play("update_cut_off.lua", update));
  EXPECT_FALSE(std::filesystem::exists(client.data / "AssetBundles/dep.all"));
  EXPECT_TRUE(client.play("update.lua", update));
  EXPECT_TRUE(std::filesystem::exists(client.data / "AssetBundles/dep.all"));
  EXPECT_TRUE(client.play("road/first_road.lua", update));
  EXPECT_TRUE(client.play("hotfixed.lua", update));
  client.environment = "PASSING=1";  // the update's hotfixes then only call the original functions
  EXPECT_TRUE(client.play("battle.lua", update));
}

}  // namespace
