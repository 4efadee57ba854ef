/*
 * Keeps settings in a map and mirrors the whole map to a JSON file. The first change sets a flag
 * and starts a delay, and later changes join it. Whichever comes first, the end of the delay or
 * save(), writes the map and clears the flag, so the other has nothing left to write.
 */
#include "engine/preferences.h"

#include <algorithm>
#include <nlohmann/json.hpp>

#include "engine/engine.h"
#include "engine/real_time.h"
#include "engine/saving.h"

namespace {

std::string file() { return files::nameForThisRun("preferences.json"); }
constexpr double saveDelay = 0.5;  // seconds; without a delay, dragging a slider would write the file in every frame

void writeInBackground(const auto& values) {
  auto stored = nlohmann::json::object();
  for (const auto& [key, value] : values) std::visit([&](const auto& plain) { stored[key] = plain; }, value);
  // Invalid UTF-8 in a text is replaced; by default dump() would throw.
  files::writeInBackground(file(), stored.dump(1, ' ', false, nlohmann::json::error_handler_t::replace));
}

}  // namespace

Preferences& preferences() { return engine().service<Preferences>(); }

Preferences::Preferences() {
  load();
  engine().paused.add(scope_, [this](bool paused) {
    if (paused) save();
  });
  engine().quitting.add(scope_, [this] { save(); });
}

void Preferences::load() {
  files::finishWriting();
  const auto text = files::readOrSetAside(files::at(file()));
  if (!text) return;
  const auto stored = nlohmann::json::parse(*text, nullptr, false);
  if (!stored.is_object()) return files::setAside(files::at(file()), file() + " holds no JSON object");
  // Integers are tested first because is_number() is true for them too. A float 2 is stored as
  // 2.0, so it comes back as a float. Values of other types are skipped.
  for (const auto& [key, value] : stored.items())
    if (value.is_number_integer()) values_[key] = value.get<int>();
    else if (value.is_number()) values_[key] = value.get<float>();
    else if (value.is_string()) values_[key] = value.get<std::string>();
}

void Preferences::save() {
  if (std::exchange(changed_, false)) writeInBackground(values_);
  // Waits even if nothing has changed, because an earlier delayed write may still be queued.
  files::finishWriting();
}

void Preferences::set(std::string_view key, Value value) {
  const auto at = values_.find(key);
  // Values of different types are never equal, so replacing int 1 with float 1 is a change.
  if (at != values_.end() && at->second == value) return;
  values_.insert_or_assign(std::string(key), std::move(value));
  saveSoon();
}

void Preferences::remove(std::string_view key) {
  const auto at = values_.find(key);
  if (at == values_.end()) return;
  values_.erase(at);
  saveSoon();
}

void Preferences::clear(std::span<const std::string_view> exceptions) {
  std::erase_if(values_, [&](const auto& entry) { return std::ranges::count(exceptions, entry.first) == 0; });
  saveSoon();
}

void Preferences::saveSoon() {
  if (std::exchange(changed_, true)) return;
  realTimeDelay(scope_, saveDelay, [this] {
    if (std::exchange(changed_, false)) writeInBackground(values_);
  });
}
