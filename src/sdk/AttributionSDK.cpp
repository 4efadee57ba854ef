#include "sdk/AttributionSDK.h"

#include "engine/log.h"

AttributionSDK& MainManager::Attribution() { return AttributionSDK::Instance(); }

void AttributionSDK::TrackRichEvent(const std::string&, const OrderedMap<std::string, std::string>&) {
  notBuilt("AttributionSDK.TrackRichEvent");
}
