#pragma once
// The tip of a bag item that is needed here: what it is for, and where it is to be found.
#include "ui/ItemTip.h"

class Com_DecTipItemVertical : public ItemTip {
public:
  void LoadInfo(std::int32_t itemId);

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_ItemUse{this, "Txt_ItemUse"};
  Button Btn_Close{this, "Btn_Close"};
};
