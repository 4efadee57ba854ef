#pragma once
// What others have put on the phone. A port to a phone sets its own before the game starts, as tools/standins does.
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
  std::unique_ptr<WebViewPlugin> webView;  // the one that is open

  void later(std::function<void()> answer);  // in the next frame: no service answers inside the call
};

inline PlatformServices& platform() { return PlatformServices::Instance(); }
