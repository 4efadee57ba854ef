#pragma once
// The categories of the trading house.
#include <string>
#include <vector>

#include "protocol/core/ItemRecords.h"

struct ConfigAuction;

enum class ECocGoodsType { Null, Warrior, Item, Equip, WarriorSoul };

struct CocBtnData {
  int mHierarchy = 0;  // 1: below another
  std::string mTitle;  // a text key, or a text
  EGoodsType mGoodsType{};
  bool mIsOn = false;
  const ConfigAuction* mConfig = nullptr;  // none below another
  int mConfigID = 0;
  std::vector<int> mQualities;  // to choose from
};

namespace UIDataManager {

std::vector<CocBtnData> mCocDataList();                             // the top ones
std::vector<CocBtnData> GetCocType1Dict(const CocBtnData& parent);  // those below it
ECocGoodsType GetCocGoodsTypeByEGoodsType(EGoodsType type);

}  // namespace UIDataManager
