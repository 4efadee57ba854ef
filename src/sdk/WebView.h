#pragma once
// Shows a web page inside the game, over the whole screen or over a control. Only one page can be open. The page is closed when
// its WebView is deleted.
#include <functional>
#include <string>

#include "sdk/platform/WebViewPlugin.h"

class WebView {
public:
  WebView() = default;
  ~WebView();
  WebView(const WebView&) = delete;
  WebView& operator=(const WebView&) = delete;

  // The next three functions return this object. If they fail, they log the reason and return null.
  WebView* LoadWebView(const std::string& url, Node* rect = nullptr);
  WebView* ShowWebView();
  WebView* HideWebView();
  void DestroyWebView(bool isClearCache, bool isClearCookies);  // ignores `isClearCookies`

  void AddScript(const std::string& js);
  static void RunScript(WebViewPlugin& webView, const std::string& parameter);
  static WebViewPlugin* GetPluginView();

  // Each function replaces the previous handlers of its event.
  WebView& OnPageFinished(std::function<void(int statusCode, const std::string& url)> handle);
  WebView& OnPageErrorReceived(std::function<void(int errorCode, const std::string& message)> handle);
  WebView& OnMessageReceived(std::function<void(const WebViewPlugin::Message& message)> handle);
  WebView& OnShouldClose(std::function<bool()> handle);

  std::function<void()> HandleWebViewDestroy;
  Signal<int, const std::string&> _handlePageError;
  Signal<const WebViewPlugin::Message&> _handleMessageReceived;
  std::function<bool()> _handleShouldClose;  // returns false to keep the page open

private:
  std::function<void(int, const std::string&)> _handlePageFinished;
  Scope listening_;
  std::weak_ptr<void> opened_;  // expires when the page that this object opened is closed

  void listenTo(WebViewPlugin& view);
};
