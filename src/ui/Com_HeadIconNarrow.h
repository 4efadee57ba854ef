#pragma once
// A small square portrait of a general, or of the player.
#include "layouts/Com_HeadIconNarrow.h"
#include "ui/PointerCallback.h"
#include "ui/warrior_looks.h"

struct ConfigWarrior;

class Com_HeadIconNarrow : public layout::Com_HeadIconNarrow<> {
public:
  // Shows the general, or the player if the record's id is 0. `openBg` adds the general's name and level.
  // `openState`: if the player can't choose the general now, shows the reason, such as too few soldiers, and ignores taps.
  // `index`: the number that GetIndex() returns; -1 keeps the previous number.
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
