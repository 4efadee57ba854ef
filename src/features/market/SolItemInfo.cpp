/*
 * Fills the cell with the icon, name, kind, quality, level, price and stars of an offer.
 * describe() first brings the three kinds of goods into one form, so show() needs a special case
 * only for the stars.
 */
#include "features/market/SolItemInfo.h"

#include "data/ConfigUtil.h"
#include "data/arms.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"

namespace {

struct Description {
  std::string kind;
  std::int32_t quality = 0, level = 0;
};

// A warrior's level comes from the offer, since each warrior has his own; the level of equipment
// and items comes from the configuration table. If the row is missing, the description is empty
// with quality and level 0.
Description describe(const CocInfo& info) {
  const auto id = info.configId();
  if (info.kind() == ECocGoodsType::Warrior) {
    const auto* row = ConfigUtil::mConfigWarriorData[id];
    return row ? Description{troopTypeName(row->Job), row->Quality, std::get<CLS_WarriorInfo>(info.mGoodsObj).Level}
               : Description{};
  }
  if (info.kind() == ECocGoodsType::Equip) {
    const auto* row = ConfigUtil::mConfigEquipData[id];
    return row ? Description{troopTypeName(row->WarriorJobLimit), row->Quality, row->Level} : Description{};
  }
  const auto* row = ConfigUtil::mConfigItemData[id];
  return row ? Description{row->ItemType, row->Quality, row->Level} : Description{};
}

}  // namespace

void SolItemInfo::show(const CocInfo& info, UIBase& screen) {
  const auto about = describe(info);
  icon_.show(info, screen, *Tran_ImgParent, true);
  showGoodsName(Txt_Name, info);
  Txt_Type1.say(about.kind);
  Txt_Type2.show(qualityName(about.quality));
  Txt_Type3.say("Coc_level", about.level);
  Txt_BuyPrice.show(info.price());

  // Only warriors have stars. Other goods must set the row to 0, or a reused cell would keep the
  // stars of the warrior it showed before.
  const auto* general = std::get_if<CLS_WarriorInfo>(&info.mGoodsObj);
  if (general) SellheroStarsList.showForGeneral(general->ConfigId, general->Satr);
  else SellheroStarsList.show(0);
}
