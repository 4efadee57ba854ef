#pragma once
// The fort, which defends the player on the exile maps: with generals, and with soldiers who are sent there for good.
#include "features/buildings/BuildingPage.h"
#include "features/buildings/SolFortArmyItem.h"

class Page_Fort : public BuildingPage {
public:
  Page_Fort() : BuildingPage("main") {}

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Defence{this, "Tran_Defence"};
  Text Txt_FightForce{this, "Tran_Defence/Txt_FightForce"};
  Button Btn_ChangeFormation{this, "Tran_Defence/Btn_ChangeFormation"};
  Tran Tran_ForwardWarriors{this, "Tran_Defence/Tran_ForwardWarriors"},
      Tran_ConvoyWarriors{this, "Tran_Defence/Tran_ConvoyWarriors"};

  Tran Tran_Army{this, "Tran_Army"};
  Text Txt_ArmyNum{this, "Tran_Army/Txt_ArmyNum"};
  RowTemplate<SolFortArmyItem> Sol_FortArmyItem{this, "Tran_Army/Tran_ArmyItem/Sol_FortArmyItem"};
  Rows<SolFortArmyItem> rows_{Sol_FortArmyItem};
  Button Btn_Add{this, "Tran_Army/Btn_Add"};

  std::string _exileTag;

  void refresh(const BuildingPlace& place) override;
  void open(std::string_view tab) override;
  void LoadDefenceInfo();
  void OnChangeFormationBtnClick();
  void LoadArmyInfo();
  void shareRoom();
  int GetCanBattleArmy() const;  // room for soldiers
  void OnAddArmyBtnClick();
};
