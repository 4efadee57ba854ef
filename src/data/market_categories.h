#pragma once
// Categories of goods in the trading house, where players sell to each other.
#include <string>
#include <vector>

#include "protocol/core/ItemRecords.h"

struct ConfigAuction;

enum class ECocGoodsType { Null, Warrior, Item, Equip, WarriorSoul };

struct CocBtnData {
  int mHierarchy = 0;  // 0: category; 1: subcategory
  std::string mTitle;  // text key of a category, or translated name of a subcategory
  EGoodsType mGoodsType{};
  bool mIsOn = false;
  const ConfigAuction* mConfig = nullptr;  // null for a subcategory
  int mConfigID = 0;
  std::vector<int> mQualities;  // qualities that the player can filter by
};

namespace UIDataManager {

std::vector<CocBtnData> mCocDataList();                             // the top-level categories
std::vector<CocBtnData> GetCocType1Dict(const CocBtnData& parent);  // the subcategories of `parent`
ECocGoodsType GetCocGoodsTypeByEGoodsType(EGoodsType type);

}  // namespace UIDataManager
