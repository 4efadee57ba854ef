#pragma once
#include <string>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"

class AttributionSDK : public Singleton<AttributionSDK> {
  friend Singleton;
  AttributionSDK() = default;

public:
  void TrackRichEvent(const std::string& key, const OrderedMap<std::string, std::string>& args);
};
