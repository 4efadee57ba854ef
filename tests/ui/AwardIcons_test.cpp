/*
 * Checks how AwardIcons scales its node so that more awards still fit the width. Each case builds
 * a node with another layout and shows several award texts on it in turn.
 */
#include "ui/AwardIcons.h"

#include "engine/ui/layout.h"
#include "screen_fixture.h"
#include "tables_fixture.h"

namespace {

using ui::Layout;

struct SolAwards : UIBase {
  AwardIcons icons{this, "icons"};
};

TEST_F(WithScreen, AwardsThatDontFitGetSmaller) {
  giveBelongings();
  // Five icons of 100 with four gaps of 10 need 540, so a row of 324 gets 324 / 540 = 0.6. In the
  // square, five icons need a 3 by 3 grid, hence 1 / 3.
  const struct {
    const char* what;
    Layout::Settings settings;
    float width;
    float scales[3];  // for 1, 4 and 5 awards
  } cases[]{
      {"row", {.kind = Layout::Kind::Row, .spacing = {10, 0}}, 324, {1, 0.75f, 0.6f}},
      {"row without a width", {.kind = Layout::Kind::Row, .align = ui::Align::Center}, 0, {1, 1, 1}},
      {"square", {.kind = Layout::Kind::Grid}, 100, {1, 0.5f, 1.f / 3}},
      {"grid of several lines", {.kind = Layout::Kind::Grid}, 200, {1, 1, 1}},
      {"column", {.kind = Layout::Kind::Column}, 100, {1, 1, 1}},
  };
  const std::string award = "21_1001_5", four = award + "|21_1001_5|21_1001_5|21_1001_5", five = four + "|21_1001_5";
  for (const auto& [what, settings, width, scales] : cases) {
    Node& node = place.addChild("awards");
    Node& icons = node.addChild("icons");
    icons.setRect({.sizeDelta = {width, 100}});
    icons.add<Layout>().set(settings);
    auto& awards = node.add<SolAwards>();
    awards.attach(node);
    // The same node goes from one award to five, four and one, so the scale must also grow back.
    for (const auto& [text, scale] : {std::pair(award, scales[0]), {five, scales[2]}, {four, scales[1]}, {award, scales[0]}}) {
      SCOPED_TRACE(std::string(what) + " " + text);
      awards.icons.show(text);
      EXPECT_NEAR(icons.scale().x, scale, 0.01f);
      // The rect widens as the scale shrinks, so the visible width stays the same.
      EXPECT_NEAR(icons.size().x * icons.scale().x, width, 0.1f);
    }
  }
}

}  // namespace
