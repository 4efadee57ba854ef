#pragma once
// Dialog with items that speed up an army's march. A bought item is used immediately.
#include "layouts/Page_ExileArmySpeedup.h"
#include "protocol/economy/Item.h"
#include "ui/Rows.h"

struct ConfigShopSpeedUp;

class SolExileArmySpeedup : public layout::SolExileArmySpeedup<> {
public:
  void InitData(std::int32_t item);
  void RefreshInfo(const CLS_ShopGoodsInfo* goods);

  std::int32_t itemId = 0;
  const ConfigShopSpeedUp* mConfigShopSpeedUp = nullptr;  // null if the item isn't sold
};

class Page_ExileArmySpeedup : public layout::Page_ExileArmySpeedup<UIRefreshed<std::int64_t>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::int64_t& armyUid) override;
  void onUpdate() override;

private:
  Rows<SolExileArmySpeedup> mSolList{Sol_ExileArmySpeedup};

  std::vector<CLS_ShopGoodsInfo> goods_;
  std::int64_t mArmyUid = 0;
  bool isReturning_ = false;

  void RefreshList(const std::vector<CLS_ShopGoodsInfo>& goods);
  void RefreshArmyInfo();
  void OnUseClick(std::int32_t itemId);
  void OnBuyAndUseClick(const ConfigShopSpeedUp& offer);
};
