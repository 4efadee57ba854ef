#pragma once
// Shows a pack of ingots that is sold for real money, and its bonus. The first purchase of a pack gives extra ingots, later ones
// can give the clan a chest.
#include "layouts/Com_RechargeInfo.h"

struct ConfigRecharge;
struct ConfigRechargeBox;

class Com_RechargeInfo : public layout::Com_RechargeInfo<> {
public:
  void Init(const ConfigRecharge& data, bool boughtBefore, const ConfigRechargeBox* boxinfo);

private:
  std::int32_t id_ = 0;

  void OnLoadedUIObj() override;
  void PayforPerson();
  void showIfOnSale();
};
