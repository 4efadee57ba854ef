#pragma once
// A general's large portrait for lists of generals. It can show his level and stars, and marks such as "in an army".
#include "layouts/Com_HeroHeadIconBig.h"
#include "ui/PointerCallback.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeroHeadIconBig : public layout::Com_HeroHeadIconBig<> {
public:
  struct Marks {
    bool openState = false;  // true: if the player can't choose the general now, shows the reason and ignores taps
    bool isNew = false;      // shows a red dot on a new general until the player has viewed him
    bool taken = false;      // turns the portrait gray, because the general is already chosen
  };
  // A record with id -1 is a monster: `callBack` and `marks` are ignored.
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack, Marks marks);
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack = {});        // without level and stars
  void SetHeroHeadIcon(std::int32_t configId, PointerCallback callBack = {}, bool have = true);  // gray if `have` is false
  void SetMonsterHeadIcon(std::int32_t configId);

  void showStars(const CLS_WarriorInfo& general) { stars_.showForGeneral(general.ConfigId, general.Satr); }
  void SetChooseFrame(bool chosen) { Tran_ChooseFrame.setActive(chosen); }
  bool GetChooseFrame() const { return Tran_ChooseFrame->activeSelf(); }
  void ShowRedHot(bool isNew) { Img_Redhot.setActive(isNew); }

private:
  StarRow stars_{this, "Tran_ItemParent/Tran_StarsPar"};
  WarriorStateMarks stateMarks_{Img_Icon, Img_StateBg, Txt_State, Img_circle};
  WarriorState WarState = WarriorState::Normal;
  PointerAction ClickHeroItemEvent;

  void show(const ConfigWarrior& row, std::int32_t job, std::string name, PointerCallback callBack);  // also clears all marks
  void showLevel(std::int32_t level);
};
