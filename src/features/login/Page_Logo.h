#pragma once
// The publisher's marks and licences, in the build's language. Nothing opens it yet.
#include "ui/UIBase.h"

class Page_Logo : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_LogoChina{this, "Tran_LogoChina"}, Tran_LogoKorea{this, "Tran_LogoKorea"};
};
