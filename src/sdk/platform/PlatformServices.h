#pragma once
// Services of other companies on the phone, such as app stores. The default objects represent a device without these services. A
// build for phones must replace these objects before the game starts.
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

  void later(std::function<void()> answer);  // calls `answer` in the next frame
};

inline PlatformServices& platform() { return PlatformServices::Instance(); }
