#pragma once
// The boxes for a country's harm: small, along a bar of the war zone, and large, in a window of their own.
#include "features/changan/DamageBoxes.h"
#include "ui/Rows.h"

class SolChangAnBox : public UIBase {
public:
  void InitData(const ConfigBankTotalDmg& config, EBoxState state);

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Effect{this, "Tran_Effect"};
  Image Img_Box_NotOpen{this, "Img_Box_NotOpen"}, Img_Box_AlreadyOpen{this, "Img_Box_AlreadyOpen"};
  Text Txt_FightForce{this, "Txt_FightForce"};
  const ConfigBankTotalDmg* Config = nullptr;
  EBoxState State = EBoxState::NotReach;

  void OnAwardBoxClick();
};

class SolWelfareBox : public UIBase {
public:
  std::int32_t id = 0;
  Button Img_treasureBox{this, "Img_treasureBox"};
  Text Txt_treasureBox{this, "Txt_treasureBox"};
  Image Img_line{this, "Img_line"};  // from the box before it
  Tran Tran_Glow{this, "Tran_Glow"}, Tran_Opening{this, "Tran_Opening"};
};

class SnatchWelfare : public UIBase {
public:
  void SetBankWarZoneAwardState(const DamageBoxes& boxes);
  void playOpening();  // on the box that was tapped, if any

private:
  RowTemplate<SolWelfareBox> Sol_Box{this, "Tran_Window/Tran_Boxes/Sol_Box"};
  Rows<SolWelfareBox> boxes_{Sol_Box};
  Ref<SolWelfareBox> tapped_;
};
