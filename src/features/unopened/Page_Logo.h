#pragma once
// The publisher's logos and licences for the build's language.
#include "layouts/Page_Logo.h"

class Page_Logo : public layout::Page_Logo<> {
protected:
  void OnLoadedUIObj() override;
};
