#pragma once
// Shows which attributes of a general have increased, for example after he has received a star. A tap closes the view.
#include "features/generals/SolSynWarSuceedGrowAttItem.h"
#include "layouts/Com_SynWarSucceed.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolIncreaseAttItem : public layout::SolIncreaseAttItem<> {
public:
  void SetIncreaAttItem(std::string_view incName, float incteaNum);
};

struct WarClearing {  // data for Com_SynWarSucceed
  CLS_WarriorInfo before, after;
  std::string title;  // text key
  bool synthesis = false;
};

class Com_SynWarSucceed : public layout::Com_SynWarSucceed<> {
public:
  void SetSynWarSucceedShow(const WarClearing& result, std::function<void()> closed = {});

private:
  Widget<Com_HeroHeadIcon> synMainWarSucceed{this, "Tran_HeroIcon"};
  StarRow starsBefore_{this, "Tran_Stars/Tran_UpgreadedStarBeforStar"},
      starsAfter_{this, "Tran_Stars/Tran_UpgreadedStarlaterStar"};

  Rows<SolSynWarSuceedGrowAttItem> aptitudes_{Sol_SynWarSuceedGrowAttItem};
  Rows<SolIncreaseAttItem> solIncAttItemList{Sol_IncreaseAttItem};
  std::function<void()> closed_;

  void OnLoadedUIObj() override;
  void showAptitudes(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);
  void showIncreases(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);
};
