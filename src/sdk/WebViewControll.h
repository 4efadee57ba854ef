#pragma once
// Opens the game's guide over the whole screen when its button is tapped, and stops the music meanwhile. No button uses this yet.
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
