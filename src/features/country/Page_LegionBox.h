#pragma once
// Screen with an award box. The player can open the box if he earns enough merit in a day.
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
