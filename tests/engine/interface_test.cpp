/*
 * Drives the user interface without a person: tests build nodes below a canvas, feed taps, drags,
 * keys and letters into input(), step the engine and check positions, events and texts. Positions
 * such as (640, 360), the middle, rest on a display of 1280 x 720. Listeners append words to
 * `said`, which heard() returns and empties. Input is handled in steps of the engine, hence the
 * calls of untilIdle() or frames() before a result is read. Further fixtures add controls that
 * cover each other and a long list.
 */
#include <SDL.h>

#include "engine/clipboard.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/fit.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/layout.h"
#include "engine/ui/layout_item.h"
#include "engine/ui/mask.h"
#include "engine/ui/plain.h"
#include "engine/ui/pointer_target.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "engine/utf8.h"
#include "engine/window.h"
#include "engine_fixture.h"

namespace {

using ui::Layout;
using Words = std::vector<std::string>;

class Interface : public WithEngine {
protected:
  Node& canvas = scene.addChild("canvas");
  Words said;

  Interface() { canvas.add<ui::Canvas>(); }

  // The offset `at` counts from the middle of the parent, with y pointing up. The image makes the
  // box something that a tap can hit.
  static Node& box(Node& parent, const std::string& name, glm::vec2 size, glm::vec2 at = {0, 0}) {
    Node& node = parent.addChild(name);
    node.setRect({.anchoredPosition = at, .sizeDelta = size});
    node.add<ui::Image>();
    return node;
  }
  ui::PointerTarget& listen(Node& node) {
    auto& target = node.add<ui::PointerTarget>();
    const auto tell = [&](ui::PointerTarget::Event& event, const std::string& what) {
      event.add([this, words = node.name + " " + what](const auto&) { said.push_back(words); });
    };
    tell(target.down, "down");
    tell(target.up, "up");
    tell(target.click, "click");
    tell(target.beginDrag, "begin");
    tell(target.endDrag, "end");
    tell(target.drop, "drop");
    return target;
  }
  Words heard() { return std::exchange(said, {}); }
  static void untilIdle() {
    // Steps once before asking, so that input queued just now is handled.
    do engine().step(1.0 / 30);
    while (!input().idle());
  }
};

// --- layout -----------------------------------------------------------------------------------------------------------

// Returns the top left corner of each active child, relative to the parent's top left corner. The y axis points down.
std::vector<glm::vec2> corners(const Node& parent) {
  std::vector<glm::vec2> found;
  const auto topLeft = [](const Node& node) {
    const auto area = ui::areaOf(node);
    // Areas have their y axis pointing up, so the top is max.y; the factor (1, -1) below turns it
    // round.
    return glm::vec2(area.min.x, area.max.y);
  };
  for (const auto& child : parent.children())
    if (child->activeSelf()) found.push_back((topLeft(*child) - topLeft(parent)) * glm::vec2(1, -1));
  return found;
}

// Children are 50 x 40 in a panel of 300 x 200. In the row they start at 5, 5 + 50 + 10 = 65 and
// 125. Aligned right, they begin at 300 - 150 = 150, and at (200 - 40) / 2 = 80 from the top. In
// the first grid two cells of 130 and a gap of 20 fit, so the third goes to the next line at 50 +
// 20 = 70. The second grid fills columns of two and sits in the lower right corner.
TEST_F(Interface, RowsColumnsAndGridsPlaceTheirChildren) {
  const struct {
    const char* what;
    Layout::Settings settings;
    std::vector<glm::vec2> corners;
  } cases[]{
      {"row", {.kind = Layout::Kind::Row, .spacing = {10, 0}, .padding = {.left = 5, .top = 7}}, {{5, 7}, {65, 7}, {125, 7}}},
      {"row, right", {.kind = Layout::Kind::Row, .align = ui::Align::Right}, {{150, 80}, {200, 80}, {250, 80}}},
      {"column", {.kind = Layout::Kind::Column, .spacing = {0, 5}, .align = ui::Align::Top}, {{125, 0}, {125, 45}, {125, 90}}},
      {"grid", {.kind = Layout::Kind::Grid, .spacing = {20, 20}, .cell = {130, 50}}, {{0, 0}, {150, 0}, {0, 70}}},
      {"grid of columns",
       {.kind = Layout::Kind::Grid, .align = ui::Align::BottomRight, .cell = {50, 50}, .constraint = 2, .columnsFirst = true},
       {{200, 100}, {200, 150}, {250, 100}}},
  };
  Node& panel = box(canvas, "panel", {300, 200});
  auto& layout = panel.add<Layout>();
  for (const char* name : {"a", "hidden", "b", "c"}) box(panel, name, {50, 40}).setActive(name != std::string("hidden"));
  for (const auto& [what, settings, expected] : cases) {
    // A layout may resize the children, as a grid does with its cells, so each case starts from
    // the same size.
    for (const auto& child : panel.children()) child->setRect({.sizeDelta = {50, 40}});
    layout.set(settings);
    frames(1);
    EXPECT_EQ(corners(panel), expected) << what;
  }
}

TEST_F(Interface, ACentredRowInAScrollViewStaysInTheMiddleUntilItIsTooLong) {
  Node& view = box(canvas, "view", {300, 100});
  Node& row = box(view, "row", {0, 100});
  view.add<ui::ScrollView>();
  row.changeRect([](Rect& rect) { rect.anchorMin = rect.anchorMax = rect.pivot = {0, 0.5f}; });
  row.add<Layout>().set({.kind = Layout::Kind::Row, .align = ui::Align::Center, .fitWidth = true});
  const auto firstAndWidth = [&] { return std::pair(corners(row).front().x, row.size().x); };
  for (int i = 0; i < 2; ++i) box(row, "entry", {50, 100});
  frames(1);
  // The view is wider than the entries, so the row fills its 300 points and the entries start at
  // (300 - 100) / 2 = 100. Eight entries need 400, more than the view has, and then begin at 0,
  // where scrolling can reach them.
  EXPECT_EQ(firstAndWidth(), std::pair(100.f, 300.f));
  for (int i = 0; i < 6; ++i) box(row, "entry", {50, 100});
  frames(1);
  EXPECT_EQ(firstAndWidth(), std::pair(0.f, 400.f));
}

TEST_F(Interface, ACentredRowOutsideAScrollViewIsAsWideAsItsChildren) {
  Node& panel = box(canvas, "panel", {300, 100});
  Node& row = box(panel, "row", {0, 100});
  row.add<Layout>().set({.kind = Layout::Kind::Row, .align = ui::Align::Center, .fitWidth = true});
  for (int i = 0; i < 2; ++i) box(row, "entry", {50, 100});
  frames(1);
  EXPECT_EQ(row.size().x, 100);
}

TEST_F(Interface, ReplacedEntriesTakeTheOldPositions) {
  Node& panel = box(canvas, "panel", {300, 200});
  panel.add<Layout>().set({.kind = Layout::Kind::Column, .align = ui::Align::TopLeft});
  box(panel, "old", {50, 40});
  frames(1);
  // The entries are swapped between two frames. The destroyed one must no longer hold its place
  // when the layout is done.
  panel.children().front()->destroy();
  box(panel, "new", {50, 40});
  frames(2);
  EXPECT_EQ(corners(panel), (std::vector<glm::vec2>{{0, 0}}));
}

TEST_F(Interface, AColumnGrowsWithItsTextAndOneChildFillsTheRest) {
  Node& outer = box(canvas, "outer", {200, 300});
  outer.add<Layout>().set({.stretch = true});
  Node& column = box(outer, "column", {0, 0});
  column.add<Layout>().set({.stretch = true, .fitHeight = true});
  Node& words = column.addChild("words");
  words.setRect({});
  auto& text = words.add<ui::Text>();
  text.setFontSize(20);
  words.add<ui::Fit>().set(false, true);
  Node& rest = box(outer, "rest", {10, 10});
  // The rest takes what the column leaves over: 300 - 25 = 275 with one line of text, 300 - 50 =
  // 250 with two. The change has to pass from the text through the column to the outer layout
  // within one frame.
  rest.add<ui::LayoutItem>().grow = 1;

  text.setText("兵贵神速");
  frames(1);
  EXPECT_EQ(column.size(), glm::vec2(200, 25));
  EXPECT_EQ(rest.size(), glm::vec2(200, 275));
  text.setText("兵贵神速兵贵神速兵贵神速");  // ten letters fit into a line
  frames(1);
  EXPECT_EQ(column.size(), glm::vec2(200, 50));
  EXPECT_EQ(rest.size(), glm::vec2(200, 250));
}

TEST_F(Interface, ACoveringImageIsCroppedInsteadOfDistorted) {
  Node& place = box(canvas, "place", {400, 300});
  Node& picture = place.addChild("picture");
  picture.add<ui::Image>().setSprite(std::make_shared<Sprite>(Sprite{.size = {160, 90}}));
  picture.add<ui::Fit>().setCover();
  frames(1);
  // A covering picture is at least as large as its place in both directions. In 400 x 300 the
  // height decides, and the width becomes 533; in 480 x 90 the width decides, and the height
  // becomes 480 x 9 / 16 = 270.
  EXPECT_NEAR(picture.size().x, 300 * 16.f / 9, 0.01);
  EXPECT_NEAR(picture.size().y, 300, 0.01);
  place.changeRect([](Rect& rect) { rect.sizeDelta = {480, 90}; });
  frames(1);
  EXPECT_NEAR(picture.size().y, 270, 0.01);
}

TEST_F(Interface, LayoutAndRenderingAreSkippedIfNothingChanges) {
  Node& panel = box(canvas, "panel", {300, 200});
  panel.add<Layout>().set({.fitHeight = true});
  auto& text = box(panel, "words", {50, 40}).addChild("text").add<ui::Text>();
  text.setText("张飞");
  frames(2);
  const auto before = engine().changes();
  // Setting the same text must not count as a change; another text counts at once, before the next
  // frame.
  text.setText("张飞");
  frames(10);
  EXPECT_EQ(engine().changes(), before);
  text.setText("赵云");
  EXPECT_GT(engine().changes(), before);
}

TEST_F(Interface, ImagesDecodedInTheBackgroundAreTheSame) {
  std::vector<std::pair<std::filesystem::path, std::shared_ptr<Texture>>> pictures;
  for (const auto& entry : std::filesystem::directory_iterator(files::content("atlases")))
    if (pictures.size() < 20) pictures.emplace_back(entry, Texture::loadInBackground(entry.path()));
  ASSERT_FALSE(pictures.empty());
  for (const auto& [file, picture] : pictures) EXPECT_TRUE(picture->pixels() == Texture::load(file)->pixels()) << file;
}

TEST_F(Interface, OnlyAnOpaqueFullScreenImageHidesTheWorld) {
  Node& hall = box(canvas, "hall", display().size());
  // The world may be skipped only if nothing of it can show through. The image must be declared
  // opaque, have an alpha of 1 and cover the whole display: moved by 5 points, it leaves a strip
  // open.
  auto& image = *hall.get<ui::Image>();
  EXPECT_FALSE(ui::stage().hidesWorld());
  image.setOpaque(true);
  EXPECT_TRUE(ui::stage().hidesWorld());
  EXPECT_TRUE(hall.copy(scene).get<ui::Image>()->opaque());
  image.setAlpha(0.9f);
  EXPECT_FALSE(ui::stage().hidesWorld());
  image.setAlpha(1);
  hall.setPosition({5, 0, 0});
  EXPECT_FALSE(ui::stage().hidesWorld());
}

TEST_F(Interface, TheCanvasFitsEveryDisplay) {
  // The canvas offers at least 1280 x 720 points, and the tighter direction sets the scale. 1024
  // pixels for 1280 points make a scale of 0.8, so 768 pixels give 960 points. At 1800 x 720 the
  // height decides, and the width gains room.
  const struct {
    glm::ivec2 pixels;
    glm::vec2 points;
  } cases[]{{{1280, 720}, {1280, 720}}, {{2560, 1440}, {1280, 720}}, {{1024, 768}, {1280, 960}}, {{1800, 720}, {1800, 720}}};
  for (const auto& [pixels, points] : cases) {
    display().resize(pixels);
    frames(1);
    EXPECT_EQ(canvas.size(), points) << pixels.x;
  }

  display().setSideBars(45, 30);  // the bars don't cut anything, even if the screen is narrow
  for (const glm::ivec2 pixels : {glm::ivec2(1280, 720), {1024, 768}, {1300, 720}, {1800, 720}}) {
    display().resize(pixels);
    frames(1);
    EXPECT_GE(canvas.size().x, 1279.9f) << pixels.x;
    EXPECT_GE(canvas.size().y, 719.9f) << pixels.x;
  }
}

// --- text -------------------------------------------------------------------------------------------------------------

TEST_F(Interface, LineBreaksFollowTheRulesOfEachLanguage) {
  const struct {
    std::string text;
    float width;  // maximum length of a line, in Chinese characters; 0: unlimited
    Words lines;
  } cases[]{
      {"天下大势分久必合", 3, {"天下大", "势分久", "必合"}},
      {"天下大，势分", 3, {"天下", "大，势", "分"}},  // no line begins with a comma
      {"나는 조조다 하하", 4, {"나는", "조조다", "하하"}},
      {"Lord of Shu", 4, {"Lord of", "Shu"}},
      {"一\n\n二", 0, {"一", "", "二"}},
  };
  for (const auto& [text, width, expected] : cases) {
    const auto letters = ui::readLetters(text);
    const auto broken = ui::breakLines(letters, {.size = 20}, width * 20);
    Words lines;
    // A line stores the index of its first letter and a count. Spaces and line breaks at its end
    // aren't counted, as the expected lines show.
    for (const auto& line : broken.lines) {
      std::u32string part;
      for (int i = 0; i < line.count; ++i) part += letters[std::size_t(line.first + i)].letter;
      lines.push_back(utf8::encode(part));
    }
    EXPECT_EQ(lines, expected) << text;
  }
}

TEST_F(Interface, TagsColourTheTextAndArentShown) {
  // Tags nest: after the inner closing tag, d has the red of the outer one again. A closing tag
  // without an opening one and a colour that can't be read stay in the text.
  const auto letters = ui::readLetters("a<color=#ff0000>b<color=#00FF0080>c</color>d</color>e</color><color=odd>");
  std::string plain;
  for (const auto& letter : letters) plain += char(letter.letter);
  EXPECT_EQ(plain, "abcde</color><color=odd>");
  EXPECT_EQ(letters[0].color, std::nullopt);
  EXPECT_EQ(letters[1].color, (Color{255, 0, 0, 255}));
  EXPECT_EQ(letters[2].color, (Color{0, 255, 0, 128}));
  EXPECT_EQ(letters[3].color, letters[1].color);
  EXPECT_EQ(ui::readLetters("<color=White>f</color>").front().color, Color::white);
  // Tags in a player's name are shown as plain text.
  EXPECT_EQ(ui::readLetters(ui::plain("<color=#ff0000>Li</color>")).size(), 25u);
}

TEST_F(Interface, ReturnsThePositionOfEachLetter) {
  Node& node = canvas.addChild("text");
  node.setRect({.pivot = {0, 1}, .sizeDelta = {60, 100}});
  auto& text = node.add<ui::Text>();
  text.setFontSize(20);
  text.setText("一二三四");
  EXPECT_EQ(text.cursors(), (std::vector<glm::vec2>{{0, 0}, {20, 0}, {40, 0}, {0, -25}, {20, -25}}));
  EXPECT_EQ(text.preferredWidth(), 80);
  EXPECT_EQ(text.preferredHeight(), 50);
}

// --- pointers ---------------------------------------------------------------------------------------------------------

TEST_F(Interface, OnlyTheFrontmostObjectGetsATap) {
  Node& below = box(canvas, "below", {200, 200});
  Node& front = box(below, "front", {100, 100});
  listen(below);
  listen(front);
  input().tap(front);
  untilIdle();
  EXPECT_EQ(heard(), (Words{"front down", "front up", "front click"}));

  Node& cover = box(canvas, "cover", {100, 100});
  EXPECT_EQ(input().obstacle(front), "cover lies over it");
  EXPECT_EQ(input().touchableAt({640, 360}), (std::vector<Node*>{&cover, &front, &below}));
  input().tap(front);  // the tap hits the cover instead, as a player's tap would
  untilIdle();
  EXPECT_EQ(heard(), Words{});
  cover.get<ui::Image>()->setHit(false);
  // 12 frames are 0.4 seconds. The SecondTap tests show that a tap on something that has just come
  // to the front can be ignored if it comes sooner.
  frames(12);
  input().tap(glm::vec2(640, 360));
  untilIdle();
  EXPECT_EQ(heard(), (Words{"front down", "front up", "front click"}));
}

TEST_F(Interface, AClickNeedsPressAndReleaseOnAnEnabledButton) {
  Node& node = box(canvas, "button", {100, 50});
  auto& button = node.add<ui::Button>();
  int clicks = 0;
  button.clicked.add([&] { ++clicks; });
  input().drag({640, 360}, {640, 365}, 1);
  untilIdle();
  EXPECT_EQ(clicks, 1);
  input().drag({640, 360}, {900, 360}, 3);  // the finger is released outside the button
  untilIdle();
  EXPECT_EQ(clicks, 1);
  button.setInteractable(false);
  input().tap(node);
  untilIdle();
  EXPECT_EQ(clicks, 1);
}

TEST_F(Interface, AButtonThatWasDisabledWhileHiddenIgnoresTaps) {
  for (const bool enabled : {false, true}) {
    Node& node = box(canvas, "button", {100, 50});
    node.setActive(false);
    listen(node);
    node.add<ui::Button>().setInteractable(enabled);
    // While the node is hidden, its image is told not to be hit. On activation the button has to
    // set this again from its own state.
    node.get<ui::Image>()->setHit(false);
    node.setActive(true);
    EXPECT_EQ(node.get<ui::Image>()->hit(), enabled);
  }
}

TEST_F(Interface, DragEventsComeInOrderAndMayEndOnAnotherObject) {
  listen(box(canvas, "card", {50, 50}, {-100, 0}));
  listen(box(canvas, "slot", {50, 50}, {100, 0}));
  input().drag({540, 360}, {740, 360});
  untilIdle();
  // The slot hears of the drop before the card hears of the end, so a listener of the end can see
  // what the drop did. The card isn't clicked.
  EXPECT_EQ(heard(), (Words{"card down", "card begin", "card up", "slot drop", "card end"}));
}

TEST_F(Interface, ASecondFingerCountsOnlyWithMultiTouch) {
  auto& hand = input();
  for (const bool many : {false, true}) {
    hand.multiTouch = many;
    hand.touch(0, TouchPhase::Began, {10, 10});
    hand.touch(0, TouchPhase::Ended, {10, 10});  // a very short touch still begins in one frame and ends in the next
    hand.touch(1, TouchPhase::Began, {50, 50});
    frames(1);
    // Without multiTouch the second finger is left out while the first one is down; its cancelling
    // must still leave the input idle.
    EXPECT_EQ(hand.touches().size(), many ? 2u : 1u);
    EXPECT_EQ(hand.touches()[0].phase, TouchPhase::Began);
    frames(1);
    EXPECT_EQ(hand.touches()[0].phase, TouchPhase::Ended);
    hand.touch(1, TouchPhase::Cancelled, {50, 50});
    frames(2);
    EXPECT_TRUE(hand.idle());
  }
}

TEST_F(Interface, AFingerIsntBlockedByOneThatHasGone) {
  auto& hand = input();
  hand.touch(0, TouchPhase::Began, {10, 10});
  frames(2);
  hand.touch(0, TouchPhase::Ended, {10, 10});
  hand.touch(1, TouchPhase::Began, {50, 50});  // in the same frame
  frames(2);
  ASSERT_EQ(hand.touches().size(), 1u);
  EXPECT_EQ(hand.touches()[0].finger, 1);

  // Touches with finger 2 for half a second, returns the finger that the engine reports, and waits
  // another half second.
  const auto tap = [&] {
    hand.touch(2, TouchPhase::Began, {90, 90});
    frames(15);
    const int reported = hand.touches().at(0).finger;
    hand.touch(2, TouchPhase::Ended, {90, 90});
    frames(15);
    return reported;
  };
  // Finger 1 stays the reported one through 30 such taps. Their pauses of 15 frames are too short
  // for the engine to give it up; the further 30 frames below are enough.
  for (int second = 0; second < 30; ++second) EXPECT_EQ(tap(), 1);  // the end of this touch gets lost
  frames(30);
  EXPECT_EQ(tap(), 2);
  EXPECT_TRUE(hand.touches().empty());
}

class SecondTap : public Interface {
protected:
  Node& row = box(canvas, "row", {400, 100});
  Node& button = box(row, "button", {200, 60});
  Node& window = box(canvas, "window", {200, 60});
  Node& question = box(canvas, "question", {400, 300});
  Node& yes = box(question, "yes", {100, 60}, {60, 0});  // its left edge is 10 points right of the middle
  ui::TapContext& context = row.add<ui::TapContext>();
  ui::Text& name = row.addChild("name").add<ui::Text>();

  SecondTap() {
    name.setText("张飞 3");
    listen(button);
    listen(window);
    listen(yes);
    window.setActive(false);
    question.setActive(false);
  }
  // Taps the middle of the screen, or a position beside it. Returns the control that was clicked, or "".
  std::string tap(float beside = 0) {
    heard();
    input().tap(glm::vec2(640 + beside, 360));
    untilIdle();
    // "button click" becomes "button". An empty result means that not even a press was reported.
    return said.empty() ? "" : said.back().substr(0, said.back().find(' '));
  }
};

TEST_F(SecondTap, CountsOnlyIfThePlayerCouldSeeWhatHeHits) {
  const auto nothing = [] {};
  const auto opens = [&] { window.setActive(true); };
  const auto asks = [&] { question.setActive(true); };
  // `hit` is what the second tap should reach. A tap 30 points beside the first still counts as
  // the same place, while one 60 points away counts as aimed elsewhere.
  const struct {
    const char* what;
    std::function<void()> change;
    double seconds;  // time between the change and the second tap
    const char* hit;
    float beside = 0;
  } cases[]{
      {"the same button", nothing, 0, "button"},
      {"other numbers", [&] { name.setText("张飞 <color=#AB0000>4.2万</color>"); }, 0, "button"},
      {"another name in the row", [&] { name.setText("赵云 3"); }, 0.2, ""},
      {"another name, seen", [&] { name.setText("赵云 3"); }, 0.4, "button"},
      {"a shorter list", [&] { --context.version, name.setText("张飞 2"); }, 0.2, ""},
      {"a window", opens, 0.2, ""},
      {"a window, seen", opens, 0.4, "window"},
      {"a window, beside the first tap", opens, 0.2, "", 30},
      {"a window, tapped elsewhere", opens, 0.2, "window", 60},
      {"a question whose answer lies beside the first tap", asks, 0.2, "", 20},
      {"a question, seen", asks, 0.4, "yes", 20},
  };
  for (const auto& [what, change, seconds, hit, beside] : cases) {
    window.setActive(false);
    question.setActive(false);
    name.setText("张飞 3");
    frames(20);
    ASSERT_EQ(tap(), "button") << what;
    frames(60);  // the server needs some time
    change();
    frames(int(seconds * 30));
    EXPECT_EQ(tap(beside), hit) << what;
  }
}

TEST_F(SecondTap, ControlsWithTheSameTagAreOneControl) {
  // The window covers the button right after the first tap, and no pause follows. Without the
  // common tag, the second tap would be ignored.
  button.tag = window.tag = "back";
  EXPECT_EQ(tap(), "button");
  window.setActive(true);
  EXPECT_EQ(tap(), "window");
}

TEST_F(SecondTap, ANewControlNeedsAPauseAndACostlyOneALongerPause) {
  button.get<ui::PointerTarget>()->click.add([&](const auto&) { window.setActive(true); });
  // A usual control accepts a tap after a pause of 0.4 seconds, or once it has been there for a
  // while: at intervals of 0.2 the five taps up to 1.0 second are ignored and the one at 1.2
  // counts; at 0.3 the three up to 0.9 are ignored, and again the one at 1.2 counts. A costly
  // control still ignores taps every 0.4 seconds when the loop gives up.
  const struct {
    bool costly;
    double apart;  // seconds between two taps
    int ignored;   // number of taps on the window before one counts
  } cases[]{{false, 0.2, 5}, {false, 0.3, 3}, {false, 0.4, 0}, {true, 0.4, 20}, {true, 0.6, 0}};
  for (const auto& [costly, apart, ignored] : cases) {
    if (costly) window.getOrAdd<ui::Costly>();
    window.setActive(false);
    frames(60);
    EXPECT_EQ(tap(), "button");
    // Starts at -1, so that it is 0 if the first tap hits. At 20 the loop ends without another
    // tap.
    int count = -1;
    do frames(int(apart * 30) - 2);  // a tap takes two frames
    while (++count < 20 && tap() != "window");
    EXPECT_EQ(count, ignored) << costly << " " << apart;
  }
}

TEST_F(SecondTap, ACostlyControlStaysNewUntilThePlayerPauses) {
  listen(question);
  yes.add<ui::Costly>();
  const struct {
    const char* what;
    float third;   // position of the third tap; the answer begins at 10, and the first two taps are at 0
    double pause;  // seconds before the third tap
    const char* hit;
  } cases[]{
      {"the second tap just misses the answer", 20, 0.2, ""},
      {"beside the answer", 0, 0.2, "question"},
      {"after a pause", 20, 0.5, "yes"},
  };
  for (const auto& [what, third, pause, hit] : cases) {
    question.setActive(false);
    frames(60);
    ASSERT_EQ(tap(0), "button") << what;
    question.setActive(true);
    // After 0.4 seconds the question itself counts as seen, but its costly answer starts 10 points
    // beside this tap. The tap makes the answer wait anew: a third one on it after 0.2 seconds is
    // ignored, after 0.5 seconds it hits.
    frames(12);
    EXPECT_EQ(tap(0), "question") << what;
    frames(int(pause * 30));
    EXPECT_EQ(tap(third), hit) << what;
  }
}

TEST_F(SecondTap, WhatAppearsDuringATouchIsNew) {
  input().touch(0, TouchPhase::Began, {640, 360});
  frames(3);
  // The finger went down on the button and comes up over the window. The player hasn't chosen the
  // window, so the tap right after this touch must be ignored.
  window.setActive(true);
  input().touch(0, TouchPhase::Ended, {640, 360});
  frames(3);
  EXPECT_EQ(tap(), "");
}

TEST_F(SecondTap, ALockIsNoControl) {
  // Covers the whole screen and has no listener, so taps on it end there. The 3 frames after each
  // change are far shorter than the pause for a new control: the button still counts because it
  // was known before, but the window came up behind the lock and is new.
  Node& lock = box(canvas, "lock", {4000, 4000});
  lock.tag = "lock";
  const auto locked = [&](bool now) {
    lock.setActive(now);
    frames(3);
  };
  locked(false);
  EXPECT_EQ(tap(), "button");
  locked(true);
  EXPECT_EQ(tap(), "");
  locked(false);
  EXPECT_EQ(tap(), "button");
  window.setActive(true);
  locked(true);
  EXPECT_EQ(tap(), "");  // the player can't have meant the window behind the lock
  locked(false);
  EXPECT_EQ(tap(), "");
}

TEST_F(SecondTap, AnIgnoredTapLeavesTheTextFieldSelected) {
  Node& field = box(canvas, "field", {200, 60});
  field.add<ui::Input>();
  field.setActive(false);
  button.get<ui::PointerTarget>()->click.add([&](const auto&) {
    field.setActive(true);
    input().select(&field);
  });
  tap();
  // The second tap hits the field too soon and is ignored, but it must not take the selection
  // away. After a pause, a tap beside the field does.
  tap();
  EXPECT_EQ(input().selected(), &field);
  frames(60);
  input().tap(glm::vec2(10, 10));
  untilIdle();
  EXPECT_EQ(input().selected(), nullptr);
}

// --- scrolling --------------------------------------------------------------------------------------------------------

class Scrolling : public Interface {
protected:
  Node& list = box(canvas, "list", {200, 200});
  Node& content = box(list, "content", {200, 1000});
  ui::ScrollView& view = list.add<ui::ScrollView>();
  std::vector<float> positions;

  Scrolling() {
    list.add<ui::Mask>();
    // Hangs the content from the top edge of the list, so its anchoredPosition.y is the distance
    // scrolled. The height is 1000 in a list of 200, which leaves 800 points to scroll;
    // position().y falls from 1 at the top to 0 at the end.
    content.setRect({.anchorMin = {0, 1}, .anchorMax = {1, 1}, .pivot = {0.5f, 1}, .sizeDelta = {0, 1000}});
    view.setContent(content);
    view.moved.add([this](glm::vec2 position) { positions.push_back(position.y); });
    frames(1);
  }
};

TEST_F(Scrolling, DraggingAButtonScrollsInsteadOfClicking) {
  int clicks = 0;
  box(content, "button", {200, 1000}).add<ui::Button>().clicked.add([&] { ++clicks; });
  view.inertia = false;
  input().drag(list, {0, 100}, 5);  // five steps of 20 points; the first only starts the drag
  untilIdle();
  EXPECT_NEAR(view.position().y, 0.9f, 0.001f);  // scrolled by 80 of 800 points
  EXPECT_EQ(clicks, 0);
  EXPECT_EQ(positions.size(), 4u);  // one event for each step that scrolls
  input().tap(list);
  untilIdle();
  EXPECT_EQ(clicks, 1);

  display().resize({2560, 1440});
  input().drag(list, {0, 8}, 1);  // 8 points (16 pixels on this screen); a drag needs at least 10 points
  untilIdle();
  EXPECT_EQ(clicks, 2);
}

TEST_F(Scrolling, ATouchStopsTheListWithoutClickingARow) {
  int clicks = 0;
  box(content, "row", {200, 1000}).add<ui::Button>().clicked.add([&] { ++clicks; });
  input().drag(list, {0, 200}, 3);
  untilIdle();
  // Released in motion, the list glides on. This tap only stops it, and the next one reaches the
  // row.
  input().tap(list);
  untilIdle();
  const float stopped = view.position().y;
  frames(10);
  EXPECT_EQ(view.position().y, stopped);
  EXPECT_EQ(clicks, 0);
  input().tap(list);
  untilIdle();
  EXPECT_EQ(clicks, 1);
}

TEST_F(Scrolling, ATapRightAfterADragCounts) {
  int clicks = 0;
  view.inertia = false;
  for (int i = 0; i < 20; ++i) box(content, "row", {200, 50}, {0, 475 - i * 50}).add<ui::Button>().clicked.add([&] { ++clicks; });
  // Without inertia there is no movement to stop, so a tap queued right behind the drag clicks a
  // row.
  input().drag(list, {0, 100}, 5);
  input().tap(list);
  untilIdle();
  EXPECT_EQ(clicks, 1);
}

TEST_F(Scrolling, DragsInTheOtherDirectionScrollTheOuterList) {
  view.inertia = false;
  Node& strip = box(content, "strip", {200, 1000});
  strip.add<ui::ScrollView>().vertical = false;
  strip.get<ui::ScrollView>()->horizontal = true;
  // The inner list only moves sideways, so a vertical drag that begins on it has to go on to the
  // outer one.
  strip.get<ui::ScrollView>()->setContent(box(strip, "wide", {800, 1000}));
  input().drag(list, {0, 100}, 5);
  untilIdle();
  EXPECT_LT(view.position().y, 1);
}

TEST_F(Scrolling, FollowsTheMouseWheel) {
  view.inertia = false;
  box(content, "row", {200, 1000});
  const auto area = ui::stage().visibleArea(list);
  const auto turn = [&](float notches) {
    input().wheelTurned((area->min + area->max) / 2.0f, notches);
    frames(1);
  };
  for (int i = 0; i < 3; ++i) turn(-1);  // each turn of the mouse wheel scrolls by 90 points
  frames(60);
  EXPECT_NEAR(view.position().y, 1 - 270 / 800.f, 0.001f);
  turn(5);
  frames(60);
  EXPECT_EQ(view.position().y, 1);
}

TEST_F(Scrolling, NotifiesOncePerFrameAndNeverInsideACall) {
  view.setVerticalPosition(0.5f);
  view.setVerticalPosition(0.25f);
  // The event waits for the frame, so listeners don't run in the middle of the caller's work, and
  // it carries the last value. At 0.25, the content is moved by 0.75 x 800 = 600.
  EXPECT_TRUE(positions.empty());
  frames(3);
  EXPECT_EQ(positions, std::vector<float>{0.25f});
  EXPECT_EQ(content.rect()->anchoredPosition.y, 600);
}

TEST_F(Scrolling, ContinuesAfterADragAndReturnsFromBeyondItsEnds) {
  input().drag(list, {0, 60}, 3);
  untilIdle();
  const float released = view.position().y;
  frames(10);
  EXPECT_LT(view.position().y, released);

  view.setVerticalPosition(1);
  input().drag(list, {0, -90});
  frames(10);
  EXPECT_LT(content.rect()->anchoredPosition.y, -10);  // the content is pulled down, beyond its start
  frames(60);
  EXPECT_NEAR(content.rect()->anchoredPosition.y, 0, 0.001f);
}

TEST_F(Scrolling, ContentOutsideIsInvisibleAndCantBeTapped) {
  // The row lies 875 to 925 points below the top of the content, so the first view, 0 to 200,
  // doesn't show it, and the last, 800 to 1000, does.
  Node& row = box(content, "row", {200, 50}, {0, -400});
  listen(row);
  EXPECT_EQ(input().obstacle(row), "nothing of it can be seen");
  view.setVerticalPosition(0);
  EXPECT_EQ(input().obstacle(row), std::nullopt);
}

// --- typing -----------------------------------------------------------------------------------------------------------

TEST_F(Interface, AnInputFieldAcceptsOnlyValidCharacters) {
  Node& node = box(canvas, "field", {300, 50});
  node.addChild("Text").setRect(Rect::fill());
  auto& shown = node.child("Text")->add<ui::Text>();
  auto& field = node.add<ui::Input>();
  field.ended.add([&](const std::string& text) { said.push_back(text); });
  // Types the text, steps left over the last letter and deletes the one before it, so the cursor
  // is covered too. The limit cuts the five letters to 刘关张赵, and without 张, 刘关赵 remains; 1a2b3
  // becomes 123 and then 13.
  const auto enter = [&](const std::string& text, Key last) {
    field.setText("");
    input().tap(node);
    input().type(text);
    input().press(Key::Left);
    input().press(Key::Backspace);
    input().press(last);
    untilIdle();
    frames(1);
  };
  field.setLimit(4);
  enter("刘关张赵马", Key::Enter);
  EXPECT_EQ(heard(), Words{"刘关赵"});
  EXPECT_FALSE(field.focused());

  field.setKind(ui::Input::Kind::Number);
  enter("1a2b3", Key::Enter);
  EXPECT_EQ(heard(), Words{"13"});

  field.setKind(ui::Input::Kind::Password);
  enter("abc", Key::Home);
  EXPECT_EQ(shown.text(), "••");
  input().tap(glm::vec2(10, 10));  // a tap outside the field ends the input
  untilIdle();
  EXPECT_EQ(heard(), Words{"ac"});
}

TEST_F(Interface, AnInputFieldRefusesLettersThatTheFontLacks) {
  auto& field = box(canvas, "field", {300, 50}).add<ui::Input>();
  field.focus();
  setClipboardText("刘😀备👨‍👩‍👧 Ван❤️");
  input().press(Key::Paste);
  untilIdle();
  EXPECT_EQ(field.text(), "刘备 Ван");
  field.setKind(ui::Input::Kind::Password);  // its letters aren't shown
  input().type("😀");
  untilIdle();
  EXPECT_EQ(field.text(), "刘备 Ван😀");
}

// To replace a word, a phone's keyboard sends Backspaces and letters in one frame. It also deletes letters that the field has
// refused.
TEST_F(Interface, AKeyboardCanReplaceWhatThePlayerHasTyped) {
  auto& field = box(canvas, "field", {300, 50}).add<ui::Input>();
  field.setLimit(8);
  // With 刘备 in place, 6 of the 9 letters of nihaomama fit. The keyboard still deletes 9: three
  // Backspaces go to the refused letters and six to those in the field. A Backspace alone in its
  // frame counts as the player's and deletes a visible letter, even after a refused one.
  const struct {
    const char* what;
    Words typed;  // one text per frame
    const char* expected;
  } cases[]{
      {"a word", {"nihao", "\b\b\b\b\b你好"}, "刘备你好"},
      {"the middle", {"ab c", "\b\b\bx c"}, "刘备ax c"},
      {"several times in a frame", {"ab\bc\b\bde\bf"}, "刘备df"},
      {"a word that didn't fit", {"nihaomama", "\b\b\b\b\b\b\b\b\b你好妈妈"}, "刘备你好妈妈"},
      {"a word after a refused letter", {"a😀teh", "\b\bhe"}, "刘备athe"},
      {"only a refused letter", {"a👨‍👩", "\b\b\b"}, "刘备a"},
      {"one Backspace is the player's", {"nihaomama", "\b", "\b"}, "刘备niha"},
      {"a word after the player's Backspace", {"nihaomama", "\b", "\b\b\b\b\b\b\b\b你好"}, "刘备你好"},
      {"more than the field has", {"\b\b\b好"}, "好"},
  };
  for (const auto& [what, typed, expected] : cases) {
    field.leave();
    field.setText("刘备");
    field.focus();
    for (const auto& text : typed) {
      // Sends bytes rather than characters, so 你 arrives in three calls and has to be put together
      // again.
      for (const char key : text)
        if (key == '\b') input().keyChanged(Key::Backspace, true), input().keyChanged(Key::Backspace, false);
        else input().textEntered({&key, 1});
      frames(1);
    }
    EXPECT_EQ(field.text(), expected) << what;
  }
}

TEST_F(Interface, AnInputFieldCopiesCutsAndPastes) {
  Node& node = box(canvas, "field", {300, 50});
  auto& field = node.add<ui::Input>();
  input().tap(node);
  input().type("刘备");
  input().press(Key::Cut);
  untilIdle();
  EXPECT_EQ(field.text(), "");
  for (const Key key : {Key::Paste, Key::Copy, Key::Paste}) input().press(key);
  untilIdle();
  EXPECT_EQ(field.text(), "刘备刘备");
}

TEST_F(Interface, AHiddenInputFieldLosesTheCursor) {
  Node& node = box(canvas, "field", {300, 50});
  auto& field = node.add<ui::Input>();
  field.ended.add([&](const std::string& text) { said.push_back(text); });
  input().tap(node);
  input().type("刘备");
  untilIdle();
  ASSERT_TRUE(input().textField);  // while this is set, the phone shows its keyboard
  node.setActive(false);
  // Checked without a frame in between: hiding must end the input at once and still report the
  // text.
  EXPECT_FALSE(input().textField || field.focused());
  EXPECT_EQ(heard(), Words{"刘备"});
}

TEST_F(Interface, AnInputFieldKeepsUnfinishedLettersWhenItLosesTheCursor) {
  Node& node = box(canvas, "field", {300, 50}, {0, 200});
  auto& field = node.add<ui::Input>();
  Node& next = box(canvas, "next", {300, 50}, {0, -200});
  next.add<ui::Input>();
  Node& button = box(canvas, "button", {300, 50});
  button.add<ui::PointerTarget>().click.add([&](const auto&) { said.push_back("sent " + field.text()); });
  field.changed.add([&](const std::string& text) { said.push_back("changed " + text); });
  field.ended.add([&](const std::string& text) { said.push_back("ended " + text); });
  const struct {
    const char* what;
    std::function<void()> end;
    Words also;
  } cases[]{
      {"button", [&] { input().tap(button); }, {"sent 刘备王"}},
      {"next field", [&] { input().tap(next); }},
      {"Tab", [&] { input().press(Key::Tab); }},
      {"Enter", [&] { input().press(Key::Enter); }},
      {"Back", [&] { input().press(Key::Back); }},
      {"destroyed", [&] { node.destroy(); }},
  };
  for (const auto& [what, end, also] : cases) {
    field.setText("刘备");
    input().tap(node);
    untilIdle();
    // 王 is still being composed and not yet part of the text. Whichever way the field loses the
    // cursor, it must adopt the letter and report the change and then the end, both before the
    // button's click, whose listener reads the text.
    input().textComposed("王");
    frames(1);
    said.clear();
    end();
    untilIdle();
    Words expected{"changed 刘备王", "ended 刘备王"};
    expected.insert(expected.end(), also.begin(), also.end());
    EXPECT_EQ(heard(), expected) << what;
    // The letter must neither remain unfinished nor turn up in the next field.
    EXPECT_EQ(input().composing() + next.get<ui::Input>()->text(), "") << what;
  }
}

TEST_F(Interface, UnfinishedLettersCanBeLongerThanTheInputFieldAllows) {
  Node& node = box(canvas, "field", {300, 50});
  node.addChild("Text").setRect(Rect::fill());
  auto& shown = node.child("Text")->add<ui::Text>();
  auto& field = node.add<ui::Input>();
  field.setLimit(3);
  using enum ui::Input::Kind;
  // The limit applies when the letters are adopted: all six are shown, but liu is kept. A number
  // field shows them too and keeps none.
  for (const auto& [kind, seen, kept] :
       {std::tuple(Any, "liubei", "liu"), std::tuple(Password, "••••••", "liu"), std::tuple(Number, "liubei", "")}) {
    field.setText("");
    field.setKind(kind);
    input().tap(node);
    untilIdle();
    input().textComposed("liubei");
    frames(1);
    EXPECT_EQ(shown.text(), seen);
    field.leave();
    EXPECT_EQ(field.text(), kept);
  }
}

// An input method delivers its unfinished letters when it stops, although the field already contains them.
TEST_F(Interface, TheNextFieldDoesntGetLettersOfThePreviousOne) {
  setenv("SDL_VIDEODRIVER", "dummy", 1);
  Window window({.size = {640, 360}});
  unsetenv("SDL_VIDEODRIVER");
  Node& node = box(canvas, "field", {300, 50});
  auto& field = node.add<ui::Input>();
  Scope scope;  // the field still has the cursor when the test ends
  field.ended.add(scope, [&](const std::string& text) {
    said.push_back(text);
    field.setText("");
    field.focus();  // as in the chat, so that the player can write the next message
  });
  const auto deliver = [](SDL_EventType type, const char* text) {
    SDL_Event event{.type = type};
    SDL_strlcpy(type == SDL_TEXTEDITING ? event.edit.text : event.text.text, text, sizeof event.text.text);
    SDL_PushEvent(&event);
  };
  window.frame();
  engine().post([&] { deliver(SDL_TEXTINPUT, "在"); });  // typed during the frame in which the field gets the cursor
  field.focus();
  window.run(2);
  EXPECT_EQ(field.text(), "在");
  field.setText("");
  deliver(SDL_TEXTEDITING, "好");
  window.frame();
  input().press(Key::Enter);
  window.frame();
  // The field has already taken 好 on Enter, so this late copy must be dropped, or it would begin
  // the next message. 吗 is new and must be accepted.
  engine().post([&] { deliver(SDL_TEXTINPUT, "好"); });
  window.run(3);
  EXPECT_EQ(heard(), Words{"好"});
  EXPECT_EQ(field.text(), "");
  deliver(SDL_TEXTINPUT, "吗");
  window.run(2);
  EXPECT_EQ(field.text(), "吗");
}

TEST_F(Interface, AnInputFieldScrollsToTheCursorAndByDragging) {
  Node& node = box(canvas, "field", {300, 100});
  node.addChild("Text").setRect(Rect::fill());
  auto& shown = node.child("Text")->add<ui::Text>();
  auto& field = node.add<ui::Input>();
  field.setManyLines(true);
  const auto sees = [&](int letter) {  // `letter` is counted from the end of the text
    const auto cursors = shown.cursors();
    // There is one position more than letters, and counting from the end makes 0 the cursor after
    // the last letter. The 5 points move it down from the top edge of its line into the line.
    const glm::vec2 place = cursors[cursors.size() - 1 - std::size_t(letter)] - glm::vec2(0, 5);
    return ui::areaOf(node).contains(display().toPixels(glm::vec3(shown.node().toWorld() * glm::vec4(place, 0, 1))));
  };
  // 12 lines of a letter and a line break are 24 characters, so 23 from the end is the position
  // behind the very first letter.
  const int first = 23;
  input().tap(node);
  for (int line = 0; line < 12; ++line) {
    input().type("一");
    input().press(Key::Enter);
  }
  untilIdle();
  frames(2);
  ASSERT_EQ(shown.characterCount(), 24);
  EXPECT_TRUE(sees(0));
  EXPECT_FALSE(sees(first));

  input().tap(glm::vec2(10, 10));
  untilIdle();
  frames(2);
  EXPECT_TRUE(sees(first));
  for (const bool mayWrite : {true, false}) {
    field.setInteractable(mayWrite);
    input().drag(node, {0, 400});
    untilIdle();
    frames(2);
    EXPECT_TRUE(sees(1)) << mayWrite;
    EXPECT_FALSE(field.focused());  // dragging only scrolls and doesn't start typing
    input().drag(node, {0, -400});
    untilIdle();
    frames(2);
  }

  // Without wrapping, the 80 letters form one line, and the field has to scroll sideways.
  shown.setWrap(false);
  field.setInteractable(true);
  field.setText("");
  input().tap(node);
  input().type(std::string(80, 'w'));
  untilIdle();
  frames(2);
  EXPECT_TRUE(sees(1));
  EXPECT_FALSE(sees(80));
}

}  // namespace
