#pragma once
// The name over a bandit army, and how long the fight against it lasts.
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
