/*
 * Tests where things are placed on the screen and how they react there: tweens, labels, dragged
 * images, shaped buttons, pop-up lists, messages and models. Most tests put boxes of 100 x 100 on
 * the empty page of WithScreen, run some frames and compare areas or counted callbacks. Positions
 * of boxes are relative to the middle of the screen, while input and the areas of controls use
 * pixels of the display.
 */
#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/dropdown.h"
#include "engine/ui/stage.h"
#include "engine/world/camera.h"
#include "engine/world/shape.h"
#include "features/unopened/widgets/PolygonImage.h"
#include "features/unopened/widgets/UpdatedSizeDelta.h"
#include "screen_fixture.h"
#include "ui/CityScreen.h"
#include "ui/DragUI.h"
#include "ui/HidesCoveredParts.h"
#include "ui/TweenHelper.h"
#include "ui/UIModelManager.h"

namespace {

class Placement : public WithScreen {
protected:
  Node& box(const char* name, glm::vec2 at) {
    Node& node = place.addChild(name);
    node.setRect({.anchoredPosition = at, .sizeDelta = {100, 100}});
    node.add<ui::Image>();
    return node;
  }
};

// A tween with the wrong number of values or without a target returns a handle that isn't running.
// An unknown type throws instead.
TEST_F(Placement, OnlyValidAndAllowedTweensStart) {
  using enum ETweenType;
  Node& moved = box("moved", {0, 0});
  int done = 0, steps = 0;
  TweenHelper::ExecuteTween(Fade, moved.get<ui::Image>(), {0}, 1, Ease::Linear, [&] { ++done; }, 0.2, [&] { ++steps; });
  frames(5, 0.1);
  // After 0.5 seconds the second callback has run once and the first not yet. After 1.5 seconds
  // both have run once, so neither is called per frame.
  EXPECT_EQ(std::pair(done, steps), std::pair(0, 1));
  frames(10, 0.1);
  EXPECT_EQ(std::pair(done, steps), std::pair(1, 1));
  EXPECT_EQ(moved.get<ui::Image>()->alpha(), 0);

  EXPECT_FALSE(TweenHelper::ExecuteTween(LocalMoveX, &moved, {1, 2, 3}, 1).running());
  EXPECT_FALSE(TweenHelper::ExecuteTween(Move, &moved, {1}, 1).running());
  EXPECT_FALSE(TweenHelper::ExecuteTween(Move, nullptr, {1, 2, 3}, 1).running());
  EXPECT_THROW(TweenHelper::ExecuteTween(ETweenType(7), &moved, {1}, 1), std::out_of_range);
  TweenHelper::ForbidTween(true, false, false);
  EXPECT_FALSE(TweenHelper::ExecuteTween(Move, &moved, {1, 2, 3}, 1).running());
  // The ban is kept in TweenHelper beyond the call, so it must be lifted before another Move can
  // start.
  TweenHelper::ForbidTween(false, false, false);
  EXPECT_TRUE(TweenHelper::ExecuteTween(Move, &moved, {1, 2, 3}, 1).running());
}

TEST_F(Placement, BuildingNamesAvoidVisibleControls) {
  struct City : CityScreen {
    void RefreshCityUI() override {}
    void ResetPlane() override {}
  };
  auto& city = place.addChild("city").add<City>();
  Node &catcher = box("catcher", {0, 0}), &button = box("button", {300, 0});
  for (Node* node : {&catcher, &button}) node->setParent(city.node());
  // A fully transparent image covers nothing visible, so coveredAreas() must return the button's
  // area only.
  catcher.get<ui::Image>()->setColor(Color::clear);
  ASSERT_EQ(city.coveredAreas().size(), 1);
  EXPECT_TRUE(city.coveredAreas()[0].contains(display().toPixels(button.worldPosition())));

  Node& names = place.addChild("names");
  names.setRect({});
  const auto name = [&](const char* text, float x) {
    Node& plate = names.addChild(text);
    plate.setRect({});
    box(text, {x, 0}).setParent(plate);
    plate.add<HidesCoveredParts>().avoidsSiblings = true;
  };
  // The boxes are 100 wide. The second spans 0 to 100 and overlaps the first, which spans -50 to
  // 50, so it is hidden. The third starts at 150 and stays visible.
  name("first", 0), name("second", 50), name("third", 200);
  frames(2);
  std::string seen;
  for (const auto& element : ui::stage().elements())
    if (element.alpha > 0 && element.graphic->node().parent()->get<HidesCoveredParts>())
      seen += element.graphic->node().name + " ";
  EXPECT_EQ(seen, "first third ");
}

// The function passed to Init returns the image to drag, or null if there is nothing to drag. So
// the first drag does nothing, the second drops row onto other, and the third no longer calls the
// callback. The temporary "dragObj" must be gone each time.
TEST_F(Placement, AnImageCanBeDraggedOntoAnother) {
  Node &row = box("row", {-200, 0}), &other = box("other", {200, 0});
  std::string dropped;
  bool general = false;
  row.add<DragUI>().Init(
      place, [&] { return general ? row.get<ui::Image>() : nullptr; },
      [&](Node& from, Node& onto) { dropped += from.name + ">" + onto.name + " "; });
  for (const bool there : {false, true, true}) {
    general = there;
    input().drag(row, {400, 0});
    frames(15);
    EXPECT_FALSE(place.child("dragObj"));
  }
  EXPECT_EQ(dropped, "row>other ");  // the callback only runs for the first drop
  EXPECT_TRUE(other.active());
}

TEST_F(Placement, APolygonalButtonTakesOnlyTapsInsideItsShape) {
  Node& node = box("corner", {0, 0});
  int taps = 0;
  auto& button = node.add<PolygonImage>();
  button.shape = {{-50, -50}, {50, -50}, {-50, 50}};  // the lower left half of a square
  button.SetClickEvent([&](Node&) { ++taps; });
  // Positions are relative to the middle of the button, which lies at (640, 360) on the display. A
  // distance of zero makes the drag a plain tap.
  const auto drag = [&](glm::vec2 from, glm::vec2 by) {
    input().drag(glm::vec2(640, 360) + from, glm::vec2(640, 360) + from + by);
    frames(15);
  };
  drag({30, 30}, {0, 0});
  EXPECT_EQ(taps, 0);
  // A point is inside the triangle if x + y is below 0. The finger is released at (10, -30), still
  // inside, so this counts as a tap. The next drag ends at (34, -30), just outside, and doesn't
  // count.
  drag({-30, -30}, {40, 0});
  EXPECT_EQ(taps, 1);
  drag({-30, -30}, {64, 0});
  EXPECT_EQ(taps, 1);
}

TEST_F(Placement, KeypadsAndDropdownsStayOnTheScreen) {
  // Clips the area to the display and compares the corners. A total difference below one pixel is
  // tolerated, and an empty area doesn't count as shown.
  const auto onScreen = [](const Node& node) {
    const auto area = ui::areaOf(node), shown = area.within(display().area());
    return !area.empty() && glm::distance(area.min, shown.min) + glm::distance(area.max, shown.max) < 1;
  };
  for (const glm::vec2 at : {glm::vec2(-580, 0), glm::vec2(580, 300), glm::vec2(0, -300), glm::vec2(0, 300)}) {
    Node& field = box("field", at);
    manager.ShowNumKeyBoard(field, 0, 99);
    frames(3);
    EXPECT_TRUE(onScreen(*manager.GetTargetUI("Page_numerKeyBoard")->mUIShowObj->find("RImg_bg/Img_keyBoardBg"))) << at.x;
    manager.CloseUI("Page_numerKeyBoard");
    frames(5);

    auto& choice = field.add<ui::Dropdown>();
    // Two options make a short list. A hundred would be higher than the screen, so the list must
    // limit its height.
    for (const std::size_t options : {2, 100}) {
      choice.setOptions(std::vector<std::string>(options, "option"));
      choice.open();
      frames(1);
      EXPECT_TRUE(onScreen(*field.find("List/Options"))) << at.y << ", " << options;
      choice.close();
      frames(1);
    }
    field.destroy();
  }
}

// The y axis points up, so the title bar is the range from the display's height minus 80 to its
// height. The minimum height of 20 keeps the messages from being squeezed to fit.
TEST_F(Placement, ThreeShortMessagesFitIntoTheTitleBar) {
  constexpr float bar = 80;
  for (const char* text : {"first", "second", "third"}) manager.setHurryPrompt(text);
  frames(3);
  const auto& messages = manager.GetTargetUI("Page_HurryTemplate")->mUIShowObj->find("Tran_HurryTemplate")->children();
  ASSERT_EQ(messages.size(), 3);
  for (const auto& message : messages) {
    const auto [min, max] = ui::areaOf(*message);
    EXPECT_TRUE(min.y >= display().size().y - bar && max.y <= display().size().y && max.y - min.y > 20) << min.y;
  }
}

TEST_F(Placement, AnObjectCanFollowTheSizeOfAnother) {
  Node &leader = box("leader", {0, 0}), &follower = box("follower", {0, 0});
  auto& size = follower.add<UpdatedSizeDelta>();
  size.Target = leader;
  size.Offset_Horizontal = 20;
  size.Offset_Vertical = -10;
  frames(1);
  EXPECT_EQ(follower.size(), glm::vec2(120, 90));
}

// The second round doubles the model's scale, and the same point of the model must still be in the
// middle of the camera's view. It also shows that the manager works again after Release().
TEST_F(Placement, AModelIsCentredInItsImage) {
  for (int again = 0; again < 2; ++again) {
    Node& model = scene.addChild("model");
    model.setScale(glm::vec3(1 + again));
    model.addChild("body").add<world::Shape>().change([](auto& shape) { shape.size = {1, 2, 1}; });
    model.children().front()->setPosition({0, 1, 0});
    Node& picture = place.addChild("picture");
    picture.setRect({.sizeDelta = {300.7f, 200.2f}});
    auto& image = picture.add<ui::RawImage>();
    auto& models = UIModelManager::Instance();
    models.SetUIModel(model, image, false);
    // The texture has whole pixels, so 300.7 x 200.2 is cut to 300 x 200.
    EXPECT_EQ(image.texture()->size(), glm::ivec2(300, 200));
    const auto middle = models.ModelCamera().worldToViewport(model.toWorld() * glm::vec4(0, 2, 0, 1));
    EXPECT_NEAR(middle.x, 0.5f, 1e-4);
    EXPECT_NEAR(middle.y, 0.5f, 1e-4);
    UIModelManager::Release();
    frames(1);
    EXPECT_FALSE(engine().find("UIModelParent"));
  }
}

}  // namespace
