#pragma once
// Shows the web page that announces events. The player can choose not to see it again on the same day.
#include "layouts/Page_ActivityRank.h"
#include "sdk/WebView.h"

class Page_ActivityRank : public layout::Page_ActivityRank<> {
protected:
  void OnLoadedUIObj() override;

private:
  WebView web;

  void ShowActivityRank();
  void CloseActyRank();
};
