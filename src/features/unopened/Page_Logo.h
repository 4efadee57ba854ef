#pragma once
// The publisher's marks and licences, in the build's language.
#include "layouts/Page_Logo.h"

class Page_Logo : public layout::Page_Logo<> {
protected:
  void OnLoadedUIObj() override;
};
