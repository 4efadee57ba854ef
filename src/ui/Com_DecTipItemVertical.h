#pragma once
// A tip for an item that the player needs: its description, and where he can get it.
#include "layouts/Com_DecTipItemVertical.h"
#include "ui/ItemTip.h"

class Com_DecTipItemVertical : public layout::Com_DecTipItemVertical<ItemTip> {
public:
  void LoadInfo(std::int32_t itemId);

protected:
  void OnLoadedUIObj() override;
};
