/*
 * Answers questions about the phone from a table of named methods. The constructor adds a function
 * for each entry of build.json, which returns the entry's value and ignores its argument; a later
 * provide() with the same name replaces it. The device's id doesn't come from this table but from
 * a file of its own.
 */
#include "engine/device.h"

#include <SDL_error.h>
#include <SDL_keyboard.h>
#include <SDL_misc.h>

#include <fstream>
#include <nlohmann/json.hpp>

#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"

Device& device() { return engine().service<Device>(); }

Device::Device() {
  browser = [](const std::string& url) {
    if (SDL_OpenURL(url.c_str()) != 0) logs::warning("can't open {}: {}", url, SDL_GetError());
  };
  std::ifstream file(files::content("build.json"));
  // With exceptions turned off, a missing or broken file gives a discarded value, which isn't an
  // object.
  const auto settings = nlohmann::json::parse(file, nullptr, false);
  if (settings.is_object()) {
    for (const auto& [name, answer] : settings.items())
      provide(name, [text = answer.is_string() ? answer.get<std::string>() : answer.dump()](const std::string&) { return text; });
  } else {
    logs::error("content/build.json is missing or isn't a JSON object: all build settings are empty");
  }
}

std::string Device::call(std::string_view method, const std::string& argument) const {
  const auto at = methods_.find(method);
  if (at == methods_.end()) {
    logs::once(logs::Kind::Warning, fmt::format("the device has no method {}", method));
    return {};
  }
  std::string answer;
  guarded(method, [&] { answer = at->second(argument); });
  return answer;
}

// Each answer other than "iOS" counts as Android, also the empty one of a missing method.
Device::Platform Device::platform() const { return call("Platform") == "iOS" ? Platform::Ios : Platform::Android; }

std::string Device::uniqueId() const {
  constexpr auto file = "device.id";
  // Matches the form that digest::uniqueId() makes, so a file that was cut short leads to a new
  // id.
  const auto isWhole = [](const std::string& id) {
    return id.size() == 32 && id.find_first_not_of("0123456789abcdef") == std::string::npos;
  };
  if (!id_.empty()) return id_;
  if (const auto stored = files::readOrSetAside(files::at(file)); stored && isWhole(*stored)) return id_ = *stored;
  id_ = digest::uniqueId();
  guarded("saving the device's id", [this] { files::write(file, id_); });
  return id_;
}

bool Device::hasScreenKeyboard() const { return SDL_HasScreenKeyboardSupport(); }

void Device::quit() const { engine().running = false; }
