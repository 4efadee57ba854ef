#include "features/bag/BagItems.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "handlers/Item.h"
#include "ui/Com_DecTipItem.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"

using LanguageManager::GetTextByKey;

namespace {

const char* nothingThere(UIBagLabel label) {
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
  Drop_down->changed.add(scope(), [this](int) { ClickToSortItem(); });
  setOnClick([this] { showUseItemPanel(); }, Tran_item_info_area->Btn_use);
  setOnClick([this] { showSellItemPanel(); }, Tran_item_info_area->Btn_sold);
  setOnClick(
      [this] {
        const auto& link = Tran_item_info_area->Btn_Link.node();
        if (const auto* row = chosenRow()) FloatingTip::open<Com_DecTipItem>(*this, link).CreatDecTip(row->Id);
      },
      Tran_item_info_area->Btn_Link);
}

void BagItems::show(UIBagLabel label) {
  label_ = label;
  closeQuestions();
  initializeItem();
}

void BagItems::closeQuestions() {
  Tran_Use_Item->close();
  Tran_Sell_item->close();
}

void BagItems::ClickToSortItem() {
  order_ = Drop_down->value() == 0 ? &ConfigItem::Level : &ConfigItem::Quality;
  initializeItem();
}

void BagItems::initializeItem() {
  listItems(true);
  if (!items_.empty()) clickItem(items_.front());
}

void BagItems::listItems(bool fromStart) {
  items_ = BagSystem::items(label_);
  if (order_)
    std::ranges::stable_sort(items_, std::greater(),
                             [&](const auto& item) { return ConfigUtil::mConfigItemData[item.Id]->*order_; });

  const bool any = !items_.empty();
  Img_NotHave.setActive(!any);
  Txt_NotHaveItem.say(nothingThere(label_));
  Tran_item_info_area.setActive(any);
  Drop_down.setActive(any);
  cells_.show(
      int(items_.size()),
      [this](Com_PropIcon& cell, int index) {
        cell.node().name = std::to_string(index);
        fill(cell, items_[std::size_t(index)]);
      },
      fromStart);
}

void BagItems::fill(Com_PropIcon& cell, const CLS_ItemInfo& item) {
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  const auto& chosen = BagSystem::Instance().Now_Select_Item_Info;
  cell.SetIcon(item.Id, EAwardType::道具, Com_PropIcon::ClickType::click, item.Count,
               [this, item](const auto&, Node&) { clickItem(item); });
  cell.ShowBound(row->CanTrade < 1);
  cell.ShowRedHot(BagSystem::isReady(item));
  cell.ShowSelectedFrame(chosen && chosen->Id == item.Id);
}

void BagItems::clickItem(const CLS_ItemInfo& item) {
  BagSystem::Instance().Now_Select_Item_Info = item;
  Tran_item_info_area->show(item, *ConfigUtil::mConfigItemData[item.Id]);
  cells_.refill();
}

// What is chosen stays so while some of it is left. A question how many of it are meant doesn't outlive its count.
void BagItems::refresh() {
  listItems(false);
  if (items_.empty()) return closeQuestions();
  const auto before = BagSystem::Instance().Now_Select_Item_Info.value_or(CLS_ItemInfo());
  const auto kept = std::ranges::find(items_, before.Id, &CLS_ItemInfo::Id);
  const auto& item = kept == items_.end() ? items_.front() : *kept;
  if (item.Id != before.Id || item.Count != before.Count) closeQuestions();
  clickItem(item);
}

const Node* BagItems::cellOf(std::int32_t item) {
  const auto at = std::ranges::find(items_, item, &CLS_ItemInfo::Id);
  const auto* cell = at == items_.end() ? nullptr : cells_.row(int(at - items_.begin()));
  return cell ? &cell->node() : nullptr;
}

// --- using and selling --------------------------------------------------------------------------------------------------

const ConfigItem* BagItems::chosenRow() const {
  const auto& item = BagSystem::Instance().Now_Select_Item_Info;
  return item ? ConfigUtil::mConfigItemData[item->Id] : nullptr;
}

void BagItems::showUseItemPanel() {
  const auto* row = chosenRow();
  if (!row) return;
  auto& ui = MainManager::UI();
  const auto item = *BagSystem::Instance().Now_Select_Item_Info;
  const auto use = [item](int count) { GameMsgHandler::Send_Use_Item(item, count, 1); };
  const auto effect = EUseEffect(row->UseEffect);
  const bool leadsElsewhere = CommonTool::IsValidConfigKey(row->EffectTime);

  if (row->IsBoxRoulette == 1) return MainManager::OpenUI().OpenWith("Page_TreasureBox", std::to_string(row->Id));
  if (effect == EUseEffect::充值势力宝箱 && !UserDataManagerClient::IsInClan()) return prompt("LangIns_0306_26");
  if (row->CanUse == 2) return use(1);
  if (item.Count > 1 && row->CanUseBatch != 0) {
    if (!leadsElsewhere) return Tran_Use_Item->open("LangBag_09", item, use);
    return MainManager::Goto().OnGoTo(row->EffectTime);
  }
  if (isPartOfBook(*row)) return use(1);
  if (effect == EUseEffect::随机迁城令)
    return ui.ShowPopUpShop({.Text = Util::StringFormat("LiuWangJun_46", "1"),
                             .TextTitle = "LiuWangJun_47",
                             .commonIcon = int(effect),
                             .PopType = ePopUpType::TypeCancelOK,
                             .OKButtonClick = [use] { use(1); }});
  if (leadsElsewhere) return MainManager::Goto().OnGoTo(row->EffectTime);
  use(1);
}

void BagItems::showSellItemPanel() {
  const auto* row = chosenRow();
  if (!row) return;
  const auto item = *BagSystem::Instance().Now_Select_Item_Info;
  const auto ask = [item, row](const char* question, int count) {
    MainManager::UI().ShowPopUp(Util::StringFormat(question, row->SellPrice, count, GetTextByKey(row->Name)),
                                ePopUpType::TypeOKCancel, [item, count] { GameMsgHandler::Send_Sell_Item(item, count); });
  };
  if (item.Count < 2) return ask("LangIns_20190701_001", item.Count);
  Tran_Sell_item->open(
      "LangBag_08", item,
      [this, ask](int count) {
        Tran_Sell_item->close();
        ask("LangIns20190521_108", count);
      },
      row->SellPrice);
}
