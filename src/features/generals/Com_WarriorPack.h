#pragma once
// List from which the player picks one of his generals. He can filter the list, and buy space for more generals.

#include "data/warrior_lists.h"
#include "features/generals/Com_WarriorFilter.h"
#include "layouts/Com_WarriorPack.h"
#include "ui/ChoiceList.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/RowAction.h"

class Com_WarriorPack : public layout::Com_WarriorPack<> {
public:
  using Clicked = std::function<void(std::int64_t id)>;

  // If `openWarriorItemStat` is true, the portraits show the generals' states, such as "in an army".
  void SetInitialWarriorPack(WarriorPackType warPackType, bool openWarriorItemStat, Clicked ClickEvent);
  void choose(std::int64_t id);  // highlights the general

private:
  Widget<Com_WarriorFilter> filter{this, "Tran_PackUp/Com_WarriorFilter"};
  static std::int64_t idOf(const Warrior& general) { return general->Id; }
  ChoiceList<Com_HeroHeadIconBig, Warrior, &Com_WarriorPack::idOf> mMyWarriorList{
      *this, RImg_WarBackpackPar, {.cellsize = glm::vec2(132, 174), .ConstraintCount = 4}};

  RowAction<std::int64_t> ClickHeroItemEvent;
  bool openState = false, onMarket_ = false;
  std::int64_t chosen_ = 0;  // also remembers a general whom the filter hides

  void OnLoadedUIObj() override;
  void OnRelease() override;
  void show(bool fromStart);
  void CllickAddWarMaxNum();
};
