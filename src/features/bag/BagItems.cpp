/*
 * Drives the item tabs of the bag. sorted() supplies the tab's items, `cells_` draws them through
 * fill() and reports the selection to showChosen(), which updates the details. The use and sell
 * buttons start from the selected item and either send a request at once, ask for a count or a
 * confirmation first, or lead to another screen. The chosen item is also kept in BagSystem, where
 * it serves to notice changes.
 */
#include "features/bag/BagItems.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "features/exile/ExileArmyManager.h"
#include "handlers/Item.h"
#include "ui/Com_DecTipItem.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"

using LanguageManager::GetTextByKey;

namespace {

const char* emptyText(UIBagLabel label) {
  switch (label) {
    case UIBagLabel::武将碎片: return "LangIns_0524_005";
    case UIBagLabel::材料: return "LangIns_0524_003";
    default: return "LangIns_0524_006";
  }
}

}  // namespace

void BagItems::OnLoadedUIObj() {
  Tran_Use_Item->rename("Sld_use", "Btn_uesd", "Btn_cancel");
  Tran_Sell_item->rename("Sld_sell", "Btn_sold_out", "Btn_cancel_sell");
  // The callbacks must be in place before show() opens the list, because the list draws its cells
  // and reports its selection through them.
  cells_.fill = [this](Com_PropIcon& cell, const CLS_ItemInfo& item, bool isChosen) { fill(cell, item, isChosen); };
  cells_.chosen = [this](const CLS_ItemInfo* item) { showChosen(item); };
  Drop_down->changed.add(scope(), [this](int) { ClickToSortItem(); });
  setOnClick([this] { showUseItemPanel(); }, Tran_item_info_area->Btn_use);
  setOnClick([this] { showSellItemPanel(); }, Tran_item_info_area->Btn_sold);
  setOnClick(
      [this] {
        const auto& link = Tran_item_info_area->Btn_Link.node();
        if (const auto* item = cells_.selected()) FloatingTip::open<Com_DecTipItem>(*this, link).CreatDecTip(item->Id);
      },
      Tran_item_info_area->Btn_Link);
}

void BagItems::show(UIBagLabel label) {
  // Set before sorted() and showChosen() run, since both read the label.
  label_ = label;
  closeQuestions();
  cells_.open(sorted());
}

// Uses update() and not open(), as the player is still looking at the same list.
void BagItems::refresh() { cells_.update(sorted()); }

void BagItems::closeQuestions() {
  Tran_Use_Item->close();
  Tran_Sell_item->close();
}

void BagItems::ClickToSortItem() {
  // The first option sorts by level, the others by quality.
  order_ = Drop_down->value() == 0 ? &ConfigItem::Level : &ConfigItem::Quality;
  cells_.open(sorted());
}

std::vector<CLS_ItemInfo> BagItems::sorted() const {
  auto items = BagSystem::items(label_);
  // Sorts from high to low and keeps equal items in their bag order: levels 10, 30, 30 become 30,
  // 30, 10. The table row can't be null here, because BagSystem::items() leaves out items without
  // one.
  if (order_)
    std::ranges::stable_sort(items, std::greater(),
                             [&](const auto& item) { return ConfigUtil::mConfigItemData[item.Id]->*order_; });
  return items;
}

void BagItems::fill(Com_PropIcon& cell, const CLS_ItemInfo& item, bool isChosen) {
  // The cell's name is the item's index in the list, so that hotfix scripts can find the cell.
  cell.node().name = std::to_string(&item - cells_.entries().data());
  // The click handler keeps the id and not the item, because the list's entries can be replaced
  // while the cell exists.
  cell.SetIcon(item.Id, EAwardType::道具, Com_PropIcon::ClickType::click, item.Count,
               [this, id = item.Id](const auto&, Node&) { cells_.choose(id); });
  cell.ShowBound(ConfigUtil::mConfigItemData[item.Id]->CanTrade < 1);
  cell.ShowRedHot(BagSystem::isReady(item));
  cell.ShowSelectedFrame(isChosen);
}

// Shows the details of the chosen item. If the item or its count has changed, closes the dialogs that ask for a number of items.
void BagItems::showChosen(const CLS_ItemInfo* item) {
  auto& chosen = BagSystem::Instance().Now_Select_Item_Info;
  // Compares with the previous choice, so this must happen before `chosen` is overwritten. If the
  // count drops from 5 to 4, an open dialog would still offer 5, hence it closes.
  if (!item || !chosen || chosen->Id != item->Id || chosen->Count != item->Count) closeQuestions();
  chosen = item ? std::optional(*item) : std::nullopt;

  // Three states are possible: an empty tab shows a hint that depends on the label, a filled tab
  // without a choice asks the player to choose, and a chosen item shows its details.
  const bool any = !cells_.entries().empty();
  Img_NotHave.setActive(!any);
  Txt_NotHaveItem.say(emptyText(label_));
  Drop_down.setActive(any);
  Tran_choose.setActive(any && !item);
  Tran_item_info_area.setActive(item);
  if (item) Tran_item_info_area->show(*item, *ConfigUtil::mConfigItemData[item->Id]);
}

const Node* BagItems::cellOf(std::int32_t item) {
  const auto* cell = cells_.row(item);
  return cell ? &cell->node() : nullptr;
}

// --- use and sell items -------------------------------------------------------------------------------------------------

void BagItems::showUseItemPanel() {
  const auto* chosen = cells_.selected();
  if (!chosen) return;
  // When the item is used up, no other item is selected, so that a second tap on the button uses nothing.
  cells_.replacesLost = false;
  // A copy, because the callbacks below can run after the list has changed.
  const auto item = *chosen;
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  const auto use = [item](int count) { GameMsgHandler::Send_Use_Item(item, count, 1); };
  const auto effect = EUseEffect(row->UseEffect);
  // If this column holds a valid key, it is a navigation target, and using the item means going
  // there.
  const bool leadsElsewhere = CommonTool::IsValidConfigKey(row->EffectTime);

  // The order of the checks matters. The wheel, the clan condition and the move condition come
  // before anything that could send a request.
  if (row->IsBoxRoulette == 1) return MainManager::OpenUI().OpenWith("Page_TreasureBox", std::to_string(row->Id));
  if (effect == EUseEffect::充值势力宝箱 && !UserDataManagerClient::IsInClan()) return prompt("LangIns_0306_26");
  if (effect == EUseEffect::随机迁城令 && !ExileArmyManager::checkMove()) return;
  // Such items are used one at a time, even from a stack of five, because this comes before the
  // check for batches.
  if (row->CanUse == 2) return use(1);
  // A stack that allows batches opens the count dialog or follows its link. A single item falls
  // through to the cases below.
  if (item.Count > 1 && row->CanUseBatch != 0) {
    if (!leadsElsewhere) return Tran_Use_Item->open("LangBag_09", item, use);
    return MainManager::Goto().OnGoTo(row->EffectTime);
  }
  if (isPartOfBook(*row)) return use(1);
  // This item asks for confirmation first and is used only when the player presses OK.
  if (effect == EUseEffect::随机迁城令)
    return MainManager::UI().ShowPopUpShop({.Text = Util::StringFormat("LiuWangJun_46", "1"),
                                            .TextTitle = "LiuWangJun_47",
                                            .commonIcon = int(effect),
                                            .PopType = ePopUpType::TypeCancelOK,
                                            .OKButtonClick = [use] { use(1); }});
  if (leadsElsewhere) return MainManager::Goto().OnGoTo(row->EffectTime);
  use(1);
}

void BagItems::showSellItemPanel() {
  const auto* chosen = cells_.selected();
  if (!chosen) return;
  // If the player sells all of an item, another item is selected. This is safe, because he must confirm each sale.
  cells_.replacesLost = true;
  const auto item = *chosen;
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  // Last step of each sale: sends the request only after the player has confirmed the question.
  const auto ask = [item, row](const char* question, int count) {
    MainManager::UI().ShowPopUp(Util::StringFormat(question, row->SellPrice, count, GetTextByKey(row->Name)),
                                ePopUpType::TypeOKCancel, [item, count] { GameMsgHandler::Send_Sell_Item(item, count); });
  };
  // With a single item there is no count to choose, so the dialog with the slider is skipped.
  if (item.Count < 2) return ask("LangIns_20190701_001", item.Count);
  Tran_Sell_item->open(
      "LangBag_08", item,
      [this, ask](int count) {
        // Closes the count dialog before the confirmation opens, so that the two are not on screen
        // together.
        Tran_Sell_item->close();
        ask("LangIns20190521_108", count);
      },
      row->SellPrice);
}
