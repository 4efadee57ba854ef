#pragma once
// Practice siege in a guided tour. The screen looks like Page_BigMapPvp, but the player fights with generals from a design table,
// and the result isn't sent to the server.
#include "battle/control/BattleInitData.h"
#include "ui/UIBase.h"

class Page_WarSysGuide : public UIBase {
public:
  static BattleInitData PerfabBattleSceneTeaching();

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;

private:
  Tran Tran_titleArea{this, "Tran_titleArea"};
  Button Btn_AtkOrDef{this, "Tran_BigMapPvp/Btn_AtkOrDef"};
  Text Txt_DefenceArmyNum{this, "Tran_BigMapPvp/Tran_wall/Txt_DefenceArmyNum"};
  Tran Tran_matching{this, "Tran_matching"};
  Text Txt_worning{this, "Tran_matching/Txt_worning"};
  Tran Btn_matchingCancle{this, "Tran_matching/Btn_matchingCancle"}, Btn_closeMatching{this, "Tran_matching/Btn_closeMatching"};
  Tran Btn_chat{this, "Tran_BigMapPvp/Btn_chat"}, Btn_Scores{this, "Tran_BigMapPvp/Btn_Scores"},
      Btn_HelpRes{this, "Tran_BigMapPvp/Tran_PropertiesPanel/Btn_HelpRes"};

  void attack();
};
