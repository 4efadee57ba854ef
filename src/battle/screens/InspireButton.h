#pragma once
// Button that inspires (strengthens) all armies of the player. It can be used once per battle. The tutorial also shows a button
// that makes all armies attack the same enemy.
#include "battle/screens/BattlePart.h"

class SolSkillBar : public UIBase {
public:
  void showAsFocus() const;
  void SetBtnState(bool usable) const;
  void SetNum(const std::string& text) const { Txt_Numer.show(text); }

  Button Btn_skill{this, "Btn_skill"};

private:
  Image Img_bar{this, "Img_bar"};
  Image Img_fill_skill{this, "Img_fill_skill"};  // glows while the button can be used
  Image Img_skillIcon{this, "Image (1)/Img_skillIcon"};
  Text Txt_Numer{this, "Image (1)/Txt_Numer"};
  Image Img_desc{this, "Img_desc"};

  void OnLoadedUIObj() override;
};

class InspireButton : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;

  // --- for the tutorial, in which both buttons cost nothing and ignore the player's taps
  void setGuided(bool guided);
  Node* inspireButton() const { return &button_->node(); }
  Node* focusButton() const { return focus_ ? &focus_->node() : nullptr; }
  void UseInspire() const;
  void UseFocus() const;

private:
  RowTemplate<SolSkillBar> Sol_SkillBar{&screen, "Tran_BattleMain/Tran_right/Sol_SkillBar"};
  Ref<SolSkillBar> button_, focus_;
  bool mIsGuide = false;

  void RefreshBtn() const;
  void SkillBuffClick() const;
  void showAll(const char* number, bool usable) const;
};
