/*
 * Moves and fades a node in frames of known length and compares its place after each step with the
 * value worked out by hand. The tweens get callbacks from say(), which collect words in the order
 * of the calls, and heard() hands these over and empties the list. Each tween belongs to a Scope
 * and a target and ends early when either is gone. Most moves are linear, so that the expected
 * places are simple fractions.
 */
#include "engine/tween.h"

#include "engine/ui/image.h"
#include "engine_fixture.h"

namespace {

class Tweening : public WithEngine {
protected:
  Node& node = scene.addChild("node");
  Scope scope;
  std::vector<std::string> said;

  std::function<void()> say(const std::string& what) {
    return [this, what] { said.push_back(what); };
  }
  std::vector<std::string> heard() { return std::exchange(said, {}); }
};
using Words = std::vector<std::string>;

TEST_F(Tweening, StartsAtTheCurrentPositionAndUsesScaledTime) {
  // The node is moved after this call, yet the tween starts from the new place: it reads its start
  // in its first frame. A quarter of the way from 2 to 10 is 4.
  tween::localMoveX(scope, node, 10, 1).ease(Ease::Linear).onDone(say("done")).onKill(say("over"));
  node.setPosition({2, 5, 0});
  frames(1, 0.25);
  EXPECT_EQ(node.position(), glm::vec3(4, 5, 0));
  engine().timeScale = 0;
  frames(5, 0.25);
  EXPECT_EQ(node.position(), glm::vec3(4, 5, 0));
  // Time runs twice as fast now, but paused tweens must still stand still.
  engine().timeScale = 2;
  tween::pauseAll();
  frames(5, 0.25);
  EXPECT_EQ(node.position(), glm::vec3(4, 5, 0));
  tween::resumeAll();
  EXPECT_EQ(heard(), Words{});
  // Two frames of 0.25 seconds at double speed add a full second to the 0.25 already played. The
  // tween stops exactly at 10 instead of going past it.
  frames(2, 0.25);
  EXPECT_EQ(node.position(), glm::vec3(10, 5, 0));
  // onKill also follows a normal end, after onDone.
  EXPECT_EQ(heard(), (Words{"done", "over"}));
}

TEST_F(Tweening, AKilledTweenDoesntComplete) {
  auto first = tween::localMoveY(scope, node, 10, 1).ease(Ease::Linear).onDone(say("done")).onKill(say("over"));
  frames(1, 0.5);
  // The node stays where the tween had brought it, halfway at 5, and doesn't jump to the end.
  tween::kill(node);
  frames(4, 0.5);
  EXPECT_EQ(node.position().y, 5);
  EXPECT_FALSE(first.running());
  EXPECT_EQ(heard(), Words{"over"});

  Node& gone = scene.addChild("gone");
  tween::localMoveY(scope, gone, 10, 1).onDone(say("done")).onKill(say("over"));
  // When the target or the scope is gone, neither callback may run, because what it refers to
  // could be gone too.
  gone.destroy();
  {
    Scope ended;
    tween::localMoveY(ended, node, 10, 1).onDone(say("done")).onKill(say("over"));
  }
  frames(4, 0.5);
  EXPECT_EQ(node.position().y, 5);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(Tweening, ASequenceSkipsNothingInALongFrame) {
  auto& image = node.add<ui::Image>();
  const auto play = [&] {
    node.setPosition({0, 0, 0});
    image.setAlpha(0);
    // The three parts take one second each: the move until 1, the pause until 2, the fade until 3.
    tween::sequence(scope, {tween::localMoveX(scope, node, 10, 1).ease(Ease::Linear).onDone(say("moved")), tween::pause(1),
                            tween::fade(scope, image, 1, 1).onDone(say("shown"))})
        .onDone(say("done"));
  };
  play();
  frames(1, 0.5);
  EXPECT_EQ(node.position().x, 5);
  // Reaches 1.5 seconds. The rest of the frame after the move counts towards the pause, so no time
  // is lost between the parts.
  frames(1, 1);
  EXPECT_EQ(node.position().x, 10);
  EXPECT_EQ(image.alpha(), 0);
  EXPECT_EQ(heard(), Words{"moved"});
  // Reaches 3 seconds: ends the pause and plays the whole fade in a single frame.
  frames(1, 1.5);
  EXPECT_EQ(image.alpha(), 1);
  EXPECT_EQ(heard(), (Words{"shown", "done"}));

  play();
  // One frame covers the whole sequence, and the callbacks still come one by one in their order.
  frames(1, 9);
  EXPECT_EQ(node.position().x, 10);
  EXPECT_EQ(heard(), (Words{"moved", "shown", "done"}));
}

TEST_F(Tweening, RepeatsForwardsAndBackwards) {
  // The 3 counts all passes, including the first. They go to 10, back to 0 and to 10 again, and
  // onDone comes once, after the last.
  tween::localMoveX(scope, node, 10, 1).ease(Ease::Linear).repeat(3, true).onDone(say("done"));
  std::vector<float> places;
  for (int i = 0; i < 6; ++i) {
    frames(1, 0.5);
    places.push_back(node.position().x);
  }
  EXPECT_EQ(places, (std::vector<float>{5, 10, 5, 0, 5, 10}));
  EXPECT_EQ(heard(), Words{"done"});
}

}  // namespace
