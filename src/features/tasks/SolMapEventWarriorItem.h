#pragma once
// A place for a general on an affair: the arm that it wants, and who is in it.
#include <functional>

#include "data/UserDataManager.h"
#include "layouts/Page_MapEvent_Info.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/RowAction.h"

int armOfGeneral(const Warrior& general);  // his arm

class SolMapEventWarriorItem : public layout::SolMapEventWarriorItem<> {
public:
  void show(int job, const Warrior& general, bool chosen, std::function<void()> tapped);

protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_HeroHeadIcon> head_{this, "Tran_head/Com_HeroHeadIcon"};
  RowAction<> tapped_;
};
