#pragma once
// Creating a lord, last step: the opening story. A tap at its end, or on Skip, opens the city.
#include "layouts/Page_PreFace.h"

class Page_PreFace : public layout::Page_PreFace<> {
protected:
  void OnLoadedUIObj() override;

private:
  static void goOn();
};
