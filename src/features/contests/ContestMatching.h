#pragma once
// While the server looks for an opponent: how long it has taken, and two ways out.
#include "ui/Com_SequentialTimer.h"

class ContestMatching : public UIBase {
public:
  void show(bool searching) {
    node().setActive(searching);
    Com_SequentialTimer::SetSequentialTimer(*this, *Txt_matchingtime, searching);
  }

  Button Btn_matchingCancle{this, "Tran_Window/Btn_matchingCancle"}, Btn_closeMatching{this, "Tran_Window/Btn_closeMatching"};

private:
  Tran Txt_matchingtime{this, "Tran_Window/Txt_matchingtime"};
};
