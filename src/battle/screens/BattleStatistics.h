#pragma once
// The harm that each general of both sides has done.
#include "battle/control/battle_types.h"
#include "ui/ScrollList.h"

struct BattleArmyData;
struct GroupInfo;

class SolMyEndBattle : public UIBase {  // the enemy's are the same
public:
  void SetTroopsWarItem(const GroupInfo& general, Battle::ADCampType side, int max) const;

private:
  Image Img_WarFrame{this, "Tran_IconDi/Img_WarFrame"}, Img_WarIcon{this, "Tran_IconDi/Img_WarIcon"};
  Text Txt_NameWarr{this, "Txt_NameWarr"};
  Image Img_Slider{this, "Image/Img_Slider"};
  Text Txt_ShanghaiMy{this, "Txt_ShanghaiMy"};
};

class BattleStatistics {
public:
  explicit BattleStatistics(UIBase& screen) : screen(screen) {}
  void load();

private:
  UIBase& screen;
  Tran Tran_ui_l{&screen, "Tran_ui_l"};  // moves aside
  Image Img_Recont{&screen, "Tran_ui_r/Img_Recont"};
  Tran Tran_Detail{&screen, "Tran_Detail"};
  Image Img_BtnClose{&screen, "Tran_Detail/Imageb/Img_BtnClose"};
  Text Txt_title_name{&screen, "Tran_Detail/Imageb/Tran_Title/Titlke_erjiTitle/Txt_title_name"};
  Image Img_WinOrLose{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Imagebg/Img_WinOrLose"};
  Tran Tran_MyOcon{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Tran_MyOcon"},
      Tran_DefOcon{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Tran_DefOcon"};
  RowTemplate<SolMyEndBattle> Sol_MyEndBattle{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Tran_MyOcon/Sol_MyEndBattle"};
  RowTemplate<SolMyEndBattle> Sol_DefEndBattle{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Tran_DefOcon/Sol_DefEndBattle"};

  ScrollList<SolMyEndBattle> MyScroll{screen, Tran_MyOcon, Sol_MyEndBattle, {.childOnTouch = true}};
  ScrollList<SolMyEndBattle> DefScroll{screen, Tran_DefOcon, Sol_DefEndBattle, {.childOnTouch = true}};

  void OnStatistics();
  void show(bool statistics);
  static void showSide(ScrollList<SolMyEndBattle>& list, const BattleArmyData& army, Battle::ADCampType side);
};
