#pragma once
// Label over a general's head, with his name and troop type. A temporary label also shows his stars.
#include "features/draws/DrawCardManager.h"
#include "layouts/Page_DrawCard.h"
#include "ui/SolTrivaldWarriorStars.h"

class Solflagfab : public layout::Solflagfab<> {
public:
  void ShowItem(const CardShowInfo& card, double closeTime = 0);  // the label disappears after `closeTime` seconds; 0: it stays

protected:
  void OnLoadedUIObj() override { node().setActive(false); }

private:
  StarRow stars_{this, "Tran_Star", "Sol_Star"};

  Ref<Node> _lookTarget;
  bool IsNeedPosLerp = false;  // true: the label stays; false: it disappears after some time

  void onLateUpdate() override;
};
