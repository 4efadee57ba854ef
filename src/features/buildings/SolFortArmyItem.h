#pragma once
// One arm of the fort's soldiers: how many stand there, and how many more the player sends.
#include "layouts/Page_Fort.h"

enum class EArmyType { Bu, Qi, Gong };  // infantry, cavalry, archers

class SolFortArmyItem : public layout::SolFortArmyItem<> {
public:
  std::function<void()> HandleOnSliderValueChanged;

  void InitData(EArmyType type, int inFort, int room);
  void SetMaxNum(int room);  // that all arms together still leave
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
