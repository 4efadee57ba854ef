/*
 * Turns the rows of the auction table into the two levels of the trading house's menu.
 * mCocDataList() creates the categories and keeps a pointer to each row, from which
 * GetCocType1Dict() later reads the subcategories.
 */
#include "data/market_categories.h"

#include "data/LanguageManager.h"
#include "data/tables/market.h"
#include "engine/format.h"
#include "engine/split.h"

std::vector<CocBtnData> UIDataManager::mCocDataList() {
  std::vector<CocBtnData> categories;
  for (const auto& row : ConfigUtil::mConfigAuctionData) {
    CocBtnData category{.mTitle = row.TypeName, .mGoodsType = EGoodsType(row.GoodsType), .mConfig = &row, .mConfigID = row.Id};
    // Parts that aren't numbers are skipped, so they offer no filter.
    for (const auto quality : split(row.Quality, '|'))
      if (const auto number = parseInt(quality)) category.mQualities.push_back(*number);
    categories.push_back(std::move(category));
  }
  return categories;
}

// `parent` must come from mCocDataList(), because a subcategory has a null mConfig. Ids and titles
// are matched by position. The list ends at the first id "0", and an id without a title gets an
// empty one.
std::vector<CocBtnData> UIDataManager::GetCocType1Dict(const CocBtnData& parent) {
  std::vector<CocBtnData> below;
  const auto ids = split(parent.mConfig->Type, '|'), titles = split(parent.mConfig->TypeName2, '|');
  for (std::size_t i = 0; i < ids.size() && ids[i] != "0"; ++i)
    below.push_back({.mHierarchy = 1,
                     .mTitle = i < titles.size() ? LanguageManager::GetTextByKey(titles[i]) : "",
                     .mGoodsType = parent.mGoodsType,
                     .mConfigID = parseInt(ids[i]).value_or(0)});
  return below;
}

ECocGoodsType UIDataManager::GetCocGoodsTypeByEGoodsType(EGoodsType type) {
  switch (type) {
    case EGoodsType::武器:
    case EGoodsType::铠甲:
    case EGoodsType::头盔:
    case EGoodsType::战靴: return ECocGoodsType::Equip;
    case EGoodsType::武将: return ECocGoodsType::Warrior;
    default: return ECocGoodsType::Item;
  }
}
