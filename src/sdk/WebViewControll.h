#pragma once
// Makes its button open the game's guide, over the whole screen. The music waits meanwhile. No button has it yet.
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
