// A window on a phone. The two functions below replace those of SDL.
#include <SDL.h>
#include <dlfcn.h>

#include <thread>

#include "engine/input.h"
#include "engine/ui/canvas.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/text.h"
#include "engine/window.h"
#include "engine_fixture.h"

namespace {
// Set by the fixture before it opens the window and read by the replacement for SDL's function
// below.
bool isPhone = false;
// Atomic, because a second thread unlocks the phone while the window is asking for its flags.
std::atomic<bool> isLocked = false;
}  // namespace

extern "C" SDL_bool SDL_HasScreenKeyboardSupport() { return isPhone ? SDL_TRUE : SDL_FALSE; }
// Adds the minimized flag while the phone is locked and otherwise passes on what SDL reports.
// RTLD_NEXT finds the definition after this one. A plain lookup by name could find this function
// again and call it without end.
extern "C" Uint32 SDL_GetWindowFlags(SDL_Window* window) {
  static const auto original = reinterpret_cast<decltype(&SDL_GetWindowFlags)>(dlsym(RTLD_NEXT, "SDL_GetWindowFlags"));
  return original(window) | (isLocked ? SDL_WINDOW_MINIMIZED : 0);
}

namespace {

// Opens the window as if on a phone. The window is optional, so that it can be created after
// isPhone is set, and the destructor closes it before it resets the flags. The password field is
// moved up by 100, so the two fields of height 50 don't overlap.
class Phone : public WithEngine {
protected:
  Phone() {
    isPhone = true;
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    window.emplace(Window::Settings{.size = {640, 360}});
    unsetenv("SDL_VIDEODRIVER");
    canvas.add<ui::Canvas>();
    for (auto* field : {&name, &password}) field->node().setRect({.sizeDelta = {300, 50}});
    password.node().setPosition({0, 100, 0});
  }
  ~Phone() override {
    window.reset();
    isPhone = isLocked = false;
  }
  // Only queues the event; the window handles it when it runs next. It uses nothing of the
  // fixture, so the second thread can call it too.
  static void happens(std::uint8_t what) {
    SDL_Event event{.window = {.type = SDL_WINDOWEVENT, .event = what}};
    SDL_PushEvent(&event);
  }

  Node& canvas = scene.addChild("canvas");
  ui::Input &name = canvas.addChild("name").add<ui::Input>(), &password = canvas.addChild("password").add<ui::Input>();
  std::optional<Window> window;
};

TEST_F(Phone, TheKeyboardStaysHiddenWhenThePlayerHidesIt) {
  name.focus();
  window->run(2);
  EXPECT_TRUE(SDL_IsTextInputActive());
  password.focus();  // the keyboard opens again, because it still knows the text of the first field
  window->run(1);
  // The change of field closes the keyboard for one step and opens it in the next. The field must
  // keep its focus meanwhile, unlike when the player closes the keyboard.
  EXPECT_FALSE(SDL_IsTextInputActive());
  window->run(1);
  EXPECT_TRUE(SDL_IsTextInputActive());
  EXPECT_TRUE(password.focused());

  SDL_StopTextInput();  // SDL calls this function when the player hides the keyboard
  window->run(2);
  EXPECT_FALSE(password.focused());
  EXPECT_FALSE(SDL_IsTextInputActive());
  password.focus();
  window->run(2);
  EXPECT_TRUE(SDL_IsTextInputActive());
}

TEST_F(Phone, TheKeyboardClosesAfterTheTapThatEndsTheInput) {
  name.focus();
  window->run(2);
  // The touch is in the corner, away from both fields. Its start takes the focus from the field,
  // but the keyboard must stay until the finger is lifted.
  input().touch(0, TouchPhase::Began, {10, 10});
  window->run(3);
  EXPECT_FALSE(name.focused());
  EXPECT_TRUE(SDL_IsTextInputActive());
  input().touch(0, TouchPhase::Ended, {10, 10});
  window->run(2);
  EXPECT_FALSE(SDL_IsTextInputActive());
}

TEST_F(Phone, ANameEndsWithItsLastLetter) {
  for (auto* field : {&name, &password}) {
    // The blank at the end is removed from a name but kept in a password, where it may be meant.
    field->setKind(field == &name ? ui::Input::Kind::Any : ui::Input::Kind::Password);
    field->focus();
    input().type("Ван Ли ");  // the keyboard adds a blank to a suggested word
    window->run(2);
    field->leave();
  }
  EXPECT_EQ(name.text(), "Ван Ли");
  EXPECT_EQ(password.text(), "Ван Ли ");

  name.node().addChild("Text").add<ui::Text>().setWrap(true);  // a field for sentences: he may continue after the blank
  name.focus();
  input().type(" идёт ");
  window->run(2);
  name.leave();
  EXPECT_EQ(name.text(), "Ван Ли идёт ");
}

TEST_F(Phone, TypedTextReplacesUnfinishedText) {
  name.focus();
  window->run(2);
  // The first event carries the unfinished syllables and the second the finished word. The result
  // must be the word alone, not both texts in a row.
  for (const auto& [type, text] : {std::pair(SDL_TEXTEDITING, "nihao"), {SDL_TEXTINPUT, "你好"}}) {
    SDL_Event event{.type = Uint32(type)};
    // The size fits both kinds of event, because SDL 2 gives both texts 32 bytes.
    SDL_strlcpy(type == SDL_TEXTEDITING ? event.edit.text : event.text.text, text, sizeof event.text.text);
    SDL_PushEvent(&event);
    window->run(1);
  }
  name.leave();
  EXPECT_EQ(name.text(), "你好");
}

TEST_F(Phone, TheGameSleepsWhileHiddenAndIsDrawnAgainAfterwards) {
  window->run(2);
  SDL_Window* const shown = SDL_GetWindowFromID(1);
  EXPECT_TRUE(SDL_GetWindowFlags(shown) & SDL_WINDOW_FULLSCREEN);
  input().touch(0, TouchPhase::Began, {10, 10});
  window->run(1);
  ASSERT_FALSE(input().idle());

  // The flag must be set before the event, so that the window finds itself minimized when it
  // handles it.
  isLocked = true;
  happens(SDL_WINDOWEVENT_MINIMIZED);
  const std::jthread player([] {
    std::this_thread::sleep_for(std::chrono::milliseconds(500));
    isLocked = false;
    happens(SDL_WINDOWEVENT_RESTORED);
  });
  const double before = engine().unscaledTime();
  const auto changes = engine().changes();
  window->run(1);
  EXPECT_FALSE(isLocked);
  // The player unlocks the phone after 0.5 seconds, but the game's clock must advance by less than
  // 0.4: the time asleep doesn't count.
  EXPECT_LT(engine().unscaledTime(), before + 0.4);
  // A new number of changes makes the game draw again, although nothing in the scene has changed.
  EXPECT_GT(engine().changes(), changes);
  window->run(2);
  EXPECT_TRUE(input().idle());  // the end of the touch got lost
}

}  // namespace
