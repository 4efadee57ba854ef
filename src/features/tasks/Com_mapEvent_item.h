#pragma once
// A military affair in their list: how it stands, and the button for what comes next.
#include "layouts/Com_mapEvent_item.h"
#include "protocol/world/Affairs.h"

void attendTo(const CLS_Affairs& affair);  // claims its reward when it is done, else shows who goes

class Com_mapEvent_item : public layout::Com_mapEvent_item<> {
public:
  void Init(const CLS_Affairs& affair);
  void refreshTime();  // that is left

protected:
  void OnLoadedUIObj() override;

private:
  CLS_Affairs affair_;
};
