/*
 * Sets up the object that stands for the running game and connects the engine's events to it.
 * onCreate() keeps the node, subscribes to pause, focus and quit events, and adds AppFrames to
 * pass on the frame callbacks; sKey() separately reads the key for scripts from a content file.
 * AppFrames finds AppMain through the node they share, so both must stay on it.
 */
#include "app/AppMain.h"

#include <fstream>
#include <nlohmann/json.hpp>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/script/table.h"
#include "sdk/KestoSDK.h"

namespace {

// Forwards the engine's callbacks, such as onUpdate(), to the signals of AppMain, which is on the same node.
class AppFrames : public Behaviour {
  AppMain& app() const { return *node().get<AppMain>(); }
  void onUpdate() override { app().onUpdate(); }
  void onFixedUpdate() override { app().onFixedUpdate(); }
  void onLateUpdate() override { app().onLatedUpdate(); }
  void onDestroy() override { app().onDestroy(); }
};

}  // namespace

// Prefers an AppMain that is already placed over creating one, and searches again whenever the
// stored reference is empty.
AppMain& AppMain::Instance() {
  static Ref<AppMain> instance;
  if (!instance) {
    const auto placed = engine().findAll<AppMain>();
    instance = placed.empty() ? &engine().activeScene().addChild("AppMain").add<AppMain>() : placed.front();
  }
  return *instance;
}

void AppMain::onCreate() {
  engine().keep(node());
  engine().paused.add(scope(), [this](bool pause) {
    onApplicationPause(pause);
    if (pause) KestoSDK::Instance().OnPausePassport();
    else KestoSDK::Instance().OnResumePassport();
  });
  engine().focused.add(scope(), [this](bool focus) { onApplicationFocus(focus); });
  engine().quitting.add(scope(), [this] { onApplicationQuit(); });
  node().add<AppFrames>();
}

// Reads the file once. A failed read is kept too, as an empty string, until the process ends.
const std::string& APPConst::sKey() {
  static const std::string key = [] {
    std::ifstream file(files::content("Encode.json"));
    const auto encode = nlohmann::json::parse(file, nullptr, false);
    if (encode.is_object() && encode.contains("sKey") && encode["sKey"].is_string()) return encode["sKey"].get<std::string>();
    logs::error("content/Encode.json contains no sKey, so no script can be verified, and none will run");
    return std::string();
  }();
  return key;
}
