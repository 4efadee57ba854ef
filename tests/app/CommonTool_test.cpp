/*
 * Checks helpers that store values on nodes, read durations, count days and remove nodes. A
 * missing value or unreadable text must give a default or zero.
 */
#include "app/CommonTool.h"

#include "app_fixture.h"

namespace {

class CommonTool_ : public WithApp {};

TEST_F(CommonTool_, StoresValuesOnANode) {
  Node& node = scene.addChild("row");
  EXPECT_EQ(CommonTool::getTemporary<int>(node, DataIndex::FIVE), 0);
  CommonTool::setTemporary(node, DataIndex::TWO, std::string("x"));
  EXPECT_EQ(CommonTool::getTemporary<std::string>(node, DataIndex::TWO), "x");
  EXPECT_EQ(CommonTool::getTemporary<std::string>(node, DataIndex::ONE), "");
  EXPECT_EQ(CommonTool::getTemporary<int>(node, DataIndex::TWO), 0);  // the stored value has another type
}

TEST_F(CommonTool_, ReadsDurations) {
  // The first case is 86400 + 7200 + 180 + 4 seconds. A lone number means days, and hours above 23
  // or minutes above 59 make the text invalid.
  const std::vector<std::pair<std::string, double>> cases{
      {"1.02:03:04", 93784}, {"-00:01", -60}, {" 2 ", 172800}, {"00:00:00.5", 0.5}, {"23:59:59", 86399}, {"abc", 0},
      {"24:00", 0},          {"1:60", 0},     {"", 0},         {"99999999", 0},
  };
  for (const auto& [text, seconds] : cases) EXPECT_EQ(CommonTool::ToTimeSpan(text), TimeSpan::FromSeconds(seconds)) << text;
}

TEST_F(CommonTool_, CountsCalendarDays) {
  // Only dates count: these times are 47 hours apart, but February 29 lies between them.
  EXPECT_EQ(CommonTool::DateDiff({2024, 2, 28, 10}, {2024, 3, 1, 9}), 2);
  // Two minutes back across midnight make -1.
  EXPECT_EQ(CommonTool::DateDiff({2024, 1, 2, 0, 1}, {2024, 1, 1, 23, 59}), -1);
}

TEST_F(CommonTool_, RemovedNodesAreDestroyedUnlessTheCallerKeepsThem) {
  Node& parent = scene.addChild("parent");
  Ref<Node> kept = parent.addChild("kept"), gone = parent.addChild("gone");
  CommonTool::RemoveFromParent(kept.get(), false);
  CommonTool::RemoveFromParent(gone.get());
  EXPECT_TRUE(parent.children().empty());
  // The checks on both references wait for a frame, so that a pending destruction can take effect.
  frames(1);
  ASSERT_TRUE(kept);
  EXPECT_EQ(kept->parent(), &scene);
  EXPECT_FALSE(gone);
}

}  // namespace
