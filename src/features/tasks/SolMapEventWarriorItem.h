#pragma once
// Slot for a general on an affair: the preferred arm, and the selected general.
#include <functional>

#include "data/UserDataManager.h"
#include "layouts/Page_MapEvent_Info.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/RowAction.h"

int armOfGeneral(const Warrior& general);  // the general's arm

class SolMapEventWarriorItem : public layout::SolMapEventWarriorItem<> {
public:
  void show(int job, const Warrior& general, bool chosen, std::function<void()> tapped);

protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_HeroHeadIcon> head_{this, "Tran_head/Com_HeroHeadIcon"};
  RowAction<> tapped_;
};
