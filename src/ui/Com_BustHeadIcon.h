#pragma once
// A general as a card: his picture, arm, name and level.
#include "protocol/core/WarriorRecords.h"
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

class Com_BustHeadIcon : public UIBase {
public:
  // Without a callback the one given last stays.
  void SetBustHeadIcon(const CLS_WarriorInfo& wariorData, bool OpenClick = false, PointerCallback callBack = {});
  void SetBustHeadIcon(std::int32_t configId, std::int32_t lv, bool OpenClick = false, PointerCallback callBack = {});

private:
  Tran Tran_ItemParent{this, "Tran_ItemParent"};
  Image Img_Bg{this, "Tran_ItemParent/Img_Bg"};
  Image Img_Icon{this, "Tran_ItemParent/Img_Icon"};
  Text Txt_Name{this, "Tran_ItemParent/Txt_Name"};
  Text Txt_Lv{this, "Tran_ItemParent/Txt_Lv"};
  Image Img_Profes{this, "Tran_ItemParent/Img_Profes"};

  PointerAction ClickHeroItemEvent;

  void OnLoadedUIObj() override;
  void show(std::int32_t configId, std::int32_t lv, bool wholeFigure, std::int32_t advance, bool OpenClick,
            PointerCallback callBack);
};
