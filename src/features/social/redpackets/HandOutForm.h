#pragma once
// How many ingots the player puts into a red envelope, in how many shares, with which greeting.
#include "features/social/redpackets/HeldStepper.h"

class HandOutForm : public UIBase {
public:
  void open();

protected:
  void OnLoadedUIObj() override;

private:
  Control<HeldStepper> Tran_Money{this, "Tran_Money"}, Tran_Number{this, "Tran_Number"};
  Text Txt_MyMoneyNum{this, "Txt_MyMoneyNum"};
  Input Tran_InputBlessing{this, "Tran_InputBlessing"};
  Button Btn_SendRedEnvelope{this, "Btn_SendRedEnvelope"};

  void send();
};
