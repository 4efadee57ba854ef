#pragma once
// Form for a new red envelope, in which the player gives ingots to his clan. He chooses the ingots, the number of shares, and a
// greeting.
#include "features/social/redpackets/HeldStepper.h"
#include "layouts/Page_TakeOrSendMoney.h"

class HandOutForm : public layout::HandOutForm<> {
protected:
  void OnLoadedUIObj() override;

private:
  Widget<HeldStepper> Tran_Money{this, "Tran_Money"}, Tran_Number{this, "Tran_Number"};

  void send();
};
