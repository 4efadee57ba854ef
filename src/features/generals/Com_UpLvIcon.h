#pragma once
// Slot for a general who is used up so that another general gets experience. Shows the amount of experience.
#include "layouts/Com_UpLvIcon.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/RowAction.h"

class Com_UpLvIcon : public layout::Com_UpLvIcon<> {
public:
  void SetHeroHeadIcon(const CLS_WarriorInfo* warriorData, std::function<void()> callBack);  // null: empty slot
  bool filled() const { return Img_Icon.node().activeSelf(); }

private:
  RowAction<> ClickHeroItemEvent{this, Img_Icon};
};
