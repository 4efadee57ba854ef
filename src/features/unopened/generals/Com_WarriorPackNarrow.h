#pragma once
// List from which the player selects a general or his own character (the lord). No screen uses it yet.
#include "data/warrior_lists.h"
#include "layouts/Com_WarriorPackNarrow.h"
#include "ui/Com_HeadIconNarrow.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

class Com_WarriorPackNarrow : public layout::Com_WarriorPackNarrow<> {
public:
  using Clicked = std::function<void(std::int64_t id)>;  // id of the general; 0: the player's own character

  void SetInitialWarriorPack(WarriorPackType warPackType, bool openWarriorItemStat, Clicked ClickEvent);
  void choose(std::int64_t id);

private:
  ScrollList<Com_HeadIconNarrow> mMyWarriorList{
      *this, RImg_WarBackpackPar, {.cellsize = glm::vec2(124, 170), .ConstraintCount = 4}};

  WarriorList shown_;
  RowAction<std::int64_t> ClickHeroItemEvent;
  bool openState = false;
  std::int64_t chosen_ = -1;

  void OnLoadedUIObj() override;
  void show(bool fromStart);
};
