#pragma once
// A general's small square portrait for rosters, shops and awards, optionally with name and level below. If the open roster can't
// take the general, `openState` makes the portrait show the reason and ignore taps.
#include "layouts/Com_HeadIconNarrow.h"
#include "ui/PointerCallback.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeadIconNarrow : public layout::Com_HeadIconNarrow<> {
public:
  // A record with id 0 means the player's lord. With index -1 the previous index stays.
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
