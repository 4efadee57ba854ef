#pragma once
// Two pages with advice for the time after the first guide.
#include "layouts/Page_AfterTheNewbie.h"

class Page_AfterTheNewbie : public layout::Page_AfterTheNewbie<> {
protected:
  void OnLoadedUIObj() override;

private:
  bool end = false;  // true on the second page

  void showInfo(bool second);
};
