#pragma once
// The small square head of a general in rosters, shops and awards, if wanted with his name and level on a strip below. With
// state marks on, it shows why the open roster can't take him, and takes no taps then.
#include "layouts/Com_HeadIconNarrow.h"
#include "ui/PointerCallback.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeadIconNarrow : public layout::Com_HeadIconNarrow<> {
public:
  // The record with id 0 stands for the player's lord. An index of -1 keeps the one before.
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, bool openState, bool OpenClick, PointerCallback callBack = {},
                       int index = -1, bool openBg = false);
  void SetHeroHeadIcon(const ConfigWarrior& wariorData, bool OpenClick, PointerCallback callBack = {}, int index = -1,
                       bool openBg = false);

  void SetIconState(WarriorState warState);
  void DoBoundImageShowCheck() { Img_Bound.setActive(mWariorData.Binding); }
  void SetChooseFrame(bool b) { Tran_ChooseFrame.setActive(b); }

  const CLS_WarriorInfo& GetWarriorInfo() const { return mWariorData; }
  int GetIndex() const { return mWarriorIndex; }
  bool GetBPlayer() const { return bPlayer; }

private:
  CLS_WarriorInfo mWariorData;
  int mWarriorIndex = 0;
  bool bPlayer = false;
  WarriorState WarState = WarriorState::Normal;
  PointerAction mClickHeroItemEvent;

  void OnLoadedUIObj() override;
  void SetCurrentPlayerItem();
  void show(std::string_view frame, std::string_view icon, const std::string& name, std::int32_t level);
  void takeTaps(bool OpenClick, PointerCallback callBack, int index);
};
