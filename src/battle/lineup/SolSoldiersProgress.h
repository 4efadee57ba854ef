#pragma once
// Shows how many soldiers of one troop type the player has, and how many the line-up needs.
#include "layouts/Page_PreBattle.h"

class SolSoldiersProgress : public layout::SolSoldiersProgress<> {
public:
  void RefreshData(int job);

protected:
  void OnLoadedUIObj() override;

private:
  int mJob = 1;

  void RecruitClick() const;
};
