#pragma once
// Tab of Page_Changansnatch for the event's warm-up phase: a few battles per day against bandits. Victories raise the player's
// bonuses for the battles in the war zones.
#include "features/changan/SnatchEnemies.h"
#include "layouts/Page_Changansnatch.h"
#include "protocol/world/Bank.h"
#include "ui/Rows.h"

struct ConfigBankActive;

class SolActivityInAdditionItem : public UIBase {
public:
  // Shows the player's current bonus and the next higher one. `index`: 0 gold, 1 attack, 2 defence, 3 strategy. `reached`: false
  // if the player doesn't have the bonuses of `tier` yet.
  void SetData(int index, const ConfigBankActive& tier, bool reached);
  static std::string GetStr(int index, const ConfigBankActive& tier);

private:
  Text Txt_Property{this, "Txt_Property"}, Txt_CurAttMax{this, "Txt_CurAttMax"}, Txt_AdvancedAttMax{this, "Txt_AdvancedAttMax"};
  Tran Tran_arrow4{this, "Tran_arrow4"}, Img_Shangxian{this, "Img_Shangxian"};
};

class SnatchBandits : public layout::SnatchBandits<> {
public:
  void show(const CLS_BankInfo& info);

protected:
  void OnLoadedUIObj() override;

private:
  Widget<SnatchEnemies> enemies_{this, "Tran_EliminatebanditsWarriorScrollArea"};
  RowTemplate<SolActivityInAdditionItem> Sol_Bonus{this, "Tran_ActivityInAdditionArea/Sol_ActivityInAdditionItem"};
  Rows<SolActivityInAdditionItem> ActivityInAdditionList{Sol_Bonus};

  void Img_EliminatebanditsAtkClick();
};
