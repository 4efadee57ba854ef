#pragma once
// Button that opens the game's online guide over the whole screen, and stops the music meanwhile. No screen has this button yet.
#include "engine/component.h"
#include "sdk/WebView.h"

class WebViewControll : public Component {
public:
  void OpenButtonClicked();

protected:
  void onCreate() override;

private:
  WebView web;

  void setReading(bool reading);
};
