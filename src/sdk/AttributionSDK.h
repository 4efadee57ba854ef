#pragma once
// Tells the service that knows which advertisement brought the player what the player has reached. The store's edition only.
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
