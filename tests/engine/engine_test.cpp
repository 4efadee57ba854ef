/*
 * Steps the engine by hand and checks the order of component calls, the lifetime of tasks, delays
 * and subscriptions, and the placing of rectangles. A speaker component and the callbacks write
 * words into one shared list; a test empties it with heard() and compares what came since. Calls
 * made before the part under test therefore need a heard() of their own to clear them.
 */
#include "engine/engine.h"

#include "engine/task.h"
#include "engine_fixture.h"

namespace {

using Engine_ = WithEngine;

std::vector<std::string> said;

class Speaker : public Behaviour {
public:
  std::string words = "none";
  Task<> wait() {
    said.push_back("begin");
    co_await nextFrame();
    said.push_back("next");
    co_await seconds(1);
    said.push_back("later");
  }
  Task<int> number() {
    co_await nextFrame();
    co_return 7;
  }
  Task<> sum() {
    const int first = co_await number();
    said.push_back(std::to_string(first + co_await number()));
  }
  Task<> destroySelf() {
    // The node lives on until the end of the step, so the task still gets its next frame, but not
    // the one after.
    node().destroy();
    co_await nextFrame();
    said.push_back("last frame");
    co_await nextFrame();
    said.push_back("never");
  }

protected:
  void onCreate() override { said.push_back("create " + words); }
  void onEnable() override { said.push_back("enable"); }
  void onStart() override { said.push_back("start"); }
  void onUpdate() override { said.push_back("update"); }
  void onDisable() override { said.push_back("disable"); }
  void onDestroy() override { said.push_back("destroy"); }
  // Runs before onCreate() of the copy, which is why the copy says "create hello" and not "create
  // none".
  void copyFrom(const Component& other) override { words = static_cast<const Speaker&>(other).words; }
};

std::vector<std::string> heard() { return std::exchange(said, {}); }
using Words = std::vector<std::string>;

TEST_F(Engine_, CallsAComponentsFunctionsInOrder) {
  heard();
  Node& node = scene.addChild("speaker");
  node.setActive(false);
  // On an inactive node onCreate() is put off, so words set after add() are in place when it runs.
  node.add<Speaker>().words = "hello";
  engine().step(0.1);
  EXPECT_EQ(heard(), Words{});
  node.setActive(true);
  EXPECT_EQ(heard(), (Words{"create hello", "enable"}));
  engine().step(0.1);
  EXPECT_EQ(heard(), (Words{"start", "update"}));

  Node& copy = node.copy(scene);
  EXPECT_EQ(copy.name, "speaker(Clone)");
  // Copying creates and enables at once, but onStart() waits for the next step.
  EXPECT_EQ(heard(), (Words{"create hello", "enable"}));

  const Ref<Node> ref = copy;
  const Ref<Speaker> speaker = copy.get<Speaker>();
  copy.destroy();
  copy.destroy();
  EXPECT_TRUE(ref);
  engine().step(0.1);
  EXPECT_FALSE(ref);
  EXPECT_THROW(speaker->words.clear(), DeadObject);
  // The doomed copy still starts and updates in this step, beside the update of the original. The
  // second destroy() adds nothing: "disable" and "destroy" come once.
  EXPECT_EQ(heard(), (Words{"start", "update", "update", "disable", "destroy"}));
}

TEST_F(Engine_, SubscriptionsDelaysAndTasksEndWithTheirComponent) {
  Signal<int> signal;
  Node& node = scene.addChild("speaker");
  auto& speaker = node.add<Speaker>();
  signal.add(speaker.scope(), [](int number) { said.push_back("signal " + std::to_string(number)); });
  engine().scheduler.after(speaker.scope(), 0.05, [] { said.push_back("delay"); });
  node.setActive(false);
  heard();

  (void)speaker.wait();
  signal(3);
  engine().step(0.1);
  // Deactivating a node doesn't end its subscriptions, delays and tasks.
  EXPECT_EQ(heard(), (Words{"begin", "signal 3", "next", "delay"}));
  node.destroy();
  engine().step(0.1);
  heard();
  signal(4);
  engine().step(2);
  EXPECT_EQ(heard(), Words{});
  EXPECT_TRUE(signal.empty());
}

TEST_F(Engine_, TasksCanAwaitTasksAndDestroyTheirOwner) {
  auto& speaker = scene.addChild("speaker").add<Speaker>();
  // A disabled component isn't updated, so "update" doesn't mix with the words of its tasks.
  speaker.setEnabled(false);
  heard();
  (void)speaker.sum();
  // Each number() takes one frame, so the sum 7 + 7 is ready after two.
  for (int i = 0; i < 2; ++i) engine().step(0.1);
  EXPECT_EQ(heard(), (Words{"14"}));
  (void)speaker.destroySelf();
  for (int i = 0; i < 2; ++i) engine().step(0.1);
  // "disable" is missing because the component was disabled already.
  EXPECT_EQ(heard(), (Words{"last frame", "destroy"}));
}

TEST_F(Engine_, ATaskCanAwaitAnAnswerThatIsEarlyLateOrMissing) {
  Scope scope;
  const auto ask = [](Scope&, Answer<int>::Later later) -> Task<> {
    try {
      said.push_back(std::to_string(co_await later));
    } catch (const TaskEnded&) {
      said.push_back("none");
    }
  };
  heard();
  {
    const Answer<int> early, late, never;
    early(1);
    (void)ask(scope, early.later());
    (void)ask(scope, late.later());
    (void)ask(scope, never.later());
    // The waiting task goes on inside this call, before any step.
    late(2);
    EXPECT_EQ(heard(), (Words{"1", "2"}));
  }
  // The last unanswered promise went away with the block above; its task gets TaskEnded in the
  // next step.
  engine().step(0.1);
  EXPECT_EQ(heard(), (Words{"none"}));
}

TEST_F(Engine_, DelaysRunInOrderAndInScaledTime) {
  heard();
  auto& scheduler = engine().scheduler;
  scheduler.after(0.2, [] { said.push_back("second"); });
  scheduler.after(0.1, [] { said.push_back("first"); });
  // A negative delay is due at once, so it runs even while scaled time stands still.
  scheduler.after(-1, [] { said.push_back("at once"); }, "tag");
  scheduler.after(0, [] { said.push_back("cancelled"); }, "12");
  scheduler.after(0.1, [&] {
    said.push_back("third");
    scheduler.after(0, [] { said.push_back("next frame"); });
  });
  scheduler.cancel("12");
  engine().timeScale = 0;
  engine().step(5);
  EXPECT_EQ(heard(), (Words{"at once"}));
  engine().timeScale = 1;
  engine().step(0.5);
  // "first" and "third" are both due at 0.1 and keep the order in which they were added; "second"
  // follows at 0.2.
  EXPECT_EQ(heard(), (Words{"first", "third", "second"}));
  // A delay of 0 added by a running delay waits for the next step, even one of length 0.
  engine().step(0);
  EXPECT_EQ(heard(), (Words{"next frame"}));
}

TEST_F(Engine_, PlacesRectanglesByAnchorsAndKeepsWorldPlaces) {
  Node& screen = scene.addChild("screen");
  screen.setRect({.sizeDelta = {1280, 720}});
  Node& corner = screen.addChild("corner");
  corner.setRect(
      {.anchorMin = {1, 1}, .anchorMax = {1, 1}, .pivot = {1, 1}, .anchoredPosition = {-10, -10}, .sizeDelta = {100, 50}});
  // The screen's corner is at (640, 360), and the offset of -10 gives (630, 350).
  EXPECT_EQ(corner.worldPosition(), glm::vec3(630, 350, 0));
  Node& filled = corner.addChild("filled");
  filled.setRect(Rect::fill());
  EXPECT_EQ(filled.size(), glm::vec2(100, 50));
  // The corner's pivot is its upper right, so its centre lies half its size lower and to the left:
  // 630 - 50 and 350 - 25.
  EXPECT_EQ(filled.worldPosition(), glm::vec3(580, 325, 0));
  screen.changeRect([](Rect& rect) { rect.sizeDelta = {1000, 720}; });
  // The right edge moves from 640 to 500, so x becomes 500 - 10 - 50 = 440.
  EXPECT_EQ(filled.worldPosition(), glm::vec3(440, 325, 0));
  filled.setParent(screen);
  EXPECT_EQ(filled.worldPosition(), glm::vec3(440, 325, 0));
}

}  // namespace
