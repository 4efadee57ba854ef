#pragma once
// Details of one fight ("station") in the Jingzhou event: how the player earns its stars, what it costs and which awards it
// gives.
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
