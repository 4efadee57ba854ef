#pragma once
// Lies over the hall in which the generals of a draw appear: their names, a way to skip it, and the way back.
#include "features/draws/Solflagfab.h"

class Page_DrawCard : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;

private:
  Button Btn_pass{this, "Btn_pass"};
  Tran Tran_flag{this, "Tran_flag"};
  RowTemplate<Solflagfab> Sol_flagfab{this, "Tran_flag/Sol_flagfab"};
  Tran Tran_endpage{this, "Tran_endpage"};
  Button Btn_OK{this, "Tran_endpage/Btn_OK"};

  std::vector<Ref<Solflagfab>> flags_;

  void addFlag(const CardShowInfo& card, double closeTime);
  void OnWarrior_ActorEnd();
};
