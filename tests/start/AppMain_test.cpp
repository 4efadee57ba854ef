/*
 * Records one letter for each event that AppMain passes on, so a single string shows both which
 * listeners ran and in what order.
 */
#include "app/AppMain.h"

#include "app_fixture.h"

namespace {

using AppMain_ = WithApp;

TEST_F(AppMain_, ForwardsFramesPauseAndFocusToItsListeners) {
  auto& app = AppMain::Instance();
  EXPECT_EQ(&app, &AppMain::Instance());
  std::string heard;
  const auto note = [&](char what) { return [&heard, what] { heard += what; }; };
  app.onUpdate.add(note('u'));
  app.onFixedUpdate.add(note('f'));
  app.onLatedUpdate.add(note('l'));
  app.onApplicationPause.add([&](bool paused) { heard += paused ? 'P' : 'R'; });
  app.onApplicationFocus.add([&](bool) { heard += 'F'; });
  app.onApplicationQuit.add(note('q'));
  app.onDestroy.add(note('d'));

  engine().closeScene("test");  // AppMain isn't destroyed with the scene
  frames(2, 0.02);
  engine().paused(true);
  engine().paused(false);
  engine().focused(true);
  restartEngine();
  // Each of the two frames gives "ful": fixed update, update, late update. Pausing adds P,
  // resuming R, focus F, and the restart quits before it destroys.
  EXPECT_EQ(heard, "fulfulPRFqd");
}

}  // namespace
