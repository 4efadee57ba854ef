#pragma once
// Services that other companies provide on the phone, such as app stores. By default, the game runs as on a device without these
// services. A build for phones must set its own objects here before the game starts, as tools/standins does for tests.
#include <functional>
#include <memory>

#include "app/Singleton.h"
#include "sdk/platform/AccountPlatform.h"
#include "sdk/platform/OneStorePlugin.h"
#include "sdk/platform/PurchasePackage.h"
#include "sdk/platform/PushPackage.h"
#include "sdk/platform/WebViewPlugin.h"

class PlatformServices : public Singleton<PlatformServices> {
  friend Singleton;
  PlatformServices() = default;

public:
  std::unique_ptr<AccountPlatform> accounts = std::make_unique<AccountPlatform>();
  std::unique_ptr<PurchasePackage> store = std::make_unique<PurchasePackage>();
  std::unique_ptr<OneStorePlugin> oneStore = std::make_unique<OneStorePlugin>();
  std::unique_ptr<PushPackage> push = std::make_unique<PushPackage>();
  std::function<std::unique_ptr<WebViewPlugin>()> makeWebView = [] { return std::make_unique<WebViewPlugin>(); };
  std::unique_ptr<WebViewPlugin> webView;  // the open web page, or null

  void later(std::function<void()> answer);  // calls `answer` in the next frame, because services never answer during the request
};

inline PlatformServices& platform() { return PlatformServices::Instance(); }
