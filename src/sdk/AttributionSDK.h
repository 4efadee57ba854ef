#pragma once
// Reports the player's progress to a service that measures the success of advertisements. Sends events only in release mode, and
// only from builds for the app stores (ESDKType::Korea).
#include <string>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"

class AttributionSDK : public Singleton<AttributionSDK> {
  friend Singleton;
  AttributionSDK() = default;

public:
  void Init();
  void TrackRichEvent(const std::string& key, const OrderedMap<std::string, std::string>& args);
};
