#pragma once
// Shows the game's title. The Chinese version also shows the publisher's licences.
#include "layouts/Page_Logo.h"

class Page_Logo : public layout::Page_Logo<> {
protected:
  void OnLoadedUIObj() override;
};
