#pragma once
// Screen of the ranking events, with a tab for each event. One event ranks clans, the others rank players.
#include "features/activities/rank_race/ClanRace.h"
#include "features/activities/rank_race/PersonalRace.h"
#include "layouts/Page_Scramble.h"
#include "ui/SolBoonsTitle.h"

class Page_Scramble : public layout::Page_Scramble<> {
protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolBoonsTitle> mBoonsItemList{Sol_BoonsTitle};

  std::int32_t _selectedActivityId = 0;

  void receiveRaces();
  void showRedDots();
  void tabTapped(std::int32_t id);
  void select(std::int32_t id);
  void showRank(const CLS_AcitvityRank_Info& record);
  void ShowTimeLimit(const CLS_AcitvityRank_Info& record);
};
