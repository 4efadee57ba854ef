/*
 * Opens, shows, hides and closes a single web page that is held by the platform services, not by
 * the WebView itself. LoadWebView() creates the view, connects its events through listenTo(), then
 * places, loads and shows it. DestroyWebView() ends a page at the game's request, on a "close"
 * message or when the view asks to close. `opened_` records whether the page that is open now is
 * the one this object opened.
 */
#include "sdk/WebView.h"

#include "app/UTLog.h"
#include "engine/display.h"
#include "sdk/platform/PlatformServices.h"

namespace {

constexpr char URL_PREFIX[] = "http://";
constexpr double transition = 0.4;  // seconds

WebViewPlugin* viewFor(const char* operation) {
  auto* view = WebView::GetPluginView();
  if (!view) UTLog::Warn("{}: no web view is open", operation);
  return view;
}

}  // namespace

// Leaves the page alone if another WebView has opened it since. HandleWebViewDestroy isn't called
// on this path.
WebView::~WebView() {
  if (!opened_.expired()) platform().webView.reset();
}

WebViewPlugin* WebView::GetPluginView() { return platform().webView.get(); }

WebView* WebView::LoadWebView(const std::string& url, Node* rect) {
  if (url.empty()) return UTLog::Warn("加载WebView失败，url不能为空!"), nullptr;
  if (GetPluginView())
    return UTLog::Warn("加载WebView失败，已经存在WebView，不能重复加载，请使用ShowWebView方法显示WebView!"), nullptr;
  platform().webView = platform().makeWebView();
  auto& view = *GetPluginView();
  // Connects the events before loading, so that no result of the load is missed.
  listenTo(view);
  if (rect) {
    view.follow(*rect);
  } else {
    // Looks the view up at each call, because the reference `view` would dangle if the page were
    // gone when the display is resized.
    const auto fillScreen = [] {
      if (auto* open = GetPluginView()) open->setFrame(display().pixels());
    };
    fillScreen();
    display().resized.add(listening_, fillScreen);
  }
  // A url such as "host/page" gets URL_PREFIX in front, while one that contains either prefix is
  // loaded unchanged.
  const bool hasScheme = url.find("https://") != url.npos || url.find(URL_PREFIX) != url.npos;
  view.load(hasScheme ? url : URL_PREFIX + url);
  return ShowWebView();
}

void WebView::listenTo(WebViewPlugin& view) {
  // Drops the connections made for an earlier page, including the one to display().resized, so
  // that no event is handled twice.
  listening_.end();
  view.pageFinished.add(listening_, [this](int status, const std::string& url) {
    UTLog::Log("page finished: {} {}", status, url);
    if (_handlePageFinished) _handlePageFinished(status, url);
  });
  view.pageError.add(listening_, [this](int code, const std::string& message) {
    UTLog::Log("网页加载出错：errorCode = {},errorMessage = {}", code, message);
    _handlePageError(code, message);
  });
  view.messageReceived.add(listening_, [this](const WebViewPlugin::Message& message) {
    UTLog::Log("page message: {}", message.path);
    const auto opened = opened_;  // a copy, because a handler may delete this object
    _handleMessageReceived(message);
    // If the handler has deleted this object or closed the page, `opened` has expired and no
    // member may be touched.
    if (message.path == "close" && !opened.expired()) DestroyWebView(true, true);
  });
  view.shouldClose = [this] {
    // Without a handler, the page may close.
    if (_handleShouldClose && !_handleShouldClose()) return false;
    DestroyWebView(true, true);
    return true;
  };
  opened_ = view.lifetime;
}

WebView* WebView::ShowWebView() {
  auto* view = viewFor("ShowWebView");
  if (view) view->show(transition);
  return view ? this : nullptr;
}

WebView* WebView::HideWebView() {
  auto* view = viewFor("HideWebView");
  if (view) view->hide(transition);
  return view ? this : nullptr;
}

void WebView::DestroyWebView(bool isClearCache, bool) {
  // Hiding also tests whether a page is open, so a second call returns here and the destroy
  // handler isn't called again.
  if (!HideWebView()) return;
  listening_.end();
  // The cache must be cleaned first, because reset() deletes the view.
  if (isClearCache) GetPluginView()->cleanCache();
  platform().webView.reset();
  // Calls a copy, so that the handler may replace HandleWebViewDestroy or delete this object while
  // it runs.
  if (const auto destroyed = HandleWebViewDestroy) destroyed();
}

void WebView::AddScript(const std::string& js) {
  if (auto* view = viewFor("AddScript"))
    view->addScript(js, [](const std::string& resultCode, const std::string&) {
      resultCode == "0" ? UTLog::Log("添加js方法成功") : UTLog::Log("添加js方法失败,resultCode = {}", resultCode);
    });
}

void WebView::RunScript(WebViewPlugin& webView, const std::string& parameter) {
  webView.evaluate(parameter, [](const std::string& resultCode, const std::string& result) {
    resultCode == "0" ? UTLog::Log("运行js函数成功：{}", result) : UTLog::Log("运行js函数失败：resultCode = {}", resultCode);
  });
}

WebView& WebView::OnPageFinished(std::function<void(int, const std::string&)> handle) {
  _handlePageFinished = std::move(handle);
  return *this;
}

WebView& WebView::OnPageErrorReceived(std::function<void(int, const std::string&)> handle) {
  // A Signal can hold several handlers, so the old ones must be removed for the new one to replace
  // them.
  _handlePageError.clear();
  _handlePageError.add(std::move(handle));
  return *this;
}

WebView& WebView::OnMessageReceived(std::function<void(const WebViewPlugin::Message&)> handle) {
  _handleMessageReceived.clear();
  _handleMessageReceived.add(std::move(handle));
  return *this;
}

WebView& WebView::OnShouldClose(std::function<bool()> handle) {
  _handleShouldClose = std::move(handle);
  return *this;
}
