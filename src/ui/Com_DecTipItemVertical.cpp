/*
 * Shows an item's description in a tip that has a close button, and closes the tip if showItem()
 * fails.
 */
#include "ui/Com_DecTipItemVertical.h"

#include "data/tables/items.h"

void Com_DecTipItemVertical::OnLoadedUIObj() {
  ItemTip::OnLoadedUIObj();
  setOnClick([this] { CloseDecpTip(); }, Btn_Close);
}

void Com_DecTipItemVertical::LoadInfo(std::int32_t itemId) {
  if (!showItem(itemId)) return CloseDecpTip();
  Txt_ItemUse.say(ItemSheet->Desc);
  keepOnScreen();
}
