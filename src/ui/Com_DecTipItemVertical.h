#pragma once
// The tip for a required item: its description and sources.
#include "layouts/Com_DecTipItemVertical.h"
#include "ui/ItemTip.h"

class Com_DecTipItemVertical : public layout::Com_DecTipItemVertical<ItemTip> {
public:
  void LoadInfo(std::int32_t itemId);

protected:
  void OnLoadedUIObj() override;
};
