#pragma once
// The making of a lord, last step: the opening story. Its end, or a tap that skips it, leads into the city.
#include "layouts/Page_PreFace.h"

class Page_PreFace : public layout::Page_PreFace<> {
protected:
  void OnLoadedUIObj() override;

private:
  static void goOn();
};
