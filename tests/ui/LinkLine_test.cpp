/*
 * Tests the underlines that LinkLine draws as child images below the lines of a text, and its
 * reaction to taps. The fixture's members depend on their order: make() creates the node with its
 * text, then LinkLine is added to it.
 */
#include "ui/LinkLine.h"

#include "app_fixture.h"
#include "engine/input.h"
#include "engine/ui/canvas.h"
#include "engine/ui/image.h"
#include "engine/ui/text.h"

namespace {

class LinkLine_ : public WithApp {
protected:
  Node& link = make();
  ui::Text& text = *link.get<ui::Text>();
  LinkLine& line = link.add<LinkLine>();

  Node& make() const {
    scene.add<ui::Canvas>();
    Node& node = scene.addChild("link");
    node.setRect({.sizeDelta = {100, 100}});
    node.add<ui::Text>().setFontSize(20);
    return node;
  }
  std::vector<float> widths() const {
    std::vector<float> widths;
    for (const auto& child : link.children()) widths.push_back(child->size().x);
    return widths;
  }
};

// At font size 20, five characters fit into the width of 100, so eight characters give lines of
// 100 and 60. The shorter text must also remove the second underline.
TEST_F(LinkLine_, UnderlinesEveryLine) {
  text.setText("虎牢关前战三英雄");
  frames(2);
  EXPECT_EQ(widths(), (std::vector<float>{100, 60}));
  EXPECT_EQ(link.children().front()->size().y, 2);
  text.setText("去看看");
  frames(2);
  EXPECT_EQ(widths(), (std::vector<float>{60}));
}

TEST_F(LinkLine_, IsPaleOnlyWhilePressed) {
  int followed = 0;
  line.ClickEvent = [&] { ++followed; };
  text.setText("去看看");
  frames(2);
  input().tap(link);
  frames(1);
  EXPECT_LT(link.children().front()->get<ui::Image>()->color().a, 200);
  frames(5);
  EXPECT_EQ(link.children().front()->get<ui::Image>()->color().a, 255);
  EXPECT_EQ(followed, 1);
  line.RemoveSelf();
  frames(2);
  EXPECT_TRUE(link.children().empty());
  EXPECT_FALSE(text.hit());
}

}  // namespace
