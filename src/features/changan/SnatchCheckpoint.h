#pragma once
// A stronghold before it is attacked: what is left of it, and who defends it.
#include "features/changan/SnatchEnemies.h"
#include "protocol/world/Bank.h"
#include "stores/SnatchData.h"

// A bar of what is left of a stronghold.
class StrongholdLife : public UIBase {
public:
  void show(std::int64_t left, std::int64_t total);

private:
  Text Txt_Life{this, "Txt_Life"};
};

class SnatchCheckpoint : public UIBase {
public:
  void show(const CLS_WarZoneInfo& zone, const ConfigBankNew& row);
  static void attack(const CLS_WarZoneInfo& zone, SnatchType comeBackTo);

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_CheckpointInformationClose{this, "Tran_Window/Btn_CheckpointInformationClose"};
  Button Img_CheckpointInformationAtk{this, "Tran_Window/Img_CheckpointInformationAtk"};
  Text Txt_CheckpointInformationName{this, "Tran_Window/Txt_CheckpointInformationName"};
  Text Txt_CurrentPower{this, "Tran_Window/Txt_CurrentPower"}, Txt_Reinforcements{this, "Tran_Window/Txt_Reinforcements"};
  Control<StrongholdLife> Img_CheckpointInformationHp{this, "Tran_Window/Img_CheckpointInformationHp"};
  Control<SnatchEnemies> strikers_{this, "Tran_Window/Tran_CheckpointInformationMainScroll"};
  Control<SnatchEnemies> reinforcements_{this, "Tran_Window/Tran_CheckpointInformationReinforceScroll"};
  CLS_WarZoneInfo curWarZoneInfo;
};
