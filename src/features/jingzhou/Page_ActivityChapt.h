#pragma once
// Details of the current station of the Jingzhou levels: conditions for its stars, costs and awards.
#include "layouts/Page_ActivityChapt.h"
#include "ui/RewardStrip.h"
#include "ui/StarConditions.h"

class Page_ActivityChapt : public layout::Page_ActivityChapt<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { Init(); }

private:
  Widget<StarConditions> Tran_conditionGrid{this, "Tran_conditionGrid"};

  void Init();
  void LoadCostText(std::int32_t token);
  void OnGoBtnClick();
};
