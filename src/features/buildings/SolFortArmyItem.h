#pragma once
// One arm of the fort's soldiers: how many stand there, and how many more the player sends.
#include "ui/UIBase.h"

enum class EArmyType { Bu, Qi, Gong };  // infantry, cavalry, archers

class SolFortArmyItem : public UIBase {
public:
  std::function<void()> HandleOnSliderValueChanged;

  void InitData(EArmyType type, int inFort, int room);
  void SetMaxNum(int room);  // that all arms together still leave
  EArmyType ArmyType() const { return type_; }
  int AddNum() const { return int(Sld_Army->value()); }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Categry{this, "Txt_Categry"}, Txt_TotalNum{this, "Txt_TotalNum"}, Txt_Num{this, "Txt_Num"};
  Slider Sld_Army{this, "Sld_Army"};  // spans the fort's room, but goes only as far as this arm may
  Button Btn_Decrease{this, "Btn_Decrease"}, Btn_Increase{this, "Btn_Increase"};
  EArmyType type_{};
  int _singleArmyMaxNum = 0;

  std::int64_t owned() const;
  void OnIncreaseBtnClick();
  void ChangeNum(int by);
};
