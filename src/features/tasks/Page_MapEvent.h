#pragma once
// Description of an affair, with a button to the screen where generals are sent.
#include "layouts/Page_MapEvent.h"
#include "ui/Com_Time.h"

class Page_MapEvent : public layout::Page_MapEvent<> {
protected:
  void OnLoadedUIObj() override;

private:
  Ref<Com_Time> countdown_;

  void Init();
};
