#pragma once
// What an affair is about, on the way to sending generals there.
#include "layouts/Page_MapEvent.h"
#include "ui/Com_Time.h"

class Page_MapEvent : public layout::Page_MapEvent<> {
protected:
  void OnLoadedUIObj() override;

private:
  Ref<Com_Time> countdown_;

  void Init();
};
