#pragma once
// Slot for a general who is used up to raise another general's level. Shows the experience that he gives.
#include "layouts/Com_UpLvIcon.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/RowAction.h"

class Com_UpLvIcon : public layout::Com_UpLvIcon<> {
public:
  void SetHeroHeadIcon(const CLS_WarriorInfo* warriorData, std::function<void()> callBack);  // null: empty slot
  bool filled() const { return Img_Icon.node().activeSelf(); }

private:
  RowAction<> ClickHeroItemEvent;

  void OnLoadedUIObj() override;
};
