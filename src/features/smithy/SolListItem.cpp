/*
 * Fills a row with the icon, name and owned number of an item or a piece of equipment. For items,
 * `item_` keeps the id, so showOwned() can look up the number again when belongings change. For
 * equipment, the number comes from the caller and stays until the row is filled again.
 */
#include "features/smithy/SolListItem.h"

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/player_news.h"
#include "data/row_name.h"
#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/TextColorManager.h"

void SolListItem::OnLoadedUIObj() {
  listen<BelongingsChanged>([this] { showOwned(); });
}

void SolListItem::name(EAwardType kind, std::int32_t id) {
  const auto look = awardLook(kind, id);
  Txt_ListName.show(nameOf(look));
  // If no look is found, the name gets the colour of quality 1 and the icon isn't marked as bound.
  Txt_ListName->setColor(TextColorManager::GetColorByQuality(look ? look->Quality : 1));
  mIcon->ShowBound(look && !look->CanTrade);
}

void SolListItem::SetData(const CLS_AwardItem& item) {
  mIcon->SetIcon(item.ConfigId, item.Type, Com_PropIcon::ClickType::click, item.Count,
                 [this, id = item.ConfigId](const auto&, Node& tapped) {
                   FloatingTip::open<Com_DecTipItem>(*this, tapped).CreatDecTip(id);
                 });
  name(item.Type, item.ConfigId);
  item_ = item.ConfigId;
  showOwned();
}

void SolListItem::showOwned() {
  if (item_ != 0) Txt_ListNum.say("build_smithy_text_have", UserDataManagerClient::GetItemNumer(item_));
}

void SolListItem::SetData(const CLS_EquipInfo& piece, std::optional<int> owned) {
  mIcon->SetIcon(piece.ConfigId, EAwardType::装备, Com_PropIcon::ClickType::click, 0,
                 [this, piece](const auto&, Node& tapped) { FloatingTip::open<Com_DecTip>(*this, tapped).CreatDecTip(piece); });
  name(EAwardType::装备, piece.ConfigId);
  item_ = 0;
  Txt_ListNum.show(owned ? Util::StringFormat("build_smithy_text_have", *owned) : "");
}
