#pragma once
// Label with a general's name over his head.
#include "features/draws/DrawCardManager.h"
#include "layouts/Page_DrawCard.h"
#include "ui/SolTrivaldWarriorStars.h"

class Solflagfab : public layout::Solflagfab<> {
public:
  void ShowItem(const CardShowInfo& card, double closeTime = 0);  // with `closeTime` 0, the label stays

protected:
  void OnLoadedUIObj() override { node().setActive(false); }

private:
  StarRow stars_{this, "Tran_Star", "Sol_Star"};

  Ref<Node> _lookTarget;
  bool IsNeedPosLerp = false;  // true if the label stays

  void onLateUpdate() override;
};
