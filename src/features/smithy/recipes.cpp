/*
 * Joins the server's recipe states with their config rows and selects the recipes for one kind of
 * product.
 */
#include "features/smithy/recipes.h"

#include <algorithm>

#include "data/award_look.h"
#include "data/tables/items.h"
#include "engine/format.h"

bool MakeInfo::makesEquip() const { return row->Type == 1 || row->Type == 2 || row->Type == 4 || row->Type == 5; }

std::int32_t MakeInfo::product() const { return parseInt(row->Templet).value_or(0); }

std::vector<MakeInfo> GetMakeGoodsListByGoodsType(const Recipes& all, int goods, int smithyLevel) {
  std::vector<MakeInfo> recipes;
  // For a smithy at level 3, recipes up to level 4 are taken. Ids without a config row are
  // skipped.
  for (const auto& [id, recipe] : all)
    if (const auto* row = ConfigUtil::mConfigSmithData[id];
        row && row->EquipType == goods && row->BuildingLevel <= smithyLevel + 1)
      recipes.push_back({row, recipe});
  std::erase_if(recipes, [](const MakeInfo& recipe) {  // leaves out products that designers have removed
    return !awardLook(recipe.makesEquip() ? EAwardType::装备 : EAwardType::道具, recipe.product());
  });
  // Stable, so recipes with an equal `Oder` keep their order from `all`.
  std::ranges::stable_sort(recipes, {}, [](const MakeInfo& recipe) { return recipe.row->Oder; });
  return recipes;
}
