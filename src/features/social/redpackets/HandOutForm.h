#pragma once
// Form for a new red envelope, which is a gift of ingots to the player's clan. The player selects the number of ingots and the
// number of shares, and writes a greeting.
#include "features/social/redpackets/HeldStepper.h"
#include "layouts/Page_TakeOrSendMoney.h"

class HandOutForm : public layout::HandOutForm<> {
protected:
  void OnLoadedUIObj() override;

private:
  Widget<HeldStepper> Tran_Money{this, "Tran_Money"}, Tran_Number{this, "Tran_Number"};

  void send();
};
