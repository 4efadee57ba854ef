#pragma once
// Points to a camp that is threatened, out of the player's sight. A tap leads there.
#include "battle/control/battle_types.h"
#include "layouts/Page_BattleUI.h"

class SolLocation : public layout::SolLocation<> {
public:
  void SetShow(Node& building, Battle::BattleCamp camp);  // `camp` is who threatens it

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override { CheckUpInSight(); }

private:
  Ref<Node> target;

  void CheckUpInSight();
  void jumpThere();
  void drop();
};
