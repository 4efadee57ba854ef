// Starts the client. `./run --help` explains the options.
#include <SDL_main.h>  // on phones, SDL has its own main(), which calls this one
#include <SDL_platform.h>
#include <fmt/format.h>

#include <cstdlib>
#include <iostream>
#include <map>
#include <optional>

#include "app/AppMain.h"
#include "app/Singleton.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/font.h"
#include "engine/format.h"
#include "engine/heap.h"
#include "engine/window.h"
#include "tools/Page_Gallery.h"
#include "tools/PlayScript.h"
#include "tools/Sandbox.h"
#include "tools/Timings.h"
#include "tools/editors/tool_scene.h"
#include "ui/UIManager.h"

namespace {

// Filled by parse() and read by play(), which takes an empty scene, screenshot, play or data as
// "not given".
struct Options {
  Window::Settings window;
  int frames = 0;
  bool gallery = false, sdkPanel = false, sandbox = false, timings = false;
  std::map<std::string, std::string> settings;  // values that replace those in content/build.json
  std::string scene, screenshot, play, data, package;
};

// Looks up each argument in two tables: switches stand alone, values take the next argument. The
// entries write into `options` by reference, so the tables must not outlive this call. If an
// option is repeated, the last one wins.
Options parse(std::vector<std::string> arguments) {
  Options options;
  const std::map<std::string, std::function<void()>> switches{
      {"--headless", [&] { options.window.headless = true; }}, {"--gallery", [&] { options.gallery = true; }},
      {"--sdk-panel", [&] { options.sdkPanel = true; }},       {"--sandbox", [&] { options.sandbox = true; }},
      {"--timings", [&] { options.timings = true; }},
  };
  const std::map<std::string, std::function<void(const std::string&)>> values{
      {"--frames", [&](const auto& value) { options.frames = parseInt(value).value(); }},
      {"--screenshot", [&](const auto& value) { options.screenshot = value; }},
      {"--scene", [&](const auto& value) { options.scene = value; }},
      {"--play", [&](const auto& value) { options.play = value; }},
      {"--data", [&](const auto& value) { options.data = value; }},
      {"--package", [&](const auto& value) { options.package = value; }},
      {"--draw",
       [&](const auto& value) {
         using enum Window::Settings::Draw;
         // at() throws for any other word, which becomes the error message below.
         options.window.draw = std::map<std::string, Window::Settings::Draw>{{"card", Gpu}, {"memory", Memory}}.at(value);
       }},
      {"--set",
       [&](const auto& value) { options.settings[value.substr(0, value.find('='))] = value.substr(value.find('=') + 1); }},
      {"--size",
       [&](const auto& value) {
         // "1280x720" gives x = 4, so the parts are "1280" and "720". Without an "x", the limit
         // makes substr(x + 1) start beyond the end and throw. Otherwise npos + 1 would wrap to 0,
         // and "1280" would count as both width and height.
         const auto x = std::min(value.find('x'), value.size());
         options.window.size = {parseInt(value.substr(0, x)).value(), parseInt(value.substr(x + 1)).value()};
       }},
  };
  for (std::size_t i = 0; i < arguments.size(); ++i) {
    const auto& name = arguments[i];
    if (const auto known = switches.find(name); known != switches.end()) known->second();
    else if (const auto wanted = values.find(name); wanted != values.end() && i + 1 < arguments.size()) try {
        // Moves i to the value, so the loop doesn't read it as an option, and the message below
        // can quote it: "--draw can't be paper".
        wanted->second(arguments[++i]);
      } catch (const std::exception&) {
        throw std::invalid_argument(fmt::format("{} can't be {}: see ./run --help", name, arguments[i]));
      }
    else throw std::invalid_argument(fmt::format("there is no option {}, or its value is missing: see ./run --help", name));
  }
  options.window.paced = !options.window.headless || options.timings;
  return options;
}

// Singletons are released first, while the engine still exists.
struct Ending {
  ~Ending() {
    singletons::releaseAll();
    endEngine();
  }
};

// Sets up the client, runs a script or the window's loop, and returns the exit code. The order of
// the local objects matters, because they are destroyed in reverse.
int play(const Options& options) {
  keepHeapWarm();
  Font::openInBackground();
  // Must come before the sandbox, which takes its path from files::folder().
  if (!options.data.empty()) files::useFolder(options.data);
  // thread_local, because exit() destroys such objects before all static objects, which the engine uses until its end. Scripts
  // can call exit(), and X11 calls it if the display goes away.
  static thread_local const Ending ending;
  std::optional<Sandbox> servers;
  if (options.sandbox) servers.emplace(files::folder() / "servers", options.package);
  // Provided before the first scene opens, so that its code already finds the replaced values.
  // Each function keeps its own copy of the value.
  for (const auto& [name, value] : options.settings) device().provide(name, [value](const std::string&) { return value; });
  Window window(options.window);
  // Declared after the window that it gets, so it is destroyed before it.
  std::optional<Timings> timings;
  if (options.timings) timings.emplace(window);
  engine().openScene("Start");
  if (options.gallery) Page_Gallery::Start();
  else if (options.sdkPanel) Page_Gallery::Start("ButtonEvent");
  else if (!options.scene.empty()) startToolScene(options.scene);
  else AppMain::Instance().Start();

  bool good = true;
  if (!options.play.empty()) good = PlayScript(options.play, window, servers ? &*servers : nullptr).run();
  else window.run(options.frames);
  // The call stands before `&& good`, so the screenshot is also taken after a failed script.
  if (!options.screenshot.empty()) good = window.screenshot(options.screenshot) && good;
  engine().quitting();
  return good ? EXIT_SUCCESS : EXIT_FAILURE;
}

}  // namespace

int main(int count, char** arguments) {
  // Stays a failure if parse() or play() throws.
  int result = EXIT_FAILURE;
  try {
    // Skips the program's name. Without further arguments, the list is empty.
    result = play(parse({arguments + 1, arguments + count}));
  } catch (const std::exception& error) {
    std::cerr << error.what() << '\n';
  }
  // On iPhones, SDL keeps the app open after main(), with a dead screen.
  if (SDL_GetPlatform() == std::string_view("iOS")) std::exit(result);
  return result;
}
