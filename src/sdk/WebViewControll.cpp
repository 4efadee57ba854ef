/*
 * Opens the guide when the button is clicked, and keeps the button and the music in step with it.
 * A successful load calls setReading(true); a page error or the closing of the page calls
 * setReading(false).
 */
#include "sdk/WebViewControll.h"

#include "app/prompt.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "engine/ui/button.h"
#include "resources/MusicManager.h"
#include "sdk/SDKManager.h"

void WebViewControll::onCreate() {
  node().getOrAdd<ui::Button>().clicked.add(scope(), [this] { OpenButtonClicked(); });
  web.OnPageErrorReceived([this](int, const std::string&) { setReading(false); });
  web.HandleWebViewDestroy = [this] { setReading(false); };
}

void WebViewControll::OpenButtonClicked() {
  constexpr int oldestAndroid = 21;
  // Version 20 gets the prompt, 21 goes on.
  if (SDKManager::Instance().AndroidVersion() < oldestAndroid) return prompt("android_tips01");
  if (web.LoadWebView(device().call("GameGuidePage"))) setReading(true);
}

void WebViewControll::setReading(bool reading) {
  node().get<ui::Button>()->setInteractable(!reading);
  auto& music = MainManager::Music().mBGAudioSource();
  reading ? music.stop() : music.play();
}
