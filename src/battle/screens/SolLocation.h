#pragma once
// Arrow to a threatened camp that is off the screen. A tap moves the camera there.
#include "battle/control/battle_types.h"
#include "layouts/Page_BattleUI.h"

class SolLocation : public layout::SolLocation<> {
public:
  void SetShow(Node& building, Battle::BattleCamp camp);  // `camp`: side of the attackers

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override { CheckUpInSight(); }

private:
  Ref<Node> target;

  void CheckUpInSight();
  void jumpThere();
  void drop();
};
