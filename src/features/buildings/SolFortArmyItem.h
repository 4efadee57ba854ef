#pragma once
// Row for one troop type in the fort: the number of soldiers there, and the number that the player wants to add.
#include "layouts/Page_Fort.h"

enum class EArmyType { Bu, Qi, Gong };  // infantry, cavalry, archers

class SolFortArmyItem : public layout::SolFortArmyItem<> {
public:
  std::function<void()> HandleOnSliderValueChanged;

  void InitData(EArmyType type, int inFort, int room);
  void SetMaxNum(int room);  // `room`: free space in the fort minus the soldiers that the player wants to add
  EArmyType ArmyType() const { return type_; }
  int AddNum() const { return int(Sld_Army->value()); }

protected:
  void OnLoadedUIObj() override;

private:
  EArmyType type_{};
  int _singleArmyMaxNum = 0;

  std::int64_t owned() const;
  void OnIncreaseBtnClick();
  void ChangeNum(int by);
};
