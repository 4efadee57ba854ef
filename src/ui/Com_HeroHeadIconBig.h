#pragma once
// The large portrait of a general, as rosters list them: with his stars, and marks for what he is busy with. Where the open
// roster can't take him, he takes no taps.
#include "layouts/Com_HeroHeadIconBig.h"
#include "ui/PointerCallback.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeroHeadIconBig : public layout::Com_HeroHeadIconBig<> {
public:
  struct Marks {
    bool openState = false;  // what keeps him from the open roster
    bool isNew = false;      // a dot, until the player has looked at him
    bool taken = false;      // gray: he is picked already
  };
  // An id of -1 stands for a monster.
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack, Marks marks);
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack = {});        // who he is, without how he is
  void SetHeroHeadIcon(std::int32_t configId, PointerCallback callBack = {}, bool have = true);  // gray unless owned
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
  void show(const ConfigWarrior& row, std::int32_t job, std::string name, PointerCallback callBack);  // without any mark
  void showLevel(std::int32_t level);
};
