#pragma once
// Two pages on what to do after the first guide.
#include "layouts/Page_AfterTheNewbie.h"

class Page_AfterTheNewbie : public layout::Page_AfterTheNewbie<> {
protected:
  void OnLoadedUIObj() override;

private:
  bool end = false;  // the second page shows

  void showInfo(bool second);
};
