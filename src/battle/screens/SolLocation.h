#pragma once
// Arrow that points to a threatened camp outside the screen. A tap on the arrow moves the camera to the camp.
#include "battle/control/battle_types.h"
#include "layouts/Page_BattleUI.h"

class SolLocation : public layout::SolLocation<> {
public:
  void SetShow(Node& building, Battle::BattleCamp camp);  // `camp`: the side that threatens `building`

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override { CheckUpInSight(); }

private:
  Ref<Node> target;

  void CheckUpInSight();
  void jumpThere();
  void hideArrow();
};
