#pragma once
// The loading screen: a picture, a tip and a progress bar.
#include "layouts/Page_LoadLayer.h"

class Page_LoadLayer : public layout::Page_LoadLayer<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& data) override;

private:
  void showProgress(float value);
  void showTip();
  void showPicture();
};
