#pragma once
// Shows a notice from the game's operator.
#include "layouts/Page_Notice.h"

class Page_Notice : public layout::Page_Notice<> {
protected:
  void OnLoadedUIObj() override;
};
