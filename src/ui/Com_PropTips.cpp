/*
 * Places an item's tip next to the tapped icon, then fills it from the item's row in the table.
 */
#include "ui/Com_PropTips.h"

#include "data/tables/items.h"
#include "ui/Com_PropIcon.h"
#include "ui/item_looks.h"

// Places the tip beside the icon, on the side towards the middle of the parent node.
void Com_PropTips::SetTipsPos(const Com_PropIcon& item) {
  const float x = node().parent()->toLocal(item.node().worldPosition()).x;
  // Half of both widths together: 100 and 300 give 200, so an icon at x = 50 puts the tip at x =
  // -150.
  const float away = (item.Img_Frame.node().size().x + Img_TipsBg.node().size().x) / 2;
  node().setPosition({x > 0 ? x - away : x + away, 0, 0});
}

void Com_PropTips::SetTipsInfo(std::int32_t id, const Com_PropIcon& item) {
  SetTipsPos(item);
  const auto* row = ConfigUtil::mConfigItemData.find(id);
  // The tip has already moved here, but it keeps its earlier picture and texts.
  if (!row) return logs::error("道具表不存在当前id{}", id);
  Img_Iocn.show(row->Icon);
  Img_Frame.show(UIDataManager::mItemQuality(row->Quality));
  Txt_Name.say(row->Name);
  Txt_Lv.say("PropTips_level", row->Level);
  Txt_Describe.say(row->Desc);
  const auto note = [](bool holds, const char* key) { return holds ? LanguageManager::GetTextByKey(key) + "  " : ""; };
  Txt_Introduce.show(note(row->CanTrade == 0, "PropTips_noTrade") + note(row->SellPrice == -1, "PropTips_noSale"));
}
