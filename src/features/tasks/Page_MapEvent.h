#pragma once
// Describes a military affair (a task for the player's generals). A button opens the screen where he selects the generals.
#include "layouts/Page_MapEvent.h"
#include "ui/Com_Time.h"

class Page_MapEvent : public layout::Page_MapEvent<> {
protected:
  void OnLoadedUIObj() override;

private:
  Ref<Com_Time> countdown_;

  void Init();
};
