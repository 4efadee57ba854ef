/*
 * Fills a ranking row from an entry, both for the list and for the player's own row. The entry is
 * stored in mTopData first, since showIcon() takes the picture's number from there and RankBoard
 * reads its Uid on a tap.
 */
#include "features/social/rankings/SolRankItem.h"

#include "data/award_look.h"
#include "data/countries.h"
#include "engine/format.h"
#include "ui/RankBadge.h"
#include "ui/item_looks.h"

void SolRankItem::LoadItemInfo(ETopType type, const CLS_TopData& entry, int rank) {
  mTopData = entry;
  Img_Self.setActive(false);
  // Turns both pictures on again, because SetEmptyInfo() or an entry with an unknown id may have
  // hidden them in this row before.
  Img_Frame.setActive(true);
  Img_Icon.setActive(true);
  showIcon(type);
  Txt_PlayerName->setPlain(entry.PlayerName);
  Txt_Num.show(entry.Score);
  RankBadge{Img_RankLevel, Txt_RankLevel}.show(rank);
}

void SolRankItem::LoadSelfItemInfo(ETopType type, const CLS_TopData& entry, int rank) {
  LoadItemInfo(type, entry, rank);
  Img_Self.setActive(true);
}

// Shows the icon that CLS_TopData::Others names. Depending on the ranking, this text begins with the number of a portrait, with a
// ConfigWarrior::Id or with a ConfigEquip::Id.
void SolRankItem::showIcon(ETopType type) {
  const bool isPlayer = ranksPlayers(type);
  Txt_ItemName.setActive(!isPlayer);
  // Takes the text before the first bar: "12|3" gives 12. Without a bar, find() returns npos and
  // the whole text is parsed. Text that is no number gives 0.
  const int id = parseInt(mTopData.Others.substr(0, mTopData.Others.find('|'))).value_or(0);
  auto& sprites = MainManager::LoadSprite();
  if (isPlayer) {
    Img_Frame.show("ui_common_icon_djk_zi");
    return sprites.setImageSprite(*Img_Icon, UIDataManager::GetHeadIconName(id));
  }
  const auto look = awardLook(type == ETopType::武将战力 ? EAwardType::武将 : EAwardType::装备, id);
  for (const auto* image : {&Img_Frame, &Img_Icon}) image->setActive(bool(look));
  if (!look) return Txt_ItemName.show("");
  Img_Frame.show(UIDataManager::mItemQuality(look->Quality));
  sprites.setImageSprite(*Img_Icon, look->Icon);
  Txt_ItemName.say(look->Name);
}

void SolRankItem::SetEmptyInfo() {
  // An empty entry has Uid 0, which makes RankBoard::clicked() ignore taps on this row.
  mTopData = {};
  Img_Self.setActive(true);
  Img_Frame.setActive(false);
  Img_Icon.setActive(false);
  for (const auto* text : {&Txt_ItemName, &Txt_PlayerName, &Txt_Num}) (*text)->setText("");
  RankBadge{Img_RankLevel, Txt_RankLevel}.show(0);
}
