#pragma once
// Label over a bandit army: its name, and the remaining time of the fight against it.
#include "layouts/Com_BanditsName.h"
#include "protocol/world/Bandits.h"
#include "ui/Countdown.h"

class Com_BanditsName : public layout::Com_BanditsName<> {
public:
  void SetData(const CLS_BanditsArmyInfo& data, Node* anchor);

protected:
  void onLateUpdate() override;

private:
  Ref<Node> mPar;
};
