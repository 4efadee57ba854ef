#pragma once
// A general's large portrait for rosters. It shows the general's stars, and whether he is in an army or defends. With
// Marks::openState, the portrait ignores taps if the open roster can't take the general.
#include "layouts/Com_HeroHeadIconBig.h"
#include "ui/PointerCallback.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeroHeadIconBig : public layout::Com_HeroHeadIconBig<> {
public:
  struct Marks {
    bool openState = false;  // shows why the open roster can't take him
    bool isNew = false;      // shows a dot until the player has viewed him
    bool taken = false;      // gray, because he is chosen already
  };
  // Shows a monster if the record's id is -1.
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack, Marks marks);
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack = {});        // without marks
  void SetHeroHeadIcon(std::int32_t configId, PointerCallback callBack = {}, bool have = true);  // gray if `have` is false
  void SetMonsterHeadIcon(std::int32_t configId);

  void SetChooseFrame(bool chosen) { Tran_ChooseFrame.setActive(chosen); }
  bool GetChooseFrame() const { return Tran_ChooseFrame->activeSelf(); }
  void ShowRedHot(bool isNew) { Img_Redhot.setActive(isNew); }

private:
  StarRow stars_{this, "Tran_ItemParent/Tran_StarsPar"};
  WarriorStateMarks stateMarks_{Img_Icon, Img_StateBg, Txt_State, Img_circle};
  WarriorState WarState = WarriorState::Normal;
  PointerAction ClickHeroItemEvent;

  void OnLoadedUIObj() override;
  void show(const ConfigWarrior& row, std::int32_t job, std::string name, PointerCallback callBack);  // clears all marks
  void showLevel(std::int32_t level);
};
