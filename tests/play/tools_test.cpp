// Tests the developers' tools.
#include "client.h"

TEST(Play, TheCharacterEditorPlaysSkills) { EXPECT_TRUE(PlayedClient("editor").play("editor.lua", "--scene modelScene")); }
TEST(Play, TheWidgetGalleryShowsAllPages) { EXPECT_TRUE(PlayedClient("gallery").play("gallery.lua", "--gallery")); }
TEST(Play, AScriptThatCallsExitEndsTheClientWhichSavesItsSettings) {
  PlayedClient client("exit");
  client.servers = "";  // exit() doesn't wait for servers, which would still save while their folder is deleted
  EXPECT_TRUE(client.play("exit.lua", "--gallery"));
  std::ifstream settings(client.data / "preferences.json");
  EXPECT_TRUE(std::string(std::istreambuf_iterator<char>(settings), {}).contains("changed at the end"));
}
TEST(Play, ATestBattleNeedsNoPlayerAndSavesItsRecord) {
  const PlayedClient client("test-battle");
  EXPECT_TRUE(client.play("test_battle.lua", "--scene battleTest"));
  EXPECT_TRUE(std::filesystem::exists(client.data / "battle_record.txt"));
}
