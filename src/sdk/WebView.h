#pragma once
// A web page inside the game, over the whole screen or over a control. Only one can be open; it goes with who opened it.
#include <functional>
#include <string>

#include "sdk/platform/WebViewPlugin.h"

class WebView {
public:
  WebView() = default;
  ~WebView();
  WebView(const WebView&) = delete;
  WebView& operator=(const WebView&) = delete;

  // These answer this object, or none where they refuse; the log tells why.
  WebView* LoadWebView(const std::string& url, Node* rect = nullptr);
  WebView* ShowWebView();
  WebView* HideWebView();
  void DestroyWebView(bool isClearCache, bool isClearCookies);  // cookies stay all the same

  void AddScript(const std::string& js);
  static void RunScript(WebViewPlugin& webView, const std::string& parameter);
  static WebViewPlugin* GetPluginView();

  // Each takes the place of all handlers of its kind.
  WebView& OnPageFinished(std::function<void(int statusCode, const std::string& url)> handle);
  WebView& OnPageErrorReceived(std::function<void(int errorCode, const std::string& message)> handle);
  WebView& OnMessageReceived(std::function<void(const WebViewPlugin::Message& message)> handle);
  WebView& OnShouldClose(std::function<bool()> handle);

  std::function<void()> HandleWebViewDestroy;
  Signal<int, const std::string&> _handlePageError;
  Signal<const WebViewPlugin::Message&> _handleMessageReceived;
  std::function<bool()> _handleShouldClose;  // false keeps the page open

private:
  std::function<void(int, const std::string&)> _handlePageFinished;
  Scope listening_;
  std::weak_ptr<void> opened_;  // lives as long as the view that this object opened

  void listenTo(WebViewPlugin& view);
};
