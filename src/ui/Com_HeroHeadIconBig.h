#pragma once
// The large portrait of a general, as rosters list them: with his stars, and marks for what he is busy with. Where the open
// roster can't take him, he takes no taps.
#include "ui/PointerCallback.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeroHeadIconBig : public UIBase {
public:
  struct Marks {
    bool openState = false;  // what keeps him from the open roster
    bool isNew = false;      // a dot, until the player has looked at him
    bool taken = false;      // gray: he is picked already
  };
  // An id of -1 stands for a monster.
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack, Marks marks);
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack = {});       // who he is, without how he is
  void SetHeroHeadIcon(std::int32_t configId, PointerCallback callBack = {}, bool have = true);  // gray unless owned
  void SetMonsterHeadIcon(std::int32_t configId);

  void SetChooseFrame(bool chosen) { Tran_ChooseFrame.setActive(chosen); }
  bool GetChooseFrame() const { return Tran_ChooseFrame->activeSelf(); }
  void ShowRedHot(bool isNew) { Img_Redhot.setActive(isNew); }

private:
  Image Img_Frame{this, "Tran_ItemParent/Img_Frame"}, Img_Icon{this, "Tran_ItemParent/Img_Frame/Img_Icon"};
  Tran Tran_LvBg{this, "Tran_ItemParent/Tran_LvBg"};
  Text Txt_Lv{this, "Tran_ItemParent/Tran_LvBg/Txt_Lv"};
  RowTemplate<SolTrivaldWarriorStars> Sol_star{this, "Tran_ItemParent/Tran_StarsPar/Sol_star"};
  Text Txt_Name{this, "Tran_ItemParent/Txt_Name"};
  Image Img_Profes{this, "Tran_ItemParent/Img_Profes"};
  Image Img_StateBg{this, "Tran_ItemParent/Img_StateBg"};
  Text Txt_State{this, "Tran_ItemParent/Txt_State"};
  Image Img_circle{this, "Tran_ItemParent/Img_circle"};
  Image Img_Lock{this, "Tran_ItemParent/Img_Lock"}, Img_Bound{this, "Tran_ItemParent/Img_Bound"};
  Image Img_InArmy{this, "Tran_ItemParent/Img_InArmy"}, Img_InDefend{this, "Tran_ItemParent/Img_InDefend"};
  Image Img_Fight{this, "Tran_ItemParent/Img_Fight"};  // he is taken
  Image Img_Redhot{this, "Tran_ItemParent/Img_Redhot"};
  Tran Tran_ChooseFrame{this, "Tran_ItemParent/Tran_ChooseFrame"};

  Rows<SolTrivaldWarriorStars> stars_{Sol_star};
  WarriorStateMarks stateMarks_{Img_Icon, Img_StateBg, Txt_State, Img_circle};
  WarriorState WarState = WarriorState::Normal;
  PointerAction ClickHeroItemEvent;

  void OnLoadedUIObj() override;
  void show(const ConfigWarrior& row, std::int32_t job, std::string name, PointerCallback callBack);  // without any mark
  void showLevel(std::int32_t level);
};
