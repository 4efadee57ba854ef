/*
 * Fills the rows for awakening paths and for the step or item shown next to them. Both overloads
 * of SetMartialOrMateItem end in the private show, which draws the frame, icon and label and
 * stores the translated name for SetCurItemName. The item overload also keeps the owned and needed
 * numbers, which deductMate later changes. Taps are bound once on load and go to the callback
 * stored last.
 */
#include "features/unopened/generals/martial_rows.h"

#include "data/LanguageManager.h"
#include "data/tables/items.h"
#include "engine/format.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"

void SolMartialItem::OnLoadedUIObj() {
  ClickAddEvent.bind(*this, Btn_UpMartialLv.node());
  ClickIcon.bind(*this, Img_MartialIcon.node());
}

void SolMartialItem::SetMartialItem(int curlv, const CLS_WarriorInfo& warriorinfo, int index, PointerCallback clickAddEvent,
                                    PointerCallback clickIcon) {
  constexpr std::array growths{"攻击成长", "防御成长", "谋略成长"};
  // An empty callback keeps the earlier one, so a row can be refreshed without passing its
  // handlers again.
  if (clickAddEvent) ClickAddEvent.call = std::move(clickAddEvent);
  if (clickIcon) ClickIcon.call = std::move(clickIcon);
  // A level above 0 counts as activated and shows its own data; at level 0 the row previews step
  // 1, in the other colour and with the button visible.
  bMaxLv = curlv > 0;
  const char* color = bMaxLv ? "BDFF65FF" : "65F9FFFF";
  Btn_UpMartialLv.setActive(!bMaxLv);
  Txt_Activation.show(getTextColorString(bMaxLv ? "已激活" : "未激活", color));

  MartialData = GetWarriorWakeData(warriorinfo.ConfigId, bMaxLv ? curlv : curlv + 1);
  // Type counts from 1 while index counts from 0, so index 1 gives Type 2 and the label "防御成长". It
  // is set before shown() is called on the record.
  MartialData.Type = index + 1;
  const auto way = MartialData.shown();
  if (index >= 0 && index < int(growths.size()))
    Txt_AttBonusAtk.show(getTextColorString(fmt::format("{}+{}", growths[std::size_t(index)], numberText(way.Grow)), color));
  Txt_MartialName.say(way.Name);
  Img_MartialIcon.show(way.Icon, true);
}

void SolMartialOrMaterial::show(int quality, const std::string& icon, const std::string& name, const char* purpose,
                                bool showName) {
  MainManager::LoadSprite().setImageSprite(node().getOrAdd<ui::Image>(), UIDataManager::mItemQuality(quality));
  Img_MartialOrMaterialIcon.show(icon);
  // The label first shows the purpose; the real name waits here until SetCurItemName puts it in
  // the same text.
  curItemName = LanguageManager::GetTextByKey(name);
  Txt_MateriaName.show(purpose);
  Txt_MateriaName.setActive(showName);
}

void SolMartialOrMaterial::SetMartialOrMateItem(const CLS_TrainInfo& next, bool showName, PointerCallback clickItem) {
  if (clickItem) ClickItem.call = std::move(clickItem);
  // The step's level is passed as the quality, so the frame changes with the level.
  show(next.Level, next.shown().Icon, next.shown().Name, "下一级", showName);
  Txt_MaterialNum.setActive(false);
}

void SolMartialOrMaterial::SetMartialOrMateItem(const CLS_ItemNeedInfo& need, bool showName, PointerCallback clickItem,
                                                bool showNum) {
  if (clickItem) ClickItem.call = std::move(clickItem);
  Cout = need.Count;
  Demand = need.CountNeed;
  if (const auto* item = ConfigUtil::mConfigItemData[need.Id]) show(item->Quality, item->Icon, item->Name, "升级材料", showName);
  showCount();
  Txt_MaterialNum.setActive(showNum);
}

void SolMartialOrMaterial::showCount() {
  // Only the owned number is coloured: 3 of 5 is red, while 5 of 5 is white because equal is
  // enough.
  Txt_MaterialNum.show(fmt::format("<color=#{}>{}</color>/{}", Cout < Demand ? "FF0000FF" : "FFFFFFFF", Cout, Demand));
}

void SolMartialOrMaterial::SetCurItemName() {
  Txt_MateriaName.show(getTextColorString(curItemName, "FFE8ABFF"));
  Txt_MateriaName.setActive(true);
}

// Changes this row's copy only, so 12 owned and 5 needed becomes 7/5. A second call subtracts
// again. The number is shown afterwards even if showNum had hidden it.
void SolMartialOrMaterial::deductMate() {
  Cout -= Demand;
  showCount();
  Txt_MaterialNum.setActive(true);
}

void SolMartialOrMaterial::ScaleZoom(float TargetNum) {
  // A node without width would make the division below meaningless.
  if (node().size().x <= 0) return;
  // Computed before the loop, because its first pass resizes the node itself. A width of 80 and a
  // target of 60 give 0.75 for both parts, and for height as well as width, which keeps the
  // proportions.
  const float factor = TargetNum / node().size().x;
  for (auto* part : {&node(), &Img_MartialOrMaterialIcon.node()})
    part->changeRect([factor](Rect& rect) { rect.sizeDelta *= factor; });
}
