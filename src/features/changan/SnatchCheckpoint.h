#pragma once
// Window that shows a stronghold before an attack: its remaining strength and its defenders.
#include "features/changan/SnatchEnemies.h"
#include "layouts/Page_Changansnatch.h"
#include "protocol/world/Bank.h"
#include "stores/SnatchData.h"

// Bar for the remaining strength of a stronghold.
class StrongholdLife : public UIBase {
public:
  void show(std::int64_t left, std::int64_t total);

private:
  Text Txt_Life{this, "Txt_Life"};
};

class SnatchCheckpoint : public layout::SnatchCheckpoint<> {
public:
  void show(const CLS_WarZoneInfo& zone, const ConfigBankNew& row);
  void update(const std::vector<CLS_WarZoneInfo>& zones);  // closes the window if the player can't attack its stronghold any more
  static void attack(const CLS_WarZoneInfo& zone, SnatchType comeBackTo);

protected:
  void OnLoadedUIObj() override;

private:
  Widget<StrongholdLife> Img_CheckpointInformationHp{this, "Tran_Window/Img_CheckpointInformationHp"};
  Widget<SnatchEnemies> strikers_{this, "Tran_Window/Tran_CheckpointInformationMainScroll"};
  Widget<SnatchEnemies> reinforcements_{this, "Tran_Window/Tran_CheckpointInformationReinforceScroll"};
  CLS_WarZoneInfo curWarZoneInfo;
};
