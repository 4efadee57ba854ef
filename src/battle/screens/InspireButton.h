#pragma once
// Inspires the whole army: free once in a battle.
#include "ui/UIBase.h"

class SolSkillBar : public UIBase {
public:
  void SetBtnState(bool usable) const;
  void SetNum(const std::string& text) const { Txt_Numer->setText(text); }

  Button Btn_skill{this, "Btn_skill"};

private:
  Image Img_bar{this, "Img_bar"};
  Image Img_fill_skill{this, "Img_fill_skill"};  // glows while it can be used
  Image Img_skillIcon{this, "Image (1)/Img_skillIcon"};
  Text Txt_Numer{this, "Image (1)/Txt_Numer"};
  Image Img_desc{this, "Img_desc"};

  void OnLoadedUIObj() override;
};

class InspireButton {
public:
  explicit InspireButton(UIBase& screen) : screen(screen) {}
  void load();

private:
  UIBase& screen;
  RowTemplate<SolSkillBar> Sol_SkillBar{&screen, "Tran_BattleMain/Tran_right/Sol_SkillBar"};
  Ref<SolSkillBar> button_;

  void RefreshBtn() const;
  void SkillBuffClick() const;
};
