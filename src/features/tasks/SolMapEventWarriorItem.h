#pragma once
// Slot for a general in a military affair. Shows the preferred troop type and the selected general.
#include <functional>

#include "data/UserDataManager.h"
#include "layouts/Page_MapEvent_Info.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/RowAction.h"

int troopTypeOf(const Warrior& general);  // the general's troop type; 0 if the tables don't contain the general

class SolMapEventWarriorItem : public layout::SolMapEventWarriorItem<> {
public:
  void show(int job, const Warrior& general, bool chosen, std::function<void()> tapped);

private:
  Widget<Com_HeroHeadIcon> head_{this, "Tran_head/Com_HeroHeadIcon"};
  RowAction<> tapped_{this};
};
