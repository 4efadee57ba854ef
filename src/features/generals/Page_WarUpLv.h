#pragma once
// Screen where a general gets experience from other generals. The player selects up to eight of them, and loses them.
#include "features/generals/Com_UpLvIcon.h"
#include "features/generals/Com_WarriorFilter.h"
#include "layouts/Page_WarUpLv.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Page_WarUpLv : public layout::Page_WarUpLv<UIRefreshed<CLS_WarriorInfo>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const CLS_WarriorInfo& general) override;

private:
  static constexpr int AddTotal = 8;

  Widget<Com_HeroHeadIconBig> mWarriorIcon{this, "Tran_UpLv/Tran_HeroIcon"};
  RowTemplate<Com_UpLvIcon> slot_{this, "Tran_UpLv/Tran_Icons/Com_UpLvIcon"};
  Widget<Com_WarriorFilter> filters{this, "Tran_Warrior/Com_WarriorFilter"};

  Rows<Com_UpLvIcon> mUpLvList{slot_};
  ScrollList<Com_HeroHeadIconBig> mWarriorList{*this, RImg_WarriorPar, {.cellsize = glm::vec2(132, 174), .ConstraintCount = 4}};

  WarriorFilter filter_{.materialApart = false};
  Warrior mWariorData;           // the general who gets the experience
  WarriorList mWarriorListData;  // the listed generals, including generals that can't be used up
  WarriorList mUpLvListData;     // the generals that the player has selected to use up
  bool bRareWarn = true;
  bool waiting_ = false;  // true while a request is running or its effects are playing

  void showCandidates(bool fromStart);
  void showPreview();
  int experience() const;  // the general's total experience if the selected generals are used up
  int cost() const;
  bool usable(const CLS_WarriorInfo& general) const;
  bool isFull() const;
  bool isChosen(std::int64_t id) const;
  void ClickWarriorHero(const Warrior& general);
  void ClickQuickAdd();
  void ClickHeroUpLv();
  void send();
  Task<> PlayEffect();
  void showNewData();
  void step(int by);
};
