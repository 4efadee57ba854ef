#pragma once
// The player's soldiers of one arm, against those whom the line-up needs.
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
