#pragma once
// The tip of a bag item that is needed here: what it is for, and where it is to be found.
#include "layouts/Com_DecTipItemVertical.h"
#include "ui/ItemTip.h"

class Com_DecTipItemVertical : public layout::Com_DecTipItemVertical<ItemTip> {
public:
  void LoadInfo(std::int32_t itemId);

protected:
  void OnLoadedUIObj() override;
};
