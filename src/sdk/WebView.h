#pragma once
// A web page inside the game, over the whole screen or over a control. Only one can be open. It is closed when the object that
// opened it is deleted.
#include <functional>
#include <string>

#include "sdk/platform/WebViewPlugin.h"

class WebView {
public:
  WebView() = default;
  ~WebView();
  WebView(const WebView&) = delete;
  WebView& operator=(const WebView&) = delete;

  // The first three functions return this object, or null if they fail. They log the reason.
  WebView* LoadWebView(const std::string& url, Node* rect = nullptr);
  WebView* ShowWebView();
  WebView* HideWebView();
  void DestroyWebView(bool isClearCache, bool isClearCookies);  // cookies are never deleted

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
