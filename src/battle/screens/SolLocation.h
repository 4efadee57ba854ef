#pragma once
// Points to a camp that is threatened, out of the player's sight. A tap leads there.
#include "battle/control/battle_types.h"
#include "ui/UIBase.h"

class SolLocation : public UIBase {
public:
  void SetShow(Node& building, Battle::BattleCamp camp);  // `camp` is who threatens it

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override { CheckUpInSight(); }

private:
  Tran Tran_cityLocation{this, "Tran_cityLocation"};
  Tran Tran_act{this, "Tran_cityLocation/Tran_act"}, Tran_def{this, "Tran_cityLocation/Tran_def"};
  Tran Tran_actflag{this, "Tran_cityLocation/Tran_act/Tran_actflag"},
      Tran_defflag{this, "Tran_cityLocation/Tran_def/Tran_defflag"};
  Button Btn_ActCityLocation{this, "Tran_cityLocation/Tran_act/Tran_actflag/Btn_ActCityLocation"};
  Button Btn_DefCityLocation{this, "Tran_cityLocation/Tran_def/Tran_defflag/Btn_DefCityLocation"};

  Ref<Node> target;

  void CheckUpInSight();
  void jumpThere();
  void drop();
};
