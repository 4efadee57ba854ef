/*
 * Looks up goods and currencies for the shop. Goods are found by shop id in the design tables, and
 * their type then chooses the table that holds the name and description. Currencies come from one
 * fixed list with a text key and, for some, a function that reads the amount from the lord.
 * Unknown goods or currencies give an empty text, 0, false or nullopt.
 */
#include "data/ShopData.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "data/lord.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "data/tables/warriors.h"
#include "rules/prices.h"

namespace {

// `own` stays null for a currency whose amount isn't read from CLS_Info_Base. Such a currency has
// a name, but GetOwnMoney() returns nullopt for it.
struct Currency {
  EAwardType type;
  const char* name;
  std::int64_t (*own)(const CLS_Info_Base&) = nullptr;
};

using enum EAwardType;
constexpr Currency currencies[]{
    {银两, "MoneyTpye_YinLiang", [](const CLS_Info_Base& player) { return player.Silver; }},
    {元宝, "MoneyTpye_YuanBao", [](const CLS_Info_Base& player) { return player.Gem; }},
    {军务积分, "MoneyTpye_JunWu", [](const CLS_Info_Base& player) { return std::int64_t(player.Card); }},
    {金币, "MoneyTpye_JinBi", [](const CLS_Info_Base& player) { return player.Gold; }},
    {声望, "MoneyTpye_ShengWang", [](const CLS_Info_Base& player) { return std::int64_t(player.Prestige); }},
    {武神积分, "MoneyTpye_WuShen", [](const CLS_Info_Base& player) { return std::int64_t(player.TowerScore); }},
    {个人贡献, "MoneyTpye_GeRenGongXian"},
    {军功, "MoneyTpye_JunGong"},
    {活动货币, "MoneyTpye_HuoDong"},
};

const Currency* currency(EAwardType type) {
  const auto* at = std::ranges::find(currencies, type, &Currency::type);
  return at == std::end(currencies) ? nullptr : at;
}

struct Texts {
  std::string name, description;
};

Texts textsOf(std::int32_t shopId) {
  const auto* goods = ConfigUtil::mConfigShopGoodsData[shopId];
  if (!goods) return {};
  // Generic because each table has its own row type. The rows need a Name and a Desc, both of them
  // text keys.
  const auto texts = [&](const auto& table) -> Texts {
    const auto* row = table[goods->ConfigId];
    if (!row) return {};
    return {LanguageManager::GetTextByKey(row->Name), LanguageManager::GetTextByKey(row->Desc)};
  };
  switch (EAwardType(goods->Type)) {
    case 道具: return texts(ConfigUtil::mConfigItemData);
    case 装备: return texts(ConfigUtil::mConfigEquipData);
    case 武将:
    case 绑定武将: return texts(ConfigUtil::mConfigWarriorData);
    default: return {};
  }
}

}  // namespace

std::string ShopData::getPageNameByID(std::int32_t page) { return nameOf(ConfigUtil::mConfigShopPageData[page]); }

bool ShopData::GetItemDisplayByShopID(std::int32_t id) {
  const auto* goods = ConfigUtil::mConfigShopGoodsData[id];
  if (!goods || goods->Display != 1) return false;
  // Goods with ConfigId 0 are listed without looking for an item.
  return goods->ConfigId == 0 || awardLook(EAwardType(goods->Type), goods->ConfigId);  // designers can have removed an item
}

std::string ShopData::getItemNameByShopID(std::int32_t id) { return textsOf(id).name; }
std::string ShopData::getItemDescByShopID(std::int32_t id) { return textsOf(id).description; }

float ShopData::getItemSalePriceByShopID(std::int32_t id) {
  const auto* goods = ConfigUtil::mConfigShopGoodsData[id];
  // shopPrice() counts in hundredths: 1250 becomes 12.5. The conversion to float comes before the
  // division, so the fraction is kept.
  return goods ? float(rules::shopPrice(*goods)) / 100 : 0;
}

std::string ShopData::GetMoneyNameByEType(EAwardType type) {
  const auto* known = currency(type);
  return known ? LanguageManager::GetTextByKey(known->name) : "";
}

std::optional<std::int64_t> ShopData::GetOwnMoney(EAwardType type) {
  const auto* known = currency(type);
  // nullopt differs from 0, which means that the player owns none.
  if (!known || !known->own) return {};
  return known->own(lord());
}
