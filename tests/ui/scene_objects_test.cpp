/*
 * Tests the scene helpers of Util, mostly through a Lua script, because scripts call them by name
 * with Lua tables and 1-based lists. The node tree is passed to the script as the global "top",
 * and C++ then checks what the script has moved.
 */
#include "ui/scene_objects.h"

#include "app_fixture.h"
#include "engine/script/stack.h"
#include "resources/LuaScriptManager.h"

namespace {

using SceneObjects = WithApp;

TEST_F(SceneObjects, AreFoundAndPlacedByScripts) {
  Node& top = scene.addChild("top");
  for (const char* group : {"A", "B"}) top.addChild(group).addChild("Icon");
  top.child("A")->setPosition({5, 0, 0});
  MainManager::Lua().Init();
  auto& scripts = *MainManager::Lua().mLuaEnv;
  script::push(scripts.state(), &top);
  lua_setglobal(scripts.state(), "top");
  // FindGameObjectAllChild lists level by level without the root (A, B, Icon, Icon), so entry 2 is
  // B. Random(0, 1) is 0, because the upper bound of whole numbers is excluded. SetParent also
  // resets A's position from 5 to 0.
  scripts.run(R"(
    local a, b = Util.Child(top, "A"), Util.Peer(Util.Child(top, "A"), "B")
    assert(a and b and a ~= b and not Util.Child(top, "C"))
    assert(Util.FindChildPath(top, "Icon") == "B/Icon" and Util.FindChildPath(top, "A") == "A")
    assert(#Util.FindGameObjectAllChild(top) == 4 and Util.FindGameObjectAllChild(top)[2] == b)
    Util.SetParent(a, b)
    assert(Util.DistanceNoY({x = 0, y = 10, z = 0}, {x = 3, y = -50, z = 4}) == 5)
    assert(#Util.GetLinePoss({x = -5}, {x = 5}, 5) == 5 and Util.GetLinePoss({x = -5}, {x = 5}, 5)[2].x == -2.5)
    assert(Util.Random(0, 1) == 0 and Util.Random(1.5, 1.5) == 1.5)
    assert(Util.StringFormat("{0}-{1}", 3, "x") == "3-x"))");
  EXPECT_EQ(top.children().size(), 1u);
  EXPECT_EQ(top.find("B/A")->position(), glm::vec3(0));
}

// The pivot is the lower left corner, so the middle is 100 + 50 and 0 + 25.
TEST_F(SceneObjects, ReturnTheMiddleOfAWidget) {
  Node& parent = scene.addChild("parent");
  parent.setPosition({100, 0, 0});
  Node& widget = parent.addChild("widget");
  widget.setRect({.pivot = {0, 0}, .sizeDelta = {100, 50}});
  EXPECT_EQ(Util::GetWidgetWorldPoint(widget), glm::vec3(150, 25, 0));
}

}  // namespace
