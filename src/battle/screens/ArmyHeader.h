#pragma once
// Top of the battle screen: names and HP of both sides, the time left, and active inspirations. An inspiration strengthens one
// side for some time.
#include <array>
#include <vector>

#include "battle/control/battle_types.h"
#include "battle/screens/BattlePart.h"

class ArmyHeader : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void update();  // call in each frame of the battle

private:
  struct Side {
    const Image& hp;
    const Text &hpNumber, &name;
    const Image& inspired;
    const Text& buff;
  };
  const std::array<Side, 2> sides_{
      {{screen.Img_LeftArmyHp, screen.Txt_LeftArmyName, screen.Txt_LeftName, screen.Img_LeftAngerValue, screen.Txt_bufftips},
       {screen.Img_RightArmyHp, screen.Txt_RightArmyName, screen.Txt_RightName, screen.Img_RightAngerValue,
        screen.Txt_rightBufftips}}};
  const Side& side(Battle::BattleCamp camp) const { return sides_[camp != Battle::BattleCamp::CampBlue]; }

  struct InspireUI {  // an active inspiration; times in seconds
    Battle::BattleCamp camp;
    double MaxTime, DownTime;
  };
  std::vector<InspireUI> InspireList;

  void showTime() const;
  void onLoadrEncounterWarHpProgress(Battle::BattleCamp camp) const;
  void AutoInspireStart(Battle::BattleCamp camp, int buffId);
  void OnUpdateUIEffect();
  void SetInspireValue(Battle::BattleCamp camp, float left) const;
};
