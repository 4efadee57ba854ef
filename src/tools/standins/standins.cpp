#include "tools/standins/standins.h"

#include "engine/device.h"
#include "sdk/platform/PlatformServices.h"

namespace {

class StandInPush : public PushPackage {
  bool initialize() override {
    platform().later([this] { registered("stand-in", device().uniqueId()); });
    return true;
  }
};

}  // namespace

void standIns::install(const std::string& publisherUrl, Cashier cashier) {
  device().provide("PublisherStandIn", [publisherUrl](const std::string&) { return publisherUrl; });
  auto& phone = platform();
  phone.accounts = accounts();
  phone.store = store(cashier);
  phone.oneStore = oneStore(cashier, publisherUrl);
  phone.push = std::make_unique<StandInPush>();
  phone.makeWebView = webView;
}
