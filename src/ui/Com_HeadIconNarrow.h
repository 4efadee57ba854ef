#pragma once
// A general's small square portrait. `openBg` adds his name and level below. If `openState` is true and the player can't choose
// the general in the open list, the portrait shows the reason, such as too few soldiers, and ignores taps.
#include "layouts/Com_HeadIconNarrow.h"
#include "ui/PointerCallback.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeadIconNarrow : public layout::Com_HeadIconNarrow<> {
public:
  // If the record's id is 0, shows the player's own portrait. If `index` is -1, GetIndex() doesn't change.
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
