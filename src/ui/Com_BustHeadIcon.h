#pragma once
// A general's card with picture, troop type, name and level.
#include "layouts/Com_BustHeadIcon.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/PointerCallback.h"

class Com_BustHeadIcon : public layout::Com_BustHeadIcon<> {
public:
  // If `OpenClick` is true, a tap on the picture runs `callBack`. An empty `callBack` doesn't replace the previous one.
  void SetBustHeadIcon(const CLS_WarriorInfo& wariorData, bool OpenClick = false, PointerCallback callBack = {});
  void SetBustHeadIcon(std::int32_t configId, std::int32_t lv, bool OpenClick = false, PointerCallback callBack = {});

private:
  PointerAction ClickHeroItemEvent;

  void OnLoadedUIObj() override;
  void show(std::int32_t configId, std::int32_t lv, bool wholeFigure, std::int32_t advance, bool OpenClick,
            PointerCallback callBack);
};
