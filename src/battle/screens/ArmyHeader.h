#pragma once
// Above the battle: both armies with their HP, the time that is left, and how long each is inspired.
#include <array>
#include <vector>

#include "battle/control/battle_types.h"
#include "ui/UIBase.h"

class ArmyHeader {
public:
  explicit ArmyHeader(UIBase& screen) : screen(screen) {}
  void load();
  void update();  // each frame of the battle

private:
  UIBase& screen;

  struct Side {
    const Image& hp;
    const Text &hpNumber, &name;
    const Image& inspired;
    const Text& buff;
  };
  Image Img_LeftArmyHp{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/LeftArmyHp/Img_LeftArmyHp"};
  Text Txt_LeftArmyName{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/LeftArmyHp/Txt_LeftArmyName"};
  Text Txt_LeftName{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/Left/Txt_LeftName"};
  Image Img_LeftAngerValue{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/Leftanger/Img_LeftAngerValue"};
  Text Txt_bufftips{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/Leftbuff/Txt_bufftips"};
  Image Img_RightArmyHp{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/RightArmyHp/Img_RightArmyHp"};
  Text Txt_RightArmyName{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/RightArmyHp/Txt_RightArmyName"};
  Text Txt_RightName{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/Right/Txt_RightName"};
  Image Img_RightAngerValue{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/Rightanger/Img_RightAngerValue"};
  Text Txt_rightBufftips{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/Rightbuff/Txt_rightBufftips"};
  Text Txt_BattleTime{&screen, "Tran_BattleMain/Tran_top/Tran_ArmyBattle/LogoBg/Image/Txt_BattleTime"};
  const std::array<Side, 2> sides_{{{Img_LeftArmyHp, Txt_LeftArmyName, Txt_LeftName, Img_LeftAngerValue, Txt_bufftips},
                                    {Img_RightArmyHp, Txt_RightArmyName, Txt_RightName, Img_RightAngerValue, Txt_rightBufftips}}};
  const Side& side(Battle::BattleCamp camp) const { return sides_[camp != Battle::BattleCamp::CampBlue]; }

  struct InspireUI {  // an inspiration that lasts
    Battle::BattleCamp camp;
    double MaxTime, DownTime;
  };
  std::vector<InspireUI> InspireList;

  void onLoadrEncounterWarHpProgress(Battle::BattleCamp camp) const;
  void AutoInspireStart(Battle::BattleCamp camp, int buffId);
  void OnUpdateUIEffect();
  void SetInspireValue(Battle::BattleCamp camp, float left) const;
};
