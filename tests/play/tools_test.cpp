// The scenes of the developers' tools.
#include "client.h"

TEST(Play, TheCharacterEditorPlaysSkills) { EXPECT_TRUE(PlayedClient("editor").play("editor.lua", "--scene modelScene")); }
TEST(Play, ATestBattleNeedsNoLord) { EXPECT_TRUE(PlayedClient("test-battle").play("test_battle.lua", "--scene battleTest")); }
