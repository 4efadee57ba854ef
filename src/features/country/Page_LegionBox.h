#pragma once
// The box that enough merit in one day opens.
#include "layouts/Page_LegionBox.h"

class Page_LegionBox : public layout::Page_LegionBox<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  bool _canget = false;

  void ShowTimeLimit();
  void RefreshSlider();
  void GetAwardClick();
};
