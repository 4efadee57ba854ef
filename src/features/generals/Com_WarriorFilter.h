#pragma once
// Which generals a list shows: by arm, side and stars.
#include "features/generals/WarriorData.h"
#include "ui/UIBase.h"

class Com_WarriorFilter : public UIBase {
public:
  void load(WarriorFilter& filter, std::function<void()> changed);  // begins with all. The filter outlives this

private:
  Control<ui::Dropdown> Btn_ChooseProfessional{this, "Btn_ChooseProfessional"}, Btn_ChooseCamp{this, "Btn_ChooseCamp"};
  Control<ui::Dropdown> Btn_ChooseStarNum{this, "Btn_ChooseStarNum"};
};
