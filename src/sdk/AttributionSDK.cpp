/*
 * Packs settings and events into JSON text and passes them to the device layer; `Init()` does so
 * in each mode, and outside release mode it turns on `debug`.
 */
#include "sdk/AttributionSDK.h"

#include <nlohmann/json.hpp>

#include "app/AppMain.h"
#include "engine/device.h"

AttributionSDK& MainManager::Attribution() { return AttributionSDK::Instance(); }

void AttributionSDK::Init() {
  const nlohmann::json settings{{"customerUserId", device().uniqueId()}, {"debug", AppMain::mode != AppMode::Release}};
  device().call("InitAttribution", settings.dump());
}

void AttributionSDK::TrackRichEvent(const std::string& key, const OrderedMap<std::string, std::string>& args) {
  if (AppMain::mode != AppMode::Release || AppMain::Instance().SDKType != ESDKType::Korea) return;
  // Without this empty object, an event without arguments would have no `values`.
  nlohmann::json event{{"name", key}, {"values", nlohmann::json::object()}};
  for (const auto& [name, value] : args) event["values"][name] = value;
  device().call("TrackRichEvent", event.dump());
}
