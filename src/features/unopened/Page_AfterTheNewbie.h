#pragma once
// Two pages of advice for players who have finished the guide for new players.
#include "layouts/Page_AfterTheNewbie.h"

class Page_AfterTheNewbie : public layout::Page_AfterTheNewbie<> {
protected:
  void OnLoadedUIObj() override;

private:
  bool end = false;  // true on the second page

  void showInfo(bool second);
};
