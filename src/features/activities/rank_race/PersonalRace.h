#pragma once
// Panel of a ranking event for players: awards for each range of ranks, a task, two gift bags for sale, and links to features
// that make the player stronger.
#include "features/activities/rank_race/races.h"
#include "layouts/Page_Scramble.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class SolCentumInfo : public layout::SolCentumInfo<> {
public:
  void SetData(const races::RankRange& range);
};

class SolSpreeInfo : public layout::SolSpreeInfo<> {
public:
  void InitData(std::int32_t race, races::GiftBag bag);

private:
  std::int32_t race_ = 0;
  races::GiftBag bag_{};

  void OnLoadedUIObj() override;
  void buy();
};

class PersonalRace : public layout::PersonalRace<> {
public:
  void show(const ConfigActivityRank& race);

private:
  ScrollList<SolCentumInfo> ranges_{*this, Tran_Centum, Sol_CentumInfo};

  Rows<SolSpreeInfo> spreeList{Sol_SpreeInfo};

  const ConfigActivityRank* race_ = nullptr;

  void OnLoadedUIObj() override;
  void showTask();
  void showBags();
  void claim();
};
