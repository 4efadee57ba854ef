#pragma once
// Label over a bandit army on the world map. Shows the army's name and level. During a fight with the player's generals,
// also shows the remaining time.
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
